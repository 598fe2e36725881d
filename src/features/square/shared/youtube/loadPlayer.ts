/** Where the player's page believes to be: YouTube's domain that sets no cookies. */
export const PLAYER_BASE = 'https://www.youtube-nocookie.com';
/**
 * Loading this script makes YouTube call the page's global `onYouTubeIframeAPIReady`, which builds
 * the player. `begin` inserts it when the app posts `onLoadEnd`, so no player exists before that
 * message.
 */
const PLAYER_SCRIPT = 'https://www.youtube.com/iframe_api';

/** What the page tells about its player, in seconds and shares. */
export interface PlayerRecord {
  /**
   * Turns true in `onReady` and is never set back.
   */
  loaded: boolean;
  duration: number;
  /**
   * Read once in `onReady`, as is `videoURL`; later state changes do not refresh either of them.
   */
  playlistIndex: number;
  videoURL: string;
  /**
   * Taken on ready and on state changes, so it does not advance while a video simply plays on. To
   * follow playback, a reader must reckon from the last message.
   */
  currentTime: number;
  playerState: number;
  /**
   * A share from 0 to 1 despite its name: 0.5 is half of the video.
   */
  percentLoaded: number;
  id: string;
  /**
   * 0 until the player reports an error. Nothing resets it, so messages after an error still carry
   * its number.
   */
  error: number;
}

/**
 * `onWindowError` covers errors in the page's script and also a failure to load YouTube's script,
 * because both share one handler.
 */
export type PageEvent = 'onPlayerReady' | 'onStateChange' | 'onPlayerError' | 'onWindowError';

/** The page that plays one video. It begins when the app posts {action: "onLoadEnd"}, and obeys {method, args}. */
export function loadPlayer(videoId: string): string {
  // Ids come from posts: none may end the script that it stands in.
  const id = JSON.stringify(videoId).replace(/</g, '\\u003c');
  // `id` stands unquoted in the script because `JSON.stringify` has already added the quotes.
  // `obey` passes the values of `args` by position, in key order, and ignores the names: `{method:
  // "seekTo", args: {seconds: 30, ahead: true}}` calls `seekTo(30, true)`. A method that arrives
  // before the player exists is dropped, not queued.
  return `<!doctype html><html><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width,initial-scale=1">
<style>html,body,#player{margin:0;width:100%;height:100%;background:#000;overflow:hidden}</style></head>
<body><div id="player"></div><script>
var info = { loaded: false, duration: 0, playlistIndex: -1, videoURL: '', currentTime: 0, playerState: -1,
  percentLoaded: 0, id: ${id}, error: 0 };
var player;
function tell(type) {
  var text = JSON.stringify({ type: type, data: info });
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
  else window.parent.postMessage(text, '*');
}
function refresh() {
  info.duration = player.getDuration();
  info.playerState = player.getPlayerState();
  info.percentLoaded = player.getVideoLoadedFraction();
  info.currentTime = player.getCurrentTime();
}
window.onerror = function () { tell('onWindowError'); };
function begin() {
  var script = document.createElement('script');
  script.src = '${PLAYER_SCRIPT}';
  script.onerror = window.onerror;
  var first = document.getElementsByTagName('script')[0];
  first.parentNode.insertBefore(script, first);
}
function onYouTubeIframeAPIReady() {
  player = new YT.Player('player', {
    height: '100%', width: '100%', videoId: info.id,
    playerVars: { autoplay: 1, enablejsapi: 1, controls: 1, rel: 0, fs: 1, playsinline: 1, modestbranding: 1,
      iv_load_policy: 3 },
    events: {
      onReady: function () {
        info.loaded = true;
        info.videoURL = player.getVideoUrl();
        info.playlistIndex = player.getPlaylistIndex();
        refresh();
        tell('onPlayerReady');
      },
      onStateChange: function () { refresh(); tell('onStateChange'); },
      onError: function (event) { info.error = event.data; tell('onPlayerError'); }
    }
  });
}
function obey(event) {
  var message;
  try { message = JSON.parse(event.data); } catch (error) { return; }
  if (!message) return;
  if (message.action === 'onLoadEnd') begin();
  else if (player && typeof player[message.method] === 'function') {
    var args = message.args || {};
    player[message.method].apply(player, Object.keys(args).map(function (name) { return args[name]; }));
  }
}
// Android raises the app's messages on the document, the others on the window.
window.addEventListener('message', obey);
document.addEventListener('message', obey);
</script></body></html>`;
}
