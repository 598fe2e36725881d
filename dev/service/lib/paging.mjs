/** One function for each way in which the app asks for a part of a list. */

const whole = (value, fallback) => {
  const n = Number.parseInt(value, 10);
  return Number.isFinite(n) && n >= 0 ? n : fallback;
};

/** {skip, limit}: the first request sends no skip, or null. */
export function bySkip(list, { skip, limit } = {}, size = 10) {
  const from = whole(skip, 0);
  return list.slice(from, from + (whole(limit, size) || size));
}

/** What the answer to a request by skip says beside its rows. */
export const skipCounts = (total, { skip, limit }) => ({
  total,
  skip: Number(skip) || 0,
  limit: Number(limit) || 10,
});

/** {offset, limit}: the same under another name. */
export function byOffset(list, { offset, limit } = {}, size = 10) {
  return bySkip(list, { skip: offset, limit }, size);
}

/**
 * {page, limit}: answers the rows with the number of pages. `first` is the number that the
 * endpoint's callers give the first page, 0 or 1.
 */
export function byPage(list, { page, limit } = {}, { size = 10, first = 1 } = {}) {
  const perPage = whole(limit, size) || size;
  const current = Math.max(whole(page, first), first);
  const from = (current - first) * perPage;
  return {
    list: list.slice(from, from + perPage),
    page: current,
    total_page: Math.ceil(list.length / perPage),
  };
}

/**
 * A cursor: {from} is what the last answer gave as `to`; `to` is '' at the end. Rows are found by
 * id, so that new rows at the top do not shift the next page.
 */
export function byCursor(list, { from, limit } = {}, { size = 10, idOf = (row) => row.id } = {}) {
  const after = from ? list.findIndex((row) => String(idOf(row)) === String(from)) : -1;
  if (from && after < 0) return { list: [], to: '' };
  const rows = list.slice(after + 1, after + 1 + (whole(limit, size) || size));
  const more = after + 1 + rows.length < list.length;
  return { list: rows, to: more ? String(idOf(rows.at(-1))) : '' };
}
