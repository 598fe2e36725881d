/*
 * Tests the outfit rules by changing one card of a worn set and reading the skins, and tests what
 * confirming a card leads to.
 */
import { PetProductInfo } from '../state/petItems';
import { changeOutfit, confirmOutcome, outfitOf, skinsOf } from './dressRules';

/**
 * The type doubles as _id and skin type, so expected skins read like card names.
 */
const card = (type: string, more: object = {}) =>
  PetProductInfo({ _id: type, type, skin_type: type, list_type: 'active', ...more });
/**
 * Setting a field returns a new record, so hat itself stays unworn.
 */
const worn = (one: PetProductInfo, pid: string | number = 7) => one.set('pet', { pid });
const [hat, scarf, suit] = [card('hat'), card('scarf'), card('suit', { component: ['top', 'bottom'] })];

// Taking off the suit only nulls its entry; the hat kept in the map shows again.
test.each([
  ['a piece joins the others', [hat], scarf, ['hat', 'scarf']],
  ['a suit covers the pieces', [hat], suit, ['top', 'bottom']],
  ['a piece after a suit stands alone', [hat, suit], scarf, ['scarf']],
  ['the pieces show again without the suit', [hat, suit], worn(suit), ['hat']],
  ['the only piece is taken off', [hat], worn(hat), []],
])('%s', (_title, before, change, skins) =>
  expect(skinsOf(changeOutfit(outfitOf(before), change))).toEqual(skins),
);

// Wearers are compared as strings, so '7' matches pid 7.
test.each([
  ['a card above the level', card('hat', { level: 5 }), undefined, 'levelTooLow'],
  ['the same, worn by another pet', worn(card('hat', { level: 5 }), 8), undefined, 'dressAction'],
  ['a second card of the worn skin', hat.set('_id', 'second'), worn(hat, '7'), 'dressMerge'],
  ['the same, not activated', hat.merge({ _id: 'second', list_type: 'unactive' }), worn(hat), 'dressAction'],
  ['another skin', scarf, worn(hat), 'dressAction'],
])('confirming %s', (_title, tapped, onPet, outcome) =>
  expect(confirmOutcome(tapped, { _id: 'p', pid: 7, level: { level: 2 } }, onPet)).toBe(outcome),
);
