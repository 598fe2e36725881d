/*
 * Supplies the tabs that the square and its topics start with, and adds or removes the tab meant
 * for administrators. The lists are immutable, so `withAiTab` leaves its input as it was and
 * callers must go on with the list it returns.
 */
import { List } from 'immutable';
import { apiPaths } from '@/constants/apiPaths';
import { momentListType, SquareTab, SubjectTab } from './records';

/** The tabs of the square until the server sends its own. */
export const builtInTabs = List([
  SquareTab({ title: '推荐', type: momentListType.recommend }),
  SquareTab({
    title: '最新',
    type: momentListType.newest,
    api: apiPaths.API_MOMENT_LIST_PUBLIC,
    showToTourist: true,
  }),
  SquareTab({
    title: '关注',
    type: momentListType.follow,
    api: apiPaths.API_MOMENT_LIST_FOLLOWS,
    cellType: 'follow',
  }),
  SquareTab({
    title: '好声音',
    type: momentListType.goodVoice,
    api: apiPaths.API_MOMENT_LIST_PUBLIC,
    cellType: 'goodVoice',
    extraParams: { feed_type: 2 },
  }),
  SquareTab({
    title: '视频',
    type: momentListType.video,
    api: apiPaths.API_MOMENT_LIST_PUBLIC,
    cellType: 'video',
    extraParams: { feed_type: 3 },
  }),
]);

/** Only administrators have it, before all others. */
const aiTab = SquareTab({ title: 'AI推荐', type: momentListType.aiRecommend });

/**
 * Can run again on its own result, because the tab is recognised by its type and not by its place.
 * Five tabs without it become six for an administrator; with `isAdmin` false those six become five
 * again. A list that needs no change comes back as the same object.
 */
export function withAiTab(tabs: List<SquareTab>, isAdmin: boolean): List<SquareTab> {
  const position = tabs.findIndex(({ type }) => type === aiTab.type);
  if (isAdmin) return position < 0 ? tabs.unshift(aiTab) : tabs;
  return position < 0 ? tabs : tabs.delete(position);
}

/** The topics beside the square's posts, in the order of their tabs. */
export const builtInSubjectTabs = List([
  SubjectTab({ _id: '611214565dfe71194a59ddfb', name: '时尚' }),
  SubjectTab({ _id: '611214a45dfe71194a59ddfd', name: '交友扩列' }),
  SubjectTab({ _id: '611214a95dfe71194a59ddfe', name: '生活情感' }),
  SubjectTab({ _id: '611214b95dfe71194a59ddff', name: '兴趣爱好' }),
]);
