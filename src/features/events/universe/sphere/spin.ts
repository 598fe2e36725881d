import { axisAngleToQuat, type Quaternion, quatMultiply, quatNormalize, type Vector } from './quaternion';

/** How the sphere stands and moves. Speeds are radians per millisecond, about the screen's axes. */
export interface Spin {
  orientation: Quaternion;
  velocityX: number;
  velocityY: number;
  /** What it turns about by itself. */
  idleAxis: Vector;
  /** How far the finger on it has gone; null without one. */
  drag: { dx: number; dy: number } | null;
}

export const firstSpin: Spin = {
  orientation: [1, 0, 0, 0],
  velocityX: 0,
  velocityY: 0,
  idleAxis: [0, 1, 0],
  drag: null,
};

/** One turn in 40 seconds. */
const IDLE_SPEED = (2 * Math.PI) / 40_000;
const DRAG_SENSITIVITY = 0.5;
const MAX_SPEED = 0.005;
/** The weight of the old speed beside a new sample. */
const SMOOTHING = 0.6;
/** A drag longer than this, in points, gives the idle spin its direction. */
const LONG_DRAG = 12;
const COASTS_ABOVE = 0.00001;
const RESTS_BELOW = 0.00002;

// A worklet takes the functions that it calls along when it is made: they must stand above it.

/** Multiplied on the left, so that the axes are the screen's however the sphere stands. */
function turn(orientation: Quaternion, aboutX: number, aboutY: number): Quaternion {
  'worklet';
  const tilted = quatMultiply(axisAngleToQuat([1, 0, 0], aboutX), orientation);
  return quatNormalize(quatMultiply(axisAngleToQuat([0, 1, 0], aboutY), tilted));
}

function slowed(speed: number, elapsed: number): number {
  'worklet';
  const left = speed * 0.95 ** (elapsed / 16);
  return Math.abs(left) < RESTS_BELOW ? 0 : left;
}

function blended(speed: number, sample: number): number {
  'worklet';
  return SMOOTHING * speed + (1 - SMOOTHING) * Math.max(-MAX_SPEED, Math.min(sample, MAX_SPEED));
}

/** So many milliseconds later: it coasts after a drag, and then turns by itself. */
export function advance(spin: Spin, elapsed: number): Spin {
  'worklet';
  const { orientation, velocityX, velocityY } = spin;
  if (spin.drag) return spin;
  if (Math.abs(velocityX) <= COASTS_ABOVE && Math.abs(velocityY) <= COASTS_ABOVE) {
    const step = axisAngleToQuat(spin.idleAxis, IDLE_SPEED * elapsed);
    return { ...spin, orientation: quatNormalize(quatMultiply(step, orientation)) };
  }
  return {
    ...spin,
    orientation: turn(orientation, velocityX * elapsed, velocityY * elapsed),
    velocityX: slowed(velocityX, elapsed),
    velocityY: slowed(velocityY, elapsed),
  };
}

export function grab(spin: Spin): Spin {
  'worklet';
  return { ...spin, velocityX: 0, velocityY: 0, drag: { dx: 0, dy: 0 } };
}

/** The front follows the finger, which went this step in `elapsed` milliseconds. */
export function dragBy(spin: Spin, dx: number, dy: number, elapsed: number, radius: number): Spin {
  'worklet';
  const anglePerPoint = (Math.PI / radius) * DRAG_SENSITIVITY;
  const aboutX = dy * anglePerPoint;
  const aboutY = dx * anglePerPoint;
  const orientation = turn(spin.orientation, aboutX, aboutY);
  if (elapsed <= 0 || !spin.drag) return { ...spin, orientation };
  return {
    ...spin,
    orientation,
    velocityX: blended(spin.velocityX, aboutX / elapsed),
    velocityY: blended(spin.velocityY, aboutY / elapsed),
    drag: { dx: spin.drag.dx + dx, dy: spin.drag.dy + dy },
  };
}

/** The system has taken the finger away. */
export function letGo(spin: Spin): Spin {
  'worklet';
  return { ...spin, drag: null };
}

export function release(spin: Spin): Spin {
  'worklet';
  const { drag } = spin;
  const length = drag ? Math.hypot(drag.dx, drag.dy) : 0;
  if (!drag || length <= LONG_DRAG) return letGo(spin);
  return { ...spin, drag: null, idleAxis: [drag.dy / length, drag.dx / length, 0] };
}
