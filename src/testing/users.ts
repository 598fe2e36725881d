/** People for tests, as the server describes them. */
export const ming = {
  id: '5f0000000000000000000001',
  uid: 100001,
  name: '小明',
  image: 'http://127.0.0.1:8090/img/avatar/1.svg',
  sex: 1,
  token: 'a'.repeat(40),
};

export const hua = {
  id: '5f0000000000000000000002',
  uid: 100002,
  name: '阿花',
  image: 'http://127.0.0.1:8090/img/avatar/2.svg',
  sex: 2,
  token: 'b'.repeat(40),
};

/** A name as long as the service allows, without a picture. */
export const longName = {
  ...hua,
  id: '5f0000000000000000000003',
  name: '名字特别特别长的玩家一二三四五六',
  image: '',
};
