import type { OrderedMap } from 'immutable';
import { pictureByLanguage } from '@/core/language/pictureByLanguage';
import type { ReceivedParams } from '@/core/routing/routes';
import { shownPlays } from '../state/boards';
import type { BoardWolfType, CreateBoard } from '../state/catalogue';

export interface ShownBoard {
  plays: readonly BoardWolfType[];
  title: string;
  titleImage?: string;
}

/** What the screen shows for its parameters: a board of the catalogue, else the plays that were handed over. */
export function readBoard(
  params: ReceivedParams<'ZuvovereGameBoard'> = {},
  boards: OrderedMap<string, CreateBoard>,
): ShownBoard {
  const board = boards.get(params.type ?? '');
  if (!board && !Array.isArray(params.wolf_types)) return { plays: [], title: '' };
  return {
    plays: shownPlays(board?.wolf_types ? board : params),
    title: params.title || board?.title || '',
    titleImage: params.title_image || pictureByLanguage(board?.title_img, board?.title_img_tw),
  };
}
