import { Map as ImmutableMap, List, type MapOf } from 'immutable';
import type { PetCommonModalData } from './PetCommonModalData';
import { PetInfo } from './PetInfo';
import type { PetLog } from './PetLog';
import {
  type PetEggInfo,
  type PetLevelGiftInfo,
  PetMoneyInfo,
  type PetProductInfo,
  PetTab,
  type PetType,
} from './petItems';

type PetStateFields = {
  /** items, such as food and speed-up cards */
  petPackList: List<PetProductInfo>;
  /** The user's pets as fetched so far, the shown one first. */
  petList: List<PetInfo>;
  /** Pages count from 0. */
  petListPage: number;
  petListNoMore: boolean;
  /** how many pets the user may keep */
  maxCount: number;
  currentCount: number;
  /** what happened to `selectPet` */
  petActionList: List<PetLog>;
  petActionListPage: number;
  petActionListNoMore: boolean;
  /** the growth diary of `selectPet` */
  petGrowList: List<PetLog>;
  petGrowListPage: number;
  petGrowListNoMore: boolean;
  /** the pet open in the detail screens */
  selectPet: PetInfo;
  /** the history of one kind of gift */
  petGiftDetailListPage: number;
  petGiftDetailListNoMore: boolean;
  petGiftDetailList: List<PetLog>;
  /** pet cards, all of them */
  eggList: List<PetEggInfo>;
  eggListPage: number;
  eggListNoMore: boolean;
  /** the pet picker's list */
  petFuseList: List<PetInfo>;
  petFuseListPage: number;
  petFuseListNoMore: boolean;
  /** the user has a pet that a card can be fused into */
  hasPetFused: boolean;
  /** an empty map until the dialog was first used */
  petCommonModalDate: PetCommonModalData | ImmutableMap<string, never>;
  feedPetModalVisible: boolean;
  /** the signed-in user's shown pet */
  myEnablePet: PetInfo | null;
  petDressTabs: List<PetTab>;
  petShopTabs: List<PetTab>;
  petLevelGifts: List<PetLevelGiftInfo>;
  /** what the pet in the dress-up screen wears */
  dressActiveList: List<PetProductInfo>;
  havePetLevelGift: boolean;
  petMoney: PetMoneyInfo;
  petTypes: List<PetType>;
};
/**
 * Each tab has fields under its type as well, made with its first answer: "pet_decor_suitList" the dress cards,
 * and for the store "…Products", "…ProductsPage", "…ProductsNoMore", "…ProductsPetType", the kind of pet that the
 * products are for, and "…_check_pet", the kind picked. Read them through `petSelectors`.
 */
export type PetState = MapOf<PetStateFields>;

/** The lists that have the fields `name`Page and `name`NoMore beside them. */
export type PagedName = 'petList' | 'petFuseList' | 'petActionList' | 'petGrowList' | 'petGiftDetailList';

export const startOfPets: PetState = ImmutableMap<PetStateFields>({
  petPackList: List(),
  petList: List(),
  petListPage: 0,
  petListNoMore: false,
  maxCount: 10,
  currentCount: 0,
  petActionList: List(),
  petActionListPage: 0,
  petActionListNoMore: false,
  petGrowList: List(),
  petGrowListPage: 0,
  petGrowListNoMore: false,
  selectPet: PetInfo(),
  petGiftDetailListPage: 0,
  petGiftDetailListNoMore: false,
  petGiftDetailList: List(),
  eggList: List(),
  eggListPage: 0,
  eggListNoMore: false,
  petFuseList: List(),
  petFuseListPage: 0,
  petFuseListNoMore: false,
  hasPetFused: false,
  petCommonModalDate: ImmutableMap<string, never>(),
  feedPetModalVisible: false,
  myEnablePet: null,
  petDressTabs: List([PetTab({ title: '套装', type: 'pet_decor_suit' })]),
  petShopTabs: List([PetTab({ title: '套装', type: 'pet_decor_suit', category: 'decor' })]),
  petLevelGifts: List(),
  dressActiveList: List(),
  havePetLevelGift: true,
  petMoney: PetMoneyInfo(),
  petTypes: List(),
});
