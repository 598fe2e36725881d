/*
 * Lets the user choose between a cover of their own and the system's, and replace or delete their
 * own. The cells, the two sheets and the upload all write to one `choice` through `change`. An
 * upload only stores the picture and puts its ids into `choice`; the choice itself is not sent
 * while the screen is open. On unmount `requestFor` compares the choice with what the screen
 * opened with, and the request it returns, if any, is dispatched.
 */
import { useRef, useState } from 'react';
import { callApi } from '@/core/api/callApi';
import { PERMISSION_DELAY, type PictureOrigin, pickPicture } from '@/core/host/pictures';
import { toast } from '@/core/host/toast';
import { uploadPicture } from '@/core/host/uploads';
import { tranlationText } from '@/core/language/tranlation';
import type { ScreenProps } from '@/core/routing/routes';
import { useAppStore } from '@/core/store/connect';
import { watchSignIn } from '@/core/store/signIn';
import { isTrue } from '@/core/utils/values';
import { Loading, type LoadingHandle } from '@/ui/dialog/Loading';
import { OptionModalView } from '@/ui/dialog/OptionModalView';
import { useAfterClose } from '@/ui/dialog/useAfterClose';
import { useEvent } from '@/ui/hooks/useEvent';
import { useMount } from '@/ui/hooks/useMount';
import { Page } from '@/ui/page/Page';
import { CoverImageCell } from './CoverImageCell';
import { type CoverChoice, deletedCover, requestFor } from './coverChoice';

declare global {
  interface RouteParams {
    UpdateCoverImage: {
      /** 2 for the cover of the song album */
      feedType: number | null;
      use_sys: boolean;
      /** the addresses of the system's cover and of the user's own */
      defaultBgImgs: string;
      userBgImgs: string;
    };
  }
}

/** 750 by 334, at the largest width that is uploaded. */
const CROP = { width: 1080, height: 481 };

/** Chooses the cover of the user's post page. The choice is saved when the screen closes. */
export default function UpdateCoverImage({ route: { params } }: ScreenProps<'UpdateCoverImage'>) {
  const { dispatch, getState } = useAppStore();
  // The starting point for the comparison in `requestFor`: going to the other cover and back,
  // without an upload or a deletion, leaves nothing to send.
  const usedSystem = isTrue(params?.use_sys);
  const [choice, setChoice] = useState<CoverChoice>({
    usesSystem: usedSystem,
    shown: params?.userBgImgs ?? '',
  });
  // One value serves both sheets, so they can't be open at the same time.
  const [sheet, setSheet] = useState<'pick' | 'delete' | null>(null);
  const afterClose = useAfterClose();
  const progress = useRef<LoadingHandle>(null);
  // Merges into the latest state, so an upload that ends late doesn't bring back fields as they
  // were when it began.
  const change = (fields: Partial<CoverChoice>) => setChoice((before) => ({ ...before, ...fields }));

  // The cleanup below is set up on mount, so `save` has to see the choice of the last render, not
  // of the first.
  const save = useEvent(() => {
    // Only 2 goes out as `feed_type`. `Number` lets the text "2" through as well, and a missing
    // value becomes NaN and is sent as null.
    const request = requestFor(choice, usedSystem, Number(params?.feedType) === 2 ? 2 : null);
    if (request) dispatch(callApi(request));
  });
  useMount(() => {
    // Taken on mount, so that a screen which closes after a change of account doesn't save the
    // choice of one user for another.
    const isSameUser = watchSignIn(getState);
    return () => {
      if (isSameUser()) save();
    };
  });

  // Shows the picked file at once and uploads it afterwards. Success keeps that file on show,
  // stores the ids for `save` and selects the custom cover; a failure empties the cell and shows a
  // toast. When no picture comes back, the choice stays as it was.
  const pickAndUpload = async (origin: PictureOrigin) => {
    const picture = await pickPicture(origin, CROP, { quiet: true, delay: PERMISSION_DELAY });
    if (!picture) return;
    change({ shown: picture.path });
    progress.current?.show();
    const upload = await uploadPicture(picture.path);
    progress.current?.hide();
    change(upload ? { upload, usesSystem: false } : { shown: '' });
    if (!upload) toast('上传失败');
  };
  // The action is put aside first and the sheet closed second, so that it is already in place when
  // `onAnimationEnd` reports the end of the closing.
  const closeThen = (action: () => void) => {
    afterClose.hold(action);
    setSheet(null);
  };
  const frame = { onClose: () => setSheet(null), onAnimationEnd: afterClose.onAnimationEnd };

  return (
    <Page title="更换封面图片">
      <CoverImageCell
        imageUri={choice.shown}
        selected={!choice.usesSystem}
        onPress={() => change({ usesSystem: false })}
        onLongPress={() => setSheet('delete')}
        onPressAdd={() => setSheet('pick')}
      />
      <CoverImageCell
        title="系统封面"
        imageUri={params?.defaultBgImgs}
        selected={choice.usesSystem}
        onPress={() => change({ usesSystem: true })}
      />
      <OptionModalView
        {...frame}
        visible={sheet === 'pick'}
        title={tranlationText('请选择图片')}
        optionArray={[tranlationText('拍照'), tranlationText('从相册选择')]}
        selectItemFunc={(row) => closeThen(() => pickAndUpload(row === 1 ? 'camera' : 'photo_album'))}
      />
      <OptionModalView
        {...frame}
        visible={sheet === 'delete'}
        optionArray={[tranlationText('删除')]}
        selectItemFunc={() => closeThen(() => change({ upload: deletedCover, shown: '', usesSystem: true }))}
      />
      <Loading ref={progress} loadingTitle={tranlationText('图片上传中...')} />
    </Page>
  );
}
