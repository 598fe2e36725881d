/*
 * Checks the iOS blur by undoing its formula: half the radius, scaled from 400 picture pixels to
 * the tile's width, must be 5 points. Two sizes show that it follows the width.
 */
import { render, screen } from '@testing-library/react-native';
import { scaleSizeW } from '@/core/utils/screen';
import { setPlatform } from '@/testing';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { Thumbnail } from './Thumbnail';

test.each([160, 320])('on iOS a tile of %i units is blurred by 5 points', (size) => {
  setPlatform('ios');
  render(<Thumbnail address="https://img.test/a.jpg" size={size} blurred />);
  const pixels = screen.UNSAFE_getByType(CachedImage).props.blurRadius / 2;
  expect((pixels * scaleSizeW(size)) / 400).toBeCloseTo(5);
});
