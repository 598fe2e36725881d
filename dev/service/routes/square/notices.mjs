import { noticeRows } from '../../data/noticeRows.mjs';
import { noticesOf, noticeTypes } from '../../data/notices.mjs';
import { bySkip, skipCounts } from '../../lib/paging.mjs';

export default {
  /** Counts the notices of each kind that came after the time up to which the user has read. */
  'GET /feed/noti/count': ({ state, user, query }) => {
    const notices = noticesOf(state, user);
    return Object.entries(noticeTypes).map(([name, type]) => {
      const newer = notices.filter(
        (notice) => notice.type === type && notice.at > Number(query[`${name}_sort`] || 0),
      );
      return { type, count: newer.length, ...(newer.length > 0 && { last_time: newer[0].at }) };
    });
  },
  'GET /feed/noti/list': ({ state, user, query }) => {
    const rows = noticeRows(state, user, Number(query.noti_type));
    return {
      datas: bySkip(rows, query).map((make) => make()),
      ...skipCounts(rows.length, query),
      userId: user.id,
    };
  },
};
