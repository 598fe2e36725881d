/** An object whose members are made when they are first read. */
export function anyNative(make, members = {}) {
  return new Proxy(members, {
    get(_, name) {
      if (!(name in members) && typeof name === 'string' && name !== 'then') members[name] = make(name);
      return members[name];
    },
  });
}
