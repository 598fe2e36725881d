/*
 * Checks how a tile, a slot entry and a theme combine into picture, message and target, for the
 * tabbed and the menu home.
 */
import { type ReplaceableTile, resolveGameTile, resolveTabbedTile } from './slots';

const pet: ReplaceableTile = {
  id: 'pet',
  title: '宠物',
  message: '你的小精灵',
  picture: 1,
  themeKey: 'home_v2_pet_bg',
};
/**
 * Differs from `pet` in its id alone, so any other result comes from the special treatment of that
 * id.
 */
const wolf: ReplaceableTile = { ...pet, id: 'zuvovere' };
const theme = { home_v2_pet_bg: 'themed', game_bg: 'themed slot' };
/**
 * An entry with a type but no picture; the next two add a picture, then a theme key.
 */
const bare = { replaceable: 'replaceable_1', type: 'LUDO', message: '来一局' };
const slot = { ...bare, background: 'slot' };
const themedSlot = { ...slot, theme_module: 'game_bg' } as const;

// The tiles are resolved while this table is built, so an error thrown there stops the whole file,
// not one case.
test.each([
  [
    'tabbed: a theme changes the picture alone',
    resolveTabbedTile(pet, undefined, theme),
    ['themed', '你的小精灵', 'pet'],
  ],
  [
    'tabbed: an entry without a picture changes nothing',
    resolveTabbedTile(pet, bare),
    [undefined, '你的小精灵', 'pet'],
  ],
  ['tabbed: an entry wins over the theme', resolveTabbedTile(pet, slot, theme), ['slot', undefined, 'LUDO']],
  [
    'tabbed: but not on the zuvovere tile',
    resolveTabbedTile(wolf, slot, theme),
    ['themed', '你的小精灵', 'zuvovere'],
  ],
  [
    "tabbed: the theme's picture for an entry",
    resolveTabbedTile(pet, themedSlot, theme),
    ['themed slot', undefined, 'LUDO'],
  ],
  ['menu: a type counts without a picture', resolveGameTile(pet, bare), [undefined, '你的小精灵', 'LUDO']],
  [
    'menu: a picture counts without a type',
    resolveGameTile(pet, { ...slot, type: undefined }),
    ['slot', undefined, 'pet'],
  ],
  [
    'menu: the large tile takes the message too',
    resolveGameTile(wolf, slot, theme),
    ['slot', '来一局', 'LUDO'],
  ],
])('%s', (_rule, { look, target }, expected) => {
  expect([look.address, look.message, target.type]).toEqual(expected);
});
