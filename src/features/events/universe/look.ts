import { updateImageWithLimit } from '@/core/utils/formatUtils';
import { hasOwners, type Planet } from '../state/Planet';

/** The colours of the universe's dark pages. */
export const space = {
  text: '#D9D3FF',
  gold: '#FFDF9A',
  glow: ['#8FE8FF', '#C9A4FF', '#FF9BE0'],
  button: ['#6A8BFF', '#B765FF'],
  quietButton: ['rgba(255, 255, 255, 0.18)'],
} as const;

export const defaultPlanet: number = require('@assets/img/universe/planet_default.png');

/** A planet shows its own picture only once it is occupied. */
export const ownPictureOf = (planet: Planet): string =>
  hasOwners(planet) ? updateImageWithLimit(planet.url, 600, 600, false) : '';
