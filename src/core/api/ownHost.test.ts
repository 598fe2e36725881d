import { mayGetToken } from './ownHost';

const apiHost = 'https://api.test:8443';

test.each([
  'https://api.test/pages/x',
  'HTTPS://API.TEST:8443/',
  'https://a.own.example',
  'http://a.b.own.example:8080/x?y=1#z',
  'https://someone@a.own.example/',
  'https://a.own.example?next=https://evil.example',
])('the token may go to %s', (address) => {
  expect(mayGetToken(address, { apiHost })).toBe(true);
});

test.each([
  'https://evil.example',
  'https://evil.example?x=.own.example',
  'https://evil.example#.own.example',
  'https://evil.example#.own.example/',
  'https:/evil.example/a.own.example/p',
  'https:evil.example/b/c.own.example',
  'https:///evil.example/a.own.example',
  'https://evil.example\\.own.example/',
  'https://evil.example\\@a.own.example/',
  'https://a.own.example:x@evil.example/p',
  'https://a.own.example@evil.example',
  'https://a.own.example.evil.example/',
  'https://evil-own.example/',
  'https://evil.example\n.own.example/',
  'https://evil.example%2f.own.example/',
  'https://evil.example。own.example/',
  'https://api.test.evil.example/',
  'https://api.test@evil.example/x',
  'https://api.testevil.example/',
  ' https://a.own.example',
  'ftp://a.own.example',
  'javascript://a.own.example/%0aalert(1)',
  '//a.own.example/x',
  '/pages/x',
  '',
])('the token never goes to %j', (address) => {
  expect(mayGetToken(address, { apiHost, bareDomain: true })).toBe(false);
});

test('an own domain itself counts only where the caller says so', () => {
  expect(mayGetToken('https://own.example/x')).toBe(false);
  expect(mayGetToken('https://own.example/x', { bareDomain: true })).toBe(true);
});
