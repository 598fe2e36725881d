import { useCallback, useState } from 'react';
import { push } from '@/core/routing/navigation';
import { useAppDispatch } from '@/core/store/connect';
import { press } from '@/core/utils/press';
import { useEvent } from '@/ui/hooks/useEvent';
import type { ViewerImage } from '@/ui/pictures/ImageViewerModal';
import { AvatarPage } from '../../AvatarPage';
import { BigButton, ButtonRow } from '../../BigButton';
import type { AiAvator } from '../../state/AiAvator';
import { avatars } from '../../state/pictureKinds';
import { getAiAvatorConfig, setAvatar } from '../../state/pictureRequests';
import { avatarLook as look } from '../looks';
import { AddPicture } from '../parts/PhotoArea';
import { PictureGrid } from '../parts/PictureGrid';
import {
  PicturePreview,
  type Preview,
  saveToAlbum,
  secondButtonColors,
  viewerEntry,
} from '../parts/PicturePreview';
import { usePolledList } from '../usePolledList';
import { whenThereIsRoom } from '../whenThereIsRoom';
import { DeleteIcon, EmptyCard, GalleryTile, LimitLine } from './galleryParts';
import { AvatarCard } from './headerCards';

declare global {
  interface RouteParams {
    AiAvatorHome: undefined;
  }
}

const NAME = look.galleryName;

export default function AIAvatorHome() {
  const dispatch = useAppDispatch();
  const { rows, paging } = usePolledList(avatars, avatars.gallery, [getAiAvatorConfig(avatars)]);
  const [preview, setPreview] = useState<Preview<ViewerImage & { _id: string }> | null>(null);

  const open = useEvent(({ _id, generated_image_url }: AiAvator) =>
    press(`${NAME}_onClickPreviewAIAvator`, () =>
      setPreview({ entries: [{ ...viewerEntry(generated_image_url), _id }], index: 0 }),
    ),
  );
  const renderTile = useCallback(
    (order: AiAvator) => <GalleryTile look={look} order={order} onOpen={open} />,
    [],
  );
  const create = () => dispatch(whenThereIsRoom(avatars, () => push('CreateAIAvatorHome', {})));

  return (
    <AvatarPage title="百变头像" rightComponent={() => rows.size > 0 && <DeleteIcon look={look} />}>
      <AvatarCard />
      <PictureGrid
        rows={rows}
        renderRow={renderTile}
        paging={paging}
        empty={
          <EmptyCard note="会根据上传的图片生成1张精美的头像图">
            <AddPicture text="暂未上传图片" />
          </EmptyCard>
        }
      />
      <LimitLine look={look} />
      <ButtonRow>
        <BigButton text="生成百变头像" onPress={() => press(`${NAME}_onClickCreateAIAvator`, create)} />
      </ButtonRow>
      <PicturePreview
        screenName={NAME}
        preview={preview}
        onClose={() => setPreview(null)}
        buttonsOf={(entry) => [
          [
            saveToAlbum(entry),
            {
              text: '设置为头像',
              key: '_onClickSetAvatar',
              colors: secondButtonColors,
              run: () => dispatch(setAvatar(entry.url, entry._id)),
            },
          ],
        ]}
      />
    </AvatarPage>
  );
}
