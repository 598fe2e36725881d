/** By height divided by width; of two as near, the first wins. */
const images = [
  { ratio: 4 / 3, image: () => require('@assets/img/launcher4_3.jpg') },
  { ratio: 16 / 9, image: () => require('@assets/img/launcher16_9.jpg') },
  { ratio: 2.1, image: () => require('@assets/img/launcher2_1.jpg') },
];

/** The built-in picture whose shape is nearest to the window's. */
export function builtInLaunchImage(windowRatio: number): number {
  const distance = ({ ratio }: { ratio: number }) => Math.abs(ratio - windowRatio);
  return images.reduce((best, next) => (distance(next) < distance(best) ? next : best)).image();
}
