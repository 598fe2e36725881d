import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { apiPaths } from '@/constants/apiPaths';
import { callApi } from '@/core/api/callApi';
import { pickPicture } from '@/core/host/pictures';
import { toast } from '@/core/host/toast';
import { uploadPicture } from '@/core/host/uploads';
import { tranlationText } from '@/core/language/tranlation';
import { useAppStore } from '@/core/store/connect';
import { watchSignIn } from '@/core/store/signIn';
import type { ProfileUser } from '@/socialData/serverUser';
import { getUserInfo } from '@/socialData/state/userActions';
import { OptionModalView } from '@/ui/dialog/OptionModalView';
import { useAfterClose } from '@/ui/dialog/useAfterClose';
import type { PictureSource } from '@/ui/pictures/CachedImage';
import { pictureAt } from '../parts/pictures';

declare global {
  interface Endpoints {
    [apiPaths.API_USER_PROFILE_CHANGE_BG_IMG]: { body: { url: string; image_id: string } };
  }
}

const COVER_SIZE = { width: 750, height: 500 };

/** A user without a cover of their own shows the avatar there. */
export const coverOf = (user: ProfileUser | null, pickPath: string): PictureSource =>
  pictureAt(user && (pickPath || user.extra_data?.profiles?.bg_img?.url || user.image)) ??
  require('@assets/img/profile/default_cover.jpg');

export interface CoverSheetHandle {
  setPhotoModalVisible(visible: boolean): void;
}

interface CoverSheetProps {
  ref: Ref<CoverSheetHandle>;
  userId: string;
  /** The file that the page is to show as its cover; "" for the one of the user's record. */
  onPickCall: (path: string) => void;
}

/** Replaces the signed-in user's cover. The picked picture shows at once, and goes again if it can't be saved. */
export function CoverSheet({ ref, userId, onPickCall }: CoverSheetProps) {
  const { dispatch, getState } = useAppStore();
  const [visible, setPhotoModalVisible] = useState(false);
  const afterSheet = useAfterClose();
  const paths = useRef({ shown: '', saved: '' }).current;
  useImperativeHandle(ref, () => ({ setPhotoModalVisible }), []);

  const show = (path: string) => {
    paths.shown = path;
    onPickCall(path);
  };

  const save = async (path: string) => {
    const isSameSignIn = watchSignIn(getState);
    const takeBack = () => paths.shown === path && show(paths.saved);
    show(path);
    const file = await uploadPicture(path);
    // A picture that was picked meanwhile wins, whichever upload ends first.
    if (paths.shown !== path || !isSameSignIn()) return;
    if (!file) {
      toast('设置封面失败');
      takeBack();
      return;
    }
    dispatch(
      callApi({
        api: apiPaths.API_USER_PROFILE_CHANGE_BG_IMG,
        body: { url: file.file_url, image_id: file.file_id },
        success() {
          paths.saved = path;
          dispatch(getUserInfo(userId));
        },
        failHandleSecond: takeBack,
      }),
    );
  };

  const pick = async (index: number) => {
    const origin = index === 0 ? 'camera' : 'photo_album';
    const picture = await pickPicture(origin, COVER_SIZE, { quiet: origin === 'camera' });
    if (picture) await save(picture.path);
  };

  return (
    <OptionModalView
      visible={visible}
      optionArray={[tranlationText('拍照'), tranlationText('从相册选择')]}
      selectItemFunc={(index) => {
        afterSheet.hold(() => pick(index));
        setPhotoModalVisible(false);
      }}
      onClose={() => setPhotoModalVisible(false)}
      onAnimationEnd={afterSheet.onAnimationEnd}
    />
  );
}
