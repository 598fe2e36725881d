/*
 * Shows the history of avatar orders in two columns, each card pairing the uploaded photo with its
 * result. AvatarOrder builds the preview entries for a pressed thumbnail, and the screen holds
 * them in state for PicturePreview, whose buttons act on the entry in view. For that reason an
 * entry carries its own id and a flag telling photo from result. Failed orders open the reason
 * dialog from the pill.
 */
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import { push } from '@/core/routing/navigation';
import { useAppDispatch } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { PagedList } from '@/ui/list/PagedList';
import type { ViewerImage } from '@/ui/pictures/ImageViewerModal';
import { AvatarPage } from '../../AvatarPage';
import type { AiAvator } from '../../state/AiAvator';
import { avatars, isFinished } from '../../state/pictureKinds';
import { getAiAvatorConfig, setAvatar } from '../../state/pictureRequests';
import {
  PicturePreview,
  type Preview,
  saveToAlbum,
  secondButtonColors,
  viewerEntry,
} from '../parts/PicturePreview';
import { Thumbnail } from '../parts/Thumbnail';
import { usePolledList } from '../usePolledList';
import { whenThereIsRoom } from '../whenThereIsRoom';
import { HistoryCard } from './HistoryCard';
import { getGenerateStatusStyle, originalIdOf } from './orderStates';
import { useFailureReason } from './useFailureReason';

declare global {
  interface RouteParams {
    AIAvatorGenerateHistory: undefined;
  }
}

/**
 * The preview buttons receive nothing but an entry, so whatever they need to know about the order
 * has to be copied in here.
 */
interface Entry extends ViewerImage {
  _id: string;
  /** The uploaded photo, not the result. */
  isOriginal: boolean;
}

const SIZE = 148;

export default function GenerateHistory() {
  const dispatch = useAppDispatch();
  // The configuration request goes along with the list here, while the couple history passes none.
  // The check in createFrom concerns the same kind, avatars.
  const { rows, paging } = usePolledList(avatars, avatars.history, [getAiAvatorConfig(avatars)]);
  const [preview, setPreview] = useState<Preview<Entry> | null>(null);
  const { askReason, reasonDialog } = useFailureReason();

  const renderCard = useCallback(
    (order: AiAvator) => <AvatarOrder order={order} onAskReason={askReason} onPreview={setPreview} />,
    [askReason],
  );
  // The navigation is a callback of whenThereIsRoom, so the creation screen opens only if that
  // check lets it through. The address of the photo travels as previewUrl.
  const createFrom = (previewUrl: string) =>
    dispatch(whenThereIsRoom(avatars, () => push('CreateAIAvatorHome', { previewUrl })));

  return (
    <AvatarPage title="生成进度">
      <PagedList
        testID="history"
        rows={rows}
        renderRow={renderCard}
        paging={paging}
        columns={2}
        initialNumToRender={6}
        lineStyle={styles.line}
        empty={null}
      />
      <PicturePreview
        screenName="GenerateHistory"
        preview={preview}
        onClose={() => setPreview(null)}
        buttonsOf={(entry) => [
          [
            saveToAlbum(entry, '_saveToAlbum'),
            {
              text: '设置为头像',
              key: '_setAvatar',
              colors: secondButtonColors,
              // The id differs by entry: a result goes out under the order's _id, an uploaded
              // photo under the one from originalIdOf.
              run: () => dispatch(setAvatar(entry.url, entry._id)),
            },
          ],
          [
            {
              text: '再次生成',
              key: '_onClickCreateAIAvator',
              disabled: !entry.isOriginal,
              // Takes the entry's own address, which is the uploaded photo, since the button is
              // disabled for a result.
              run: () => createFrom(entry.url),
            },
          ],
        ]}
      />
      {reasonDialog}
    </AvatarPage>
  );
}

interface AvatarOrderProps {
  order: AiAvator;
  onAskReason: (order: AiAvator) => void;
  onPreview: (preview: Preview<Entry>) => void;
}

function AvatarOrder({ order, onAskReason, onPreview }: AvatarOrderProps) {
  const state = getGenerateStatusStyle(order.generate_status);
  const finished = isFinished(order);
  // Index 0 is the uploaded photo and 1 the result. An unfinished order yields a single entry, so
  // index 1 would point past the end; the result thumbnail therefore gets no onPress until the
  // order is finished.
  const open = (index: number) => {
    // Photo and result come from one order but need distinct ids. Without a req_id, order '1'
    // created five seconds after the epoch gives '1_5000' for the photo, while the result keeps
    // '1'.
    const original = { ...viewerEntry(order.original_image_url), _id: originalIdOf(order), isOriginal: true };
    const result = { ...viewerEntry(order.generated_image_url), _id: order._id, isOriginal: false };
    onPreview({ entries: finished ? [original, result] : [original], index });
  };
  return (
    <HistoryCard
      order={order}
      state={state}
      datePattern="yyyy-MM-dd"
      onAskReason={onAskReason}
      style={styles.card}
    >
      <Thumbnail address={order.original_image_url} size={SIZE} caption="原照片" onPress={() => open(0)} />
      <Thumbnail
        {...resultOf(order)}
        size={SIZE}
        caption={state.status}
        onPress={finished ? () => open(1) : undefined}
      />
    </HistoryCard>
  );
}

/**
 * The first test needs an address as well as a finished order. If the address is empty and the
 * status is not 'failed', the card falls back to the blurred uploaded photo, the same look as an
 * order in progress. Unlike in the couple history, no status shows a waiting picture.
 */
function resultOf(order: AiAvator) {
  if (isFinished(order) && order.generated_image_url) return { address: order.generated_image_url };
  if (order.generate_status === 'failed') return { fallback: require('@assets/img/avatar/failed.png') };
  return { address: order.original_image_url, blurred: true };
}

const styles = StyleSheet.create({
  line: { gap: scaleSizeW(16), paddingLeft: scaleSizeW(25) },
  card: { width: scaleSizeW(342) },
});
