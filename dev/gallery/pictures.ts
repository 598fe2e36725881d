const service = process.env.EXPO_PUBLIC_SERVICE ?? (typeof location === 'undefined' ? '' : location.origin);

/** Pictures that the stand-in service draws when they are asked for. */
export const pictures = {
  avatar: (name: string) => ({ uri: `${service}/img/avatar/${name}.svg` }),
  photo: (name: string, width = 600, height = 800) => ({
    uri: `${service}/img/photo/${name}-${width}x${height}.svg`,
  }),
  broken: { uri: `${service}/no/such/picture.png` },
  empty: { uri: '' },
};
