/** With `?refuse=location,logout,family` in the address the host says no to what is named. */
export function refuses(what: 'location' | 'logout' | 'family'): boolean {
  return new URLSearchParams(location.search).get('refuse')?.split(',').includes(what) ?? false;
}
