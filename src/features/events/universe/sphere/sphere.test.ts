import { frontIndexOf, generatePoints, project } from './geometry';
import { quatNormalize, quatRotateVec, type Vector } from './quaternion';
import { advance, dragBy, firstSpin, grab, letGo, release, type Spin } from './spin';

const R = 160;
const near = (numbers: readonly number[]) => numbers.map((number) => expect.closeTo(number, 5));
const frontOf = ({ orientation }: Spin) => quatRotateVec(orientation, [0, 0, 1]);

test.each([
  ['AB', 'AB'],
  ['ABC', 'CBA'],
  ['ABCDE', 'DACBE'],
  ['ABCDEFGH', 'EACFHGDB'],
])('the planets %s always stand as %s', (given, placed) => {
  expect(generatePoints([...given], R).map(({ planet }) => planet)).toEqual([...placed]);
});

test.each<[Vector, object]>([
  [generatePoints(['A'], R)[0]!.place, { tx: R, scale: 1, opacity: 0.725, zIndex: 10 * R }],
  [[0, 0, R], { scale: 1.25, opacity: 1, zIndex: 20 * R }],
  [[0, 0, -R], { scale: 5 / 6, opacity: 0.45, zIndex: 0 }],
  [[0, R, 0], { ty: -R }],
])('the place %j shows as %j', (place, look) => {
  const shown: Record<string, number> = project(place, firstSpin.orientation, R);
  expect(Object.keys(look).map((name) => shown[name])).toEqual(near(Object.values(look)));
});

test('by itself it turns once in 40 s, which brings other planets to the front', () => {
  const places = generatePoints([...'ABCDEFGH'], R).map(({ place }) => place);
  expect(frontOf(advance(firstSpin, 10_000))).toEqual(near([1, 0, 0]));
  expect([0, 20_000].map((time) => frontIndexOf(places, advance(firstSpin, time).orientation))).toEqual([
    0, 7,
  ]);
  expect(quatNormalize([0, 0, 0, 0])).toEqual([1, 0, 0, 0]);
});

test('the front follows the finger about the axes of the screen, and stands while it is held', () => {
  const right = dragBy(grab(firstSpin), R, 0, 16, R);
  expect(frontOf(right)).toEqual(near([1, 0, 0]));
  expect(frontOf(dragBy(grab(firstSpin), 0, R, 16, R))).toEqual(near([0, -1, 0]));
  expect(frontOf(dragBy(right, 0, R, 16, R))).toEqual(near([1, 0, 0]));
  expect(advance(right, 1000)).toBe(right);
});

test('a fling coasts for about 1.7 s, unless a touch stops it', () => {
  let spin = grab(firstSpin);
  for (let step = 0; step < 30; step++) spin = dragBy(spin, 100, 0, 16, R);
  spin = release(spin);
  expect(spin.velocityY).toBeCloseTo(0.005);
  expect(release(grab(spin))).toMatchObject({ velocityY: 0, idleAxis: spin.idleAxis });
  let time = 0;
  for (; spin.velocityY > 0; time += 16) spin = advance(spin, 16);
  expect(time).toBe(1728);
});

test.each([
  ['a short drag', 12, release, [0, 1, 0]],
  ['a long drag down', 13, release, [1, 0, 0]],
  ['a drag that the system ends', 80, letGo, [0, 1, 0]],
])('after %s it idles about the right axis', (_, dy, end, idleAxis) => {
  expect(end(dragBy(grab(firstSpin), 0, dy, 16, R))).toMatchObject({ idleAxis, drag: null });
});
