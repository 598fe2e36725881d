import { createAudioPlayer } from 'expo-audio';
import { loadSound } from './audioPlayer';

/** A player of the device; `report` is what it tells about itself. */
function installPlayer() {
  /** Whoever asked for it. */
  const currentStatus = { timeControlStatus: 'paused', isBuffering: false };
  const set = (status: 'playing' | 'paused') => {
    currentStatus.timeControlStatus = status;
    player.paused = status === 'paused';
  };
  const player = {
    currentTime: 0,
    paused: true,
    currentStatus,
    play: jest.fn(() => set('playing')),
    pause: jest.fn(() => set('paused')),
    remove: jest.fn(),
    release: jest.fn(),
    seekTo: jest.fn(async () => {}),
    addListener: jest.fn((_name: string, _listener: (status: object) => void) => ({ remove: jest.fn() })),
  };
  jest.mocked(createAudioPlayer).mockReturnValue(player as never);
  const report = (status: object) => player.addListener.mock.calls[0]![1](status);
  return Object.assign(player, { set, report });
}

function load() {
  const told: string[] = [];
  const player = installPlayer();
  const sound = loadSound('https://own.example/a.mp3', {
    onLoad: () => told.push('loaded'),
    onError: () => told.push('failed'),
    onStop: () => told.push('stopped'),
    onEnd: () => told.push('ended'),
  });
  return { told, player, sound };
}

test('a sound tells once that it is there, and once for each time that it has played to its end', () => {
  const { told, player, sound } = load();
  player.report({ isLoaded: false });
  player.report({ isLoaded: true });
  player.report({ isLoaded: true });
  sound.play();
  player.report({ isLoaded: true, didJustFinish: true });
  player.report({ isLoaded: true, didJustFinish: true });
  expect(told).toEqual(['loaded', 'ended']);
  expect(player.seekTo).toHaveBeenCalledWith(0);
  sound.play();
  player.report({ isLoaded: true, didJustFinish: true });
  expect(told).toEqual(['loaded', 'ended', 'ended']);
});

test('a sound that can not be loaded says so', () => {
  const { told, player } = load();
  player.report({ isLoaded: true, error: 'status 404' });
  player.report({ isLoaded: true });
  expect(told).toEqual(['failed']);
});

test('a sound that breaks off without network says so, once', () => {
  const { told, player, sound } = load();
  player.report({ isLoaded: true });
  sound.play();
  player.report({ isLoaded: false, error: 'offline' });
  player.report({ isLoaded: false, error: 'offline' });
  expect(told).toEqual(['loaded', 'failed']);
});

test('what the device stops is told, and what it starts again by itself stays silent', () => {
  const { told, player, sound } = load();
  player.report({ isLoaded: true });
  sound.play();
  // Older than the call: the player itself sounds.
  player.report({ isLoaded: true, playing: false });
  // At its very start a browser's says so.
  player.currentStatus.timeControlStatus = 'paused';
  player.report({ isLoaded: true, playing: true });
  expect(told).toEqual(['loaded']);
  player.set('paused');
  player.report({ isLoaded: true, playing: false });
  expect(told).toEqual(['loaded', 'stopped']);
  player.set('playing');
  player.report({ isLoaded: true, playing: true });
  expect(player.currentStatus.timeControlStatus).toBe('paused');
});

test("a released sound is silent and freed, and leaves the audio session to the host's rooms", () => {
  const { player, sound } = load();
  sound.play();
  sound.release();
  const [paused, removed, freed] = [player.pause, player.remove, player.release].map(
    ({ mock }) => mock.invocationCallOrder[0],
  );
  // A freed player throws at every call.
  expect(paused).toBeLessThan(removed);
  expect(removed).toBeLessThan(freed);
  expect(jest.mocked(createAudioPlayer).mock.lastCall?.[1]).toMatchObject({ keepAudioSessionActive: true });
});
