/** A browser would first ask the user for the sensors, which a shortcut for staff isn't worth. */
export const watchShake: typeof import('./shake').watchShake = () => () => {};
