import { type Quaternion, quatRotateVec, type Vector } from './quaternion';

export interface SpherePoint<Item> {
  /** Before any rotation: x to the right, y up, z towards the viewer. */
  place: Vector;
  planet: Item;
}

/** In radii from the centre. */
const CAMERA_DISTANCE = 5;

/** mulberry32: numbers in [0, 1) that depend on the seed alone. */
function randomFrom(seed: number): () => number {
  let state = seed | 0;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

/** Spreads the owned planets, which the server lists together; the order is the same on every visit. */
function shuffleKeywords<Item>(items: readonly Item[]): Item[] {
  const shuffled = [...items];
  const random = randomFrom(items.length + 0x9e3779b9);
  for (let i = shuffled.length - 1; i > 0; i--) {
    const j = Math.floor(random() * (i + 1));
    [shuffled[i], shuffled[j]] = [shuffled[j]!, shuffled[i]!];
  }
  return shuffled;
}

/** Places the planets evenly, along a Fibonacci spiral from the front to the back. */
export function generatePoints<Item>(planets: readonly Item[], radius: number): SpherePoint<Item>[] {
  return shuffleKeywords(planets).map((planet, i) => {
    const phi = Math.acos(1 - (2 * i + 1) / planets.length);
    const theta = Math.PI * (1 + Math.sqrt(5)) * i;
    const ring = radius * Math.sin(phi);
    return { planet, place: [ring * Math.cos(theta), ring * Math.sin(theta), radius * Math.cos(phi)] };
  });
}

/** Where and how a place shows, measured from the middle of the ball. */
export function project(place: Vector, orientation: Quaternion, radius: number) {
  'worklet';
  const turned = quatRotateVec(orientation, place);
  const depth = turned[2];
  const scale = (CAMERA_DISTANCE * radius) / (CAMERA_DISTANCE * radius - depth);
  return {
    tx: turned[0] * scale,
    ty: -turned[1] * scale,
    scale,
    opacity: 0.45 + (0.55 * (depth + radius)) / (2 * radius),
    zIndex: Math.round((depth + radius) * 10),
  };
}

/** The place nearest to the viewer; -1 without places. */
export function frontIndexOf(places: readonly Vector[], orientation: Quaternion): number {
  'worklet';
  let front = -1;
  let nearest = Number.NEGATIVE_INFINITY;
  for (let index = 0; index < places.length; index++) {
    const depth = quatRotateVec(orientation, places[index]!)[2];
    if (depth > nearest) {
      nearest = depth;
      front = index;
    }
  }
  return front;
}
