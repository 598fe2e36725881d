import { Map as ImmutableMap, isRecord } from 'immutable';

/**
 * A slice of screens that can be open several times: one page for each, under the screen's route key,
 * beside the slice's own fields. Without "in out" the compiler spends seconds on finding that out.
 */
export interface PageMap<in out Fields extends object, in out Page> extends ImmutableMap<string, unknown> {
  get<Key extends keyof Fields>(key: Key): Fields[Key];
  get(pageKey: string): Page | undefined;
}

export const pageMap = <Fields extends object, Page>(fields: Fields) =>
  ImmutableMap<string, unknown>(Object.entries(fields)) as PageMap<Fields, Page>;

/** Changes all pages; a state of which none changed stays the same object. */
export function changePages<Fields extends object, Page>(
  state: PageMap<Fields, Page>,
  change: (page: Page, pageKey: string) => Page,
): PageMap<Fields, Page> {
  return state.withMutations((next) => {
    state.forEach((value, key) => {
      if (isRecord(value)) next.set(key, change(value as Page, key));
    });
  });
}
