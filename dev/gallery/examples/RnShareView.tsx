/*
 * Opens the share sheet with the operations for another user's post, with none, and with a longer
 * set for a video post.
 */
import { Moment } from '@/features/square/state/records';
import { RnShareView, type RnShareViewProps } from '@/ui/dialog/shareSheet/RnShareView';
import { shareChannelKeys } from '@/ui/dialog/shareSheet/shareChannels';
import { Opener } from '../Opener';

export const title = '分享面板';

const example = (props: Omit<RnShareViewProps, 'onClose'>) => () => (
  <Opener>{({ visible, close }) => <RnShareView {...props} visible={visible} onClose={close} />}</Opener>
);

/**
 * Wraps each key in the record shape the sheet takes: rows('a', 'b') gives [{ share_channel: 'a'
 * }, { share_channel: 'b' }], in the same order.
 */
const rows = (...keys: string[]) => keys.map((share_channel) => ({ share_channel }));
/**
 * "delete" is a reserved word and cannot be a variable name, so it is read from shareChannelKeys
 * where needed.
 */
const { collection, copy_link, not_interested, report, edit, masterPostTop, adminiPostSetQc, setUpSelf } =
  shareChannelKeys;

export const examples = {
  别人的动态: example({ operations: rows(collection, copy_link, not_interested, report) }),
  只有分享: example({}),
  管理员看视频: example({
    operations: rows(shareChannelKeys.delete, collection, edit, setUpSelf, masterPostTop, adminiPostSetQc),
    handleData: { item: Moment({ feed_type: 3, is_favorite: true }) },
  }),
};
