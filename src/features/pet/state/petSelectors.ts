/*
 * Reads the pet slice for screens, with a fallback for tab fields that exist only after an answer
 * or a choice.
 */
import { List } from 'immutable';
import { getNamed } from '@/core/store/namedFields';
import type { RootState } from '@/core/store/types';
import { PetCommonModalData } from './PetCommonModalData';
import type { PetProductInfo } from './petItems';

/**
 * Shared, so that repeated reads without products return the same list and not a new one each
 * time.
 */
export const noCards = List<PetProductInfo>();
const noPrompt = PetCommonModalData();

export const selectedPet = ({ pet }: RootState) => pet.get('selectPet');

export function promptOf({ pet }: RootState): PetCommonModalData {
  const prompt = pet.get('petCommonModalDate');
  // The slice starts with an empty map, which has no `visible`.
  return 'visible' in prompt ? prompt : noPrompt;
}

export const dressCardsOf = (state: RootState, tab: string) => getNamed(state.pet, `${tab}List`, noCards);

export const checkedPetOf = (state: RootState, tab: string) =>
  getNamed(state.pet, `${tab}_check_pet`, 'pet_egg_cat');

/** None while those held are for another kind of pet than the checked one: they would be bought in vain. */
export const productsOf = (state: RootState, tab: string) =>
  getNamed(state.pet, `${tab}ProductsPetType`, '') === checkedPetOf(state, tab)
    ? getNamed(state.pet, `${tab}Products`, noCards)
    : noCards;

export const productsPageOf = (state: RootState, tab: string) => getNamed(state.pet, `${tab}ProductsPage`, 0);

/**
 * Goes through `productsOf`, so there is nothing more to load while the products held are for
 * another kind of pet.
 */
export const hasMoreProducts = (state: RootState, tab: string) =>
  productsOf(state, tab).size > 0 && !getNamed(state.pet, `${tab}ProductsNoMore`, false);
