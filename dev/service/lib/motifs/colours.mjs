/** Walls and skies, from top to bottom. */
export const violet = ['#2f1f7a', '#8f5fe8'];
export const plum = ['#5a1f6e', '#e2609f'];
export const blue = ['#1f2f7a', '#4f8fe0'];
export const teal = ['#175a6e', '#4fbfb0'];
export const amber = ['#8f3f5a', '#ffab6e'];
export const pink = ['#c9559f', '#ffb3c9'];
export const night = ['#1b1660', '#6a4fd0'];
export const deepBlue = ['#12275e', '#3f7fd0'];
export const dusk = ['#5a3fb0', '#ff9f9f'];
export const evening = ['#e2609f', '#ffcf8a'];
export const day = ['#4fa9f0', '#c9f0ff'];
export const rosy = ['#b58ff5', '#ffd3e0'];

export const wood = '#a8603f';

export const brights = ['#ff7b9c', '#ffd76a', '#6fe0c8', '#7fc4ff', '#c9a0ff'];
export const bright = (i) => brights[i % brights.length];
