/*
 * Shows the history of couple photo orders as cards, each holding the viewer's own photo, the
 * style, the other person's photo and the result. Rows come from usePolledList, and CoupleOrder
 * turns one order into a card. A press on a thumbnail hands a list of pictures and a start index
 * up to the screen, which keeps them as preview state until PicturePreview closes. A press on a
 * failed order's pill goes to the reason dialog instead, so preview and dialog are separate
 * states.
 */
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { userIdOf } from '@/socialData/state/selectors';
import { PagedList } from '@/ui/list/PagedList';
import type { ViewerImage } from '@/ui/pictures/ImageViewerModal';
import { AvatarPage } from '../../AvatarPage';
import type { AiAvator } from '../../state/AiAvator';
import { couplePhotos, isFinished } from '../../state/pictureKinds';
import { PicturePreview, type Preview, saveToAlbum, viewerEntry } from '../parts/PicturePreview';
import { StyleSample } from '../parts/StyleSample';
import { Thumbnail } from '../parts/Thumbnail';
import { usePolledList } from '../usePolledList';
import { HistoryCard } from './HistoryCard';
import { getGenerateStatusStyle, getOtherUploadedImage, getSelfUploadedImage } from './orderStates';
import { useFailureReason } from './useFailureReason';

declare global {
  interface RouteParams {
    AiCpAvatorGenerateHistory: undefined;
  }
}

const SIZE = 156;
const waitingPicture: number = require('@assets/img/avatar/waiting.png');
const runningStates = ['waiting', 'ready_to_generate', 'generating'];

export default function CpGenerateHistory() {
  const { rows, paging } = usePolledList(couplePhotos, couplePhotos.history);
  const [preview, setPreview] = useState<Preview<ViewerImage> | null>(null);
  const { askReason, reasonDialog } = useFailureReason();
  // Both askReason and setPreview keep their identity, so renderCard stays the same function
  // across renders, and opening a preview does not hand the list a new renderer.
  const renderCard = useCallback(
    (order: AiAvator) => <CoupleOrder order={order} onAskReason={askReason} onPreview={setPreview} />,
    [askReason],
  );
  return (
    <AvatarPage title="生成进度" tone="pink">
      <PagedList
        testID="history"
        rows={rows}
        renderRow={renderCard}
        paging={paging}
        rowHeight={scaleSizeW(320)}
        empty={null}
      />
      <PicturePreview
        screenName="CpGenerateHistory"
        preview={preview}
        onClose={() => setPreview(null)}
        buttonsOf={(entry) => [[saveToAlbum(entry)]]}
      />
      {reasonDialog}
    </AvatarPage>
  );
}

interface CoupleOrderProps {
  order: AiAvator;
  onAskReason: (order: AiAvator) => void;
  onPreview: (preview: Preview<ViewerImage>) => void;
}

function CoupleOrder({ order, onAskReason, onPreview }: CoupleOrderProps) {
  const viewerId = useAppSelector(userIdOf);
  // The second argument selects the couple table. Without it, 'timeout' and 'waiting_partner'
  // would miss in the lookup and be shown as still in progress.
  const state = getGenerateStatusStyle(order.generate_status, true);
  const own = getSelfUploadedImage(order, viewerId);
  const other = getOtherUploadedImage(order, viewerId);
  const finished = isFinished(order);
  // The order here fixes the indexes used by the thumbnails: own photo at 0, the other's at 1 if
  // there is one, the result last. With both photos and a finished order the result is at 2,
  // without the other photo at 1, hence addresses.length - 1 below. An own photo of "" still takes
  // slot 0, so the other positions do not shift.
  const addresses = [own, ...(other ? [other] : []), ...(finished ? [order.generated_image_url] : [])];
  const open = (index: number) => () => onPreview({ entries: addresses.map(viewerEntry), index });
  return (
    <HistoryCard
      order={order}
      state={state}
      datePattern="yyyy-MM-dd hh:mm"
      onAskReason={onAskReason}
      style={styles.card}
    >
      <Thumbnail address={own} size={SIZE} caption="我的上传" onPress={open(0)} />
      <StyleSample type={order.style} size={SIZE} whole />
      {other ? (
        <Thumbnail address={other} size={SIZE} caption="对方上传" onPress={open(1)} />
      ) : (
        <Thumbnail
          fallback={waitingPicture}
          size={SIZE}
          caption={order.generate_status === 'timeout' ? '申请超时' : '等待接受'}
        />
      )}
      <Thumbnail
        {...resultOf(order)}
        size={SIZE}
        caption={state.status}
        onPress={finished ? open(addresses.length - 1) : undefined}
      />
    </HistoryCard>
  );
}

/**
 * Chooses the props of the result thumbnail by status. A success without an address is not caught
 * by the first line and ends at the last one, showing the initiator's photo unblurred, because
 * 'success' is not among runningStates.
 */
function resultOf({ generate_status: status, generated_image_url, initiator_image_url }: AiAvator) {
  if (status === 'success' && generated_image_url) return { address: generated_image_url };
  if (status === 'failed') return { fallback: require('@assets/img/avatar/failed_cp.png') };
  if (status === 'waiting_partner' || status === 'timeout') return { fallback: waitingPicture };
  return { address: initiator_image_url, blurred: runningStates.includes(status) };
}

const styles = StyleSheet.create({ card: { marginHorizontal: scaleSizeW(25) } });
