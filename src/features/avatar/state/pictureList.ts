import { List } from 'immutable';
import { updateImageWithLimit } from '@/core/utils/formatUtils';
import { AiAvator, type AiAvatorFields } from './AiAvator';

/**
 * Screens ask for their pictures again every ten seconds. What did not change stays the same object, so that only
 * the others are drawn anew.
 */
export function keepUnchanged(held: List<AiAvator>, fresh: readonly AiAvator[]): List<AiAvator> {
  const heldById = new Map(held.map((picture) => [picture._id, picture]));
  const next = fresh.map((picture) => {
    const before = heldById.get(picture._id);
    return before?.equals(picture) ? before : picture;
  });
  const isSame = next.length === held.size && next.every((picture, i) => picture === held.get(i));
  return isSame ? held : List(next);
}

const FIRST_PAGE = 30;

/** Puts a first page that was asked for again before the later pictures, those that new orders pushed off it too. */
export function refreshFirstPage(held: List<AiAvator>, fresh: readonly AiAvator[]): List<AiAvator> {
  const goesOn = held.size > FIRST_PAGE || fresh.length >= FIRST_PAGE;
  const lastId = fresh.at(-1)?._id;
  const firstLater = held.findIndex(({ _id }) => _id === lastId) + 1 || fresh.length;
  return keepUnchanged(held, deduplicateById([...fresh, ...(goesOn ? held.slice(firstLater) : [])]));
}

/** A page repeats pictures when new orders have moved them on. */
export function appendPage(held: List<AiAvator>, page: readonly AiAvator[]): List<AiAvator> {
  return keepUnchanged(held, deduplicateById([...held, ...page]));
}

function deduplicateById(pictures: readonly AiAvator[]): AiAvator[] {
  const seen = new Set<string>();
  return pictures.filter(({ _id }) => !seen.has(_id) && seen.add(_id));
}

export function toCouplePicture(row: Partial<AiAvatorFields>): AiAvator {
  const url = row.generated_image_url || '';
  return AiAvator({ ...row, url, defaultUrl: updateImageWithLimit(url, 400, 400) });
}

export function removePictures(held: List<AiAvator>, ids?: readonly string[]): List<AiAvator> {
  if (!Array.isArray(ids) || ids.length === 0) return held;
  const removed = new Set(ids);
  const left = held.filterNot(({ _id }) => removed.has(_id));
  return left.size === held.size ? held : left;
}
