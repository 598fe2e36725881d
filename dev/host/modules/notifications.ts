const KEY = 'standInNotifications';

/** The system's switch; like the real one it outlasts a restart. */
export function allowsNotifications(): boolean {
  const asked = new URLSearchParams(location.search).get('notify');
  if (asked) localStorage.setItem(KEY, asked);
  return localStorage.getItem(KEY) !== 'off';
}
