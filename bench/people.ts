/** Friends as the service lists them, with a bit of everything in their status. */
export const people = (count: number) =>
  Array.from({ length: count }, (_, at) => ({
    id: `5f${String(at).padStart(22, '0')}`,
    uid: 100_000 + at,
    name: `玩家${at}`,
    image: `http://127.0.0.1:8090/img/avatar/${at}.svg`,
    sex: 1 + (at % 2),
    signature: '一起玩吧',
    status:
      at % 10
        ? `0:${1_700_000_000_000 + at}`
        : `${1 + (at % 3)}:${1_700_000_000_000 + at}:r${at}:audio:fm:3:`,
    game: { win: at, level: at % 60 },
    vipInfo: { active: at % 5 === 0, lvl: 1 },
  }));
