import { PixelRatio } from 'react-native';
import { analyticsEvents } from '@/constants/analyticsEvents';
import { simpleApi } from '@/core/api/simpleApi';
import { tranlationText } from '@/core/language/tranlation';
import type { ScreenRectangle, ShareDescription } from '@/core/platform/hostTypes';
import { isIOS } from '@/core/platform/system';
import { transferShareString, updateImageWithLimit } from '@/core/utils/formatUtils';
import { guarded } from '@/core/utils/guarded';
import { onPress } from '@/core/utils/press';
import { BOTTOM_PADDING, NAV_HEIGHT, WINDOW_HEIGHT } from '@/core/utils/sizes';
import { textOf } from '@/core/utils/values';
import { shushuReport } from './reports';
import { callHost } from './transport';

const PICTURE_SIZE = 180;
const AUDIO_POST = 2;
const VIDEO_POST = 3;

/** What a share needs of a post. */
export interface SharedPost {
  _id?: string | null;
  text?: string | null;
  feed_type?: number | string | null;
  pictures?: Iterable<{ url?: string | null }> | null;
  audios?: Iterable<{ song_name?: string | null }> | null;
  subjects?: Iterable<{ name?: string | null }> | null;
  poster?: { user_id?: string; name?: string; image?: string } | '' | null;
}

/** What a share needs of a topic. */
export interface SharedTopic {
  id?: string | number | null;
  name?: string | null;
  desc_short?: string | null;
  img2_url?: string | null;
}

/** Opens the share of the channel that the description names. Repeated taps are dropped. */
export function rnShareBridge(json: string): void {
  onPress(() => callHost('rnShareBridge', json));
}

/** Shares a post; `measure` is where its cell stands on the screen, for channels that share a picture of it. */
export function rnStartCommentShare(
  { item }: { item?: SharedPost | null },
  share_channel: string,
  measure?: ScreenRectangle | null,
): void {
  const share = startShare('Lunvaleapp，身边最有意思的人都在玩', share_channel, measure);
  const id = item?._id ?? '';
  const poster = item?.poster || undefined;
  if (item) {
    share.message = textOf(item.text) || share.message;
    share.image = first(item.pictures)?.url || poster?.image || undefined;
    if (Number(item.feed_type) === VIDEO_POST) {
      share.url += `/hl/actions/video_share?post_id=${id}&action=openSquareVideo&type=1&needLogin=true`;
      shushuReport(analyticsEvents.EVENT_VIDEO_CLICK_SHARE, { post_id: id, app_square: '广场' });
    } else {
      share.url += `/share/feed?post_id=${id}&action=enterSquare&type=1&needLogin=true&square_type=momentDetail&postId=${id}`;
    }
    const song = Number(item.feed_type) === AUDIO_POST && first(item.audios)?.song_name;
    share.title = song ? `《${song}》-${poster?.name ?? ''}` : (poster?.name ?? '') + share.title;
  }
  sendShare(share);
  shushuReport(analyticsEvents.EVENT_FEED_ACTION, {
    action: 'share',
    post_id: id,
    poster_id: poster?.user_id ?? '',
    subject_ids: Array.from(item?.subjects ?? [], ({ name }) => name),
    is_first_create: false,
  });
}

export function rnSubjectShare(
  topic: SharedTopic | null | undefined,
  share_channel: string,
  measure?: ScreenRectangle | null,
): void {
  const share = startShare('身边的好友都在参与这个话题讨论', share_channel, measure);
  if (topic) {
    const name = textOf(topic.name);
    share.title = name || share.title;
    share.message = textOf(topic.desc_short) || share.message;
    share.image = topic.img2_url || undefined;
    share.url += `/share/topic?topic_id=${topic.id ?? ''}&action=openRNPage&type=1&needLogin=true&pageName=MomentCommonList&momentType=subject&subject=${escapeName(name)}`;
  }
  sendShare(share);
}

/** Invites somebody to install the app. */
export function onShareMessage(name: string): void {
  guarded(() => {
    if (isIOS()) callHost('share');
    else callHost('rnShareMessage', textOf(name));
  });
}

function startShare(
  message: string,
  share_channel: string,
  measure?: ScreenRectangle | null,
): ShareDescription {
  return {
    title: tranlationText('更新了个人动态'),
    url: simpleApi.getHost(),
    message: tranlationText(message),
    share_source: 'from_square',
    share_channel,
    measure_data: measure && fitsScreen(measure) ? toHostUnits(measure) : undefined,
  };
}

function sendShare(share: ShareDescription): void {
  rnShareBridge(
    JSON.stringify({
      ...share,
      image: share.image && updateImageWithLimit(share.image, PICTURE_SIZE, PICTURE_SIZE),
      message: transferShareString(share.message),
    }),
  );
}

/** A cell taller than the visible part of the page can't be captured whole. */
function fitsScreen({ height }: ScreenRectangle): boolean {
  return height <= WINDOW_HEIGHT - BOTTOM_PADDING - NAV_HEIGHT;
}

function toHostUnits(measure: ScreenRectangle): ScreenRectangle {
  const { pageX, pageY, width, height } = measure;
  if (isIOS()) return { pageX, pageY, width, height };
  const pixels = (units: number) => PixelRatio.getPixelSizeForLayoutSize(units);
  return { pageX: pixels(pageX), pageY: pixels(pageY), width: pixels(width), height: pixels(height) };
}

/**
 * Users name the topics: a "&" in a name would add parameters to the link, or replace its action. Other
 * characters stay readable. The topic's page decodes the name.
 */
function escapeName(name: string): string {
  return name.replace(/[%&=#+]/g, encodeURIComponent);
}

function first<Item>(list: Iterable<Item> | null | undefined): Item | undefined {
  for (const item of list ?? []) return item;
  return undefined;
}
