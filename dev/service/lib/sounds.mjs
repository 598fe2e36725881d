/*
 * Makes short WAV melodies on request and keeps them in memory by seed and length. `sound` reads
 * both from the path and calls `melody` only for a pair that it does not hold yet.
 */
import { Answer } from './answers.mjs';
import { randomFrom } from './random.mjs';

const rate = 11025;
const scale = [0, 2, 4, 7, 9, 12, 14, 16];
const made = new Map();

/** A soft little melody as a WAV file; the same for the same seed. */
function melody(seed, seconds) {
  const random = randomFrom(`tune${seed}`);
  const samples = new Float32Array(rate * seconds);
  const beat = rate * (0.28 + random.next() * 0.14);
  // Steps are twelfths of an octave, so the root lies between 220 and about 415 Hz.
  const root = 220 * 2 ** (random.int(0, 11) / 12);
  for (let start = 0; start < samples.length; start += beat) {
    const frequency = root * 2 ** (random.pick(scale) / 12);
    // A note rings for up to three beats, over the next ones, so samples are added up, not
    // replaced.
    const length = Math.min(beat * 3, samples.length - start);
    for (let i = 0; i < length; i++) {
      const t = i / rate;
      const wave = Math.sin(2 * Math.PI * frequency * t) + 0.3 * Math.sin(4 * Math.PI * frequency * t);
      // The rise over the first 60 samples avoids a click at the start of a note.
      samples[Math.floor(start) + i] += 0.2 * wave * Math.exp(-4 * t) * Math.min(1, i / 60);
    }
  }
  const file = Buffer.alloc(44 + samples.length * 2);
  file.write('RIFF', 0);
  file.writeUInt32LE(36 + samples.length * 2, 4);
  file.write('WAVEfmt ', 8);
  for (const [at, value, size] of [
    [16, 16, 4],
    [20, 1, 2],
    [22, 1, 2],
    [24, rate, 4],
    [28, rate * 2, 4],
    [32, 2, 2],
    [34, 16, 2],
  ]) {
    file.writeUIntLE(value, at, size);
  }
  file.write('data', 36);
  file.writeUInt32LE(samples.length * 2, 40);
  for (const [i, sample] of samples.entries()) {
    // Clamping comes before scaling, so loud overlaps stay within 16 bits.
    file.writeInt16LE(Math.round(Math.max(-1, Math.min(1, sample)) * 32000), 44 + i * 2);
  }
  return file;
}

/** `/audio/7-12.wav`: tune 7, twelve seconds long. */
export function sound(path) {
  // Without a length it is 10 seconds; 0 becomes 1, and 240 is the most.
  const [, seed, seconds] = /^\/audio\/(.+?)(?:-(\d{1,3}))?\.\w+$/.exec(path) ?? [];
  if (!seed) return null;
  const length = Math.min(Number(seconds ?? 10) || 1, 240);
  const key = `${seed}-${length}`;
  if (!made.has(key)) {
    if (made.size > 40) made.clear();
    made.set(key, melody(seed, length));
  }
  return new Answer(made.get(key), {
    type: 'audio/wav',
    headers: { 'cache-control': 'public, max-age=86400' },
  });
}
