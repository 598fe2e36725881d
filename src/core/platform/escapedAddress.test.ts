import { escapedAddress } from './escapedAddress';

it.each([
  ['https://cdn.test/a b.png?x|y', 'https://cdn.test/a%20b.png?x%7Cy'],
  ['https://cdn.test/a.png?w%2F80%7Cslim#top', 'https://cdn.test/a.png?w%2F80%7Cslim#top'],
  ['https://cdn.test/100%.png', 'https://cdn.test/100%25.png'],
])('escapes what an address may not hold: %s', (address, escaped) => {
  expect(escapedAddress(address)).toBe(escaped);
});
