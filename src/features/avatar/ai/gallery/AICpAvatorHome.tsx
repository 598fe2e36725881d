import { useCallback, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { push } from '@/core/routing/navigation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { press } from '@/core/utils/press';
import { scaleSizeW } from '@/core/utils/screen';
import { RedHot } from '@/ui/controls/RedHot';
import { useEvent } from '@/ui/hooks/useEvent';
import { colors, textStyles } from '@/ui/theme/theme';
import { AvatarPage } from '../../AvatarPage';
import { BigButton, ButtonRow } from '../../BigButton';
import type { AiAvator } from '../../state/AiAvator';
import { couplePhotos, invitations, isFinished } from '../../state/pictureKinds';
import { getAiAvatorConfig, getInviteList, setPrivacy } from '../../state/pictureRequests';
import { coupleLook as look } from '../looks';
import { AddPicture } from '../parts/PhotoArea';
import { PictureGrid } from '../parts/PictureGrid';
import { PicturePreview, type Preview, saveToAlbum, secondButtonColors } from '../parts/PicturePreview';
import { usePolledList } from '../usePolledList';
import { whenThereIsRoom } from '../whenThereIsRoom';
import { DeleteIcon, EmptyCard, GalleryTile, LimitLine } from './galleryParts';
import { CoupleCard, hasPartner } from './headerCards';

declare global {
  interface RouteParams {
    AiCpAvatorHome: undefined;
  }
}

const NAME = look.galleryName;

export default function AICpAvatorHome() {
  const dispatch = useAppDispatch();
  const isCouple = useAppSelector(hasPartner);
  const { rows, paging } = usePolledList(couplePhotos, couplePhotos.gallery, [
    getAiAvatorConfig(couplePhotos),
    getInviteList(),
  ]);
  const [preview, setPreview] = useState<Preview<AiAvator> | null>(null);

  const open = useEvent((tapped: AiAvator) => {
    const entries = rows.filter(isFinished).toArray();
    setPreview({ entries, index: entries.findIndex(({ _id }) => _id === tapped._id) });
  });
  const renderTile = useCallback(
    (order: AiAvator) => <GalleryTile look={look} order={order} onOpen={open} />,
    [],
  );

  return (
    <AvatarPage
      title="CP照相馆"
      tone={look.tone}
      rightComponent={() => rows.size > 0 && <DeleteIcon look={look} />}
    >
      <CoupleCard />
      {isCouple ? (
        <>
          <PictureGrid
            rows={rows}
            renderRow={renderTile}
            paging={paging}
            footer={null}
            empty={
              <EmptyCard>
                <AddPicture text="暂未上传图片" />
              </EmptyCard>
            }
          />
          <LimitLine look={look} />
          <InvitationButtons />
        </>
      ) : (
        <View style={styles.alone}>
          <EmptyCard>
            <Text style={styles.aloneText}>{tranlationText('您当前没有CP')}</Text>
          </EmptyCard>
        </View>
      )}
      <PicturePreview
        screenName={NAME}
        preview={preview}
        onClose={() => setPreview(null)}
        buttonsOf={(photo) => [
          [
            saveToAlbum(photo),
            {
              text: photo.hide ? '设为公开' : '设为隐私',
              key: '_onClickSetPrivacy',
              colors: secondButtonColors,
              run: () => dispatch(setPrivacy(photo._id, !photo.hide)),
            },
          ],
        ]}
      />
    </AvatarPage>
  );
}

function InvitationButtons() {
  const dispatch = useAppDispatch();
  const waiting = useAppSelector((state) => invitations.rowsOf(state).size);
  const invite = () => dispatch(whenThereIsRoom(couplePhotos, () => push('CreateAiCpAvator', {})));
  return (
    <ButtonRow>
      <BigButton
        text="邀请CP合照"
        colors={look.colors}
        onPress={() => press(`${NAME}_onClickInviteCPAvator`, invite)}
      />
      <BigButton
        text="邀请消息"
        onPress={() => press(`${NAME}_onClickGoInviteMessage`, () => push('CpInviteMessage'))}
      >
        <RedHot number={waiting} style={styles.badge} />
      </BigButton>
    </ButtonRow>
  );
}

const styles = StyleSheet.create({
  alone: { flex: 1, paddingBottom: scaleSizeW(25) },
  aloneText: { ...textStyles.name, color: colors.secondary },
  badge: { position: 'absolute', top: scaleSizeW(-6), right: scaleSizeW(16) },
});
