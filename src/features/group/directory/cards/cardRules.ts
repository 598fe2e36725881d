import { tranlationText } from '@/core/language/tranlation';
import { textOf } from '@/core/utils/values';
import type { FamilySummary } from '../../state/familyGroupReducer';

/** By the key that the server sends, in its spelling. */
const memberTitles = new Map([
  ['owner', '族长'],
  ['deputy', '副族长'],
  ['elder', '长老'],
  ['elite', '精英'],
  ['memeber', '成员'],
]);

/** The family's latest news; without any, a greeting that nobody signs. */
export function newsOf({ broadcast }: FamilySummary): { text: string; poster?: string } {
  const post = broadcast?.post;
  if (!post?.text) return { text: tranlationText('这是一个温馨友爱的大家庭，加入我们一起嗨') };
  const title =
    textOf(post.poster_info?.title_name) || tranlationText(memberTitles.get(post.poster_title ?? '') ?? '');
  return { text: textOf(post.text).trim(), poster: `${title}：${textOf(post.poster_info?.name)}` };
}

/** The address of the picture in the card's corner. */
export const tagOf = ({ group_tag }: FamilySummary): string | undefined => group_tag?.[0]?.img;

export const ownerLineOf = ({ own_title_name, own_name, members }: FamilySummary): string =>
  `${textOf(own_title_name)}：${textOf(own_name || members?.[0]?.name)}`;

/** Guesses whether the text takes more lines than the limit, taking each character as wide as it is high. */
export function stringJudgeFold(
  text: string,
  lineLimit: number,
  fontSize: number,
  lineWidth: number,
): boolean {
  return (
    text.split(/\r\n|\r|\n/).length > lineLimit || Math.ceil((text.length * fontSize) / lineWidth) > lineLimit
  );
}
