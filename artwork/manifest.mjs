/**
 * The one list of pictures. A row is
 *   [name, width, height, what it shows and where, draw, {px, jpeg}]
 * The name is the path under assets/img without its ending; sizes are design units (750 make the
 * width of a screen); `draw` returns SVG in those units.
 */
import { basics } from './pictures/basics.mjs';
import { dialogs } from './pictures/dialogs.mjs';
import { feed } from './pictures/feed.mjs';
import { homes } from './pictures/homes.mjs';
import { levelIcons } from './pictures/levels.mjs';
import { login } from './pictures/login.mjs';
import { rooms } from './pictures/rooms.mjs';
import { share } from './pictures/share.mjs';
import { tabbar } from './pictures/tabbar.mjs';
import { zuvovere } from './pictures/zuvovere.mjs';

export const pictures = [
  ...basics,
  ...tabbar,
  ...login,
  ...dialogs,
  ...levelIcons,
  ...rooms,
  ...share,
  ...feed,
  ...homes,
  ...zuvovere,
];
