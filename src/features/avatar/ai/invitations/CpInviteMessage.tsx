/*
 * Lists the invitations to couple photos and lets the user answer them. The rows are read from the
 * store, where the paging request puts them, and each card offers a preview of the inviter's photo
 * and a button that passes the invitation's id to useAcceptance. That hook owns the single dialog
 * rendered under the list. Once an invitation is accepted, it is removed from the store and its
 * card goes with it.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { formatDate } from '@/core/utils/dateUtils';
import { scaleSizeW } from '@/core/utils/screen';
import { ReactButton } from '@/ui/controls/ReactButton';
import { EmptyFace } from '@/ui/list/faces';
import { PagedList } from '@/ui/list/PagedList';
import { usePaging } from '@/ui/list/usePaging';
import type { ViewerImage } from '@/ui/pictures/ImageViewerModal';
import { card, colors, gradients, radii, textStyles } from '@/ui/theme/theme';
import { AvatarPage } from '../../AvatarPage';
import type { AiAvator } from '../../state/AiAvator';
import { couplePhotos, invitations } from '../../state/pictureKinds';
import { firstPageRequest } from '../../state/pictureRequests';
import { PicturePreview, type Preview, saveToAlbum, viewerEntry } from '../parts/PicturePreview';
import { StyleSample } from '../parts/StyleSample';
import { Thumbnail } from '../parts/Thumbnail';
import { AcceptCpAvatorModal } from './AcceptCpAvatorModal';
import { useAcceptance } from './useAcceptance';

declare global {
  interface RouteParams {
    CpInviteMessage: undefined;
  }
}

const SIZE = 180;

export default function CpInviteMessage() {
  // Read straight from the store and not kept locally, so the removal dispatched by useAcceptance
  // reaches the list without another request.
  const rows = useAppSelector(invitations.rowsOf);
  // Only a first page is configured, with no request for further ones. The request takes two
  // kinds: couplePhotos, and invitations, whose rows are selected above.
  const paging = usePaging({ first: (state) => firstPageRequest(couplePhotos, invitations, state) });
  const [preview, setPreview] = useState<Preview<ViewerImage> | null>(null);
  // One dialog serves all cards. The id given to open tells it which invitation is meant, so only
  // one can be answered at a time.
  const { open, dialog } = useAcceptance();

  // Depends on open alone, which is a state setter and keeps its identity. Picking a photo or
  // opening the dialog re-renders the screen but leaves this function as it was.
  const renderCard = useCallback(
    ({ _id, initiator_image_url, style, create_time }: AiAvator) => (
      <View style={styles.card}>
        <Thumbnail
          address={initiator_image_url}
          size={SIZE}
          caption="对方上传"
          onPress={() => setPreview({ entries: [viewerEntry(initiator_image_url)], index: 0 })}
        />
        <StyleSample type={style} size={SIZE} />
        <View style={styles.answer}>
          <Text style={styles.time}>
            {tranlationText(`邀请时间\n${formatDate(create_time, 'yyyy-MM-dd hh:mm')}`)}
          </Text>
          <ReactButton
            colorsArray={gradients.pink}
            noRepeatTime={0}
            style={styles.button}
            onPress={() => open(_id)}
          >
            <Text style={textStyles.button}>{tranlationText('合 照')}</Text>
          </ReactButton>
        </View>
      </View>
    ),
    [open],
  );

  // The rowHeight of 240 is the card's height of 220 plus its vertical margin of 10 above and
  // below. The three values have to change together.
  return (
    <AvatarPage title="邀请消息" tone="pink">
      <PagedList
        rows={rows}
        renderRow={renderCard}
        paging={paging}
        rowHeight={scaleSizeW(240)}
        footer={null}
        empty={<EmptyFace />}
      />
      <PicturePreview
        screenName="CpInviteMessage"
        preview={preview}
        onClose={() => setPreview(null)}
        buttonsOf={(entry) => [[saveToAlbum(entry)]]}
      />
      <AcceptCpAvatorModal {...dialog} />
    </AvatarPage>
  );
}

const styles = StyleSheet.create({
  card: {
    ...card,
    height: scaleSizeW(220),
    marginVertical: scaleSizeW(10),
    marginHorizontal: scaleSizeW(25),
    paddingHorizontal: scaleSizeW(20),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSizeW(16),
  },
  answer: { flex: 1, alignItems: 'center', gap: scaleSizeW(22) },
  time: { ...textStyles.note, textAlign: 'center', color: colors.secondary },
  button: {
    width: scaleSizeW(190),
    height: scaleSizeW(68),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.round,
  },
});
