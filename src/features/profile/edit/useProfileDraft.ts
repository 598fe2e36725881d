import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { callApi } from '@/core/api/callApi';
import { toast } from '@/core/host/toast';
import { uploadPicture } from '@/core/host/uploads';
import { useAppStore } from '@/core/store/connect';
import { watchSignIn } from '@/core/store/signIn';
import { textOf } from '@/core/utils/values';
import type { SignedInUser } from '@/socialData/serverUser';
import { getUserInfo } from '@/socialData/state/userActions';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { avatorHistoryRequest } from '../state/profileRequests';

export interface AvatarChoice {
  avatar: string;
  /** What the image host calls a picture that was the avatar before. */
  avatarID?: string;
  /** The picture is a file of this device. */
  needUploadHeadImage?: boolean;
}

export interface ProfileDraft {
  name: string;
  gender: number;
  signature: string;
  /** Until one is chosen here it is the user's own, which another screen may change meanwhile. */
  picture?: AvatarChoice;
}

export interface DraftProps {
  /** As the editor opened. */
  initial: ProfileDraft;
  onChange: (change: Partial<ProfileDraft>) => void;
}

const draftOf = (user: SignedInUser): ProfileDraft => ({
  name: textOf(user.name),
  gender: user.sex,
  signature: textOf(user.signature),
});

/** What "保存" sends. Each row keeps what it shows, so that typing draws that row only. */
export function useProfileDraft(user: SignedInUser) {
  const { dispatch, getState } = useAppStore();
  const close = useCloseSelf();
  const [initial] = useState(() => draftOf(user));
  const draft = useRef(initial);
  const isSaving = useRef(false);

  const showSaving = (saving: boolean) => {
    isSaving.current = saving;
    dispatch({ type: saving ? actionType.SHOW_LOADING : actionType.HIDE_LOADING });
  };

  const requestChangeProfileApi = (
    { name, gender, signature }: ProfileDraft,
    avatar: string,
    objectId?: string,
  ) =>
    dispatch(
      callApi({
        api: apiPaths.API_CHANGE_PROFILE,
        body: {
          gender,
          avatar,
          name,
          signature,
          host: getState().configReducer.leanCloud_node,
          ...(objectId && { objectId }),
        },
        success({ message }) {
          dispatch(callApi(avatorHistoryRequest(user.id)));
          dispatch(getUserInfo(user.id));
          if (message) toast(message);
          close();
        },
        done: () => showSaving(false),
      }),
    );

  const save = async () => {
    const saved = draft.current;
    const { name, gender, signature, picture = { avatar: user.image } } = saved;
    Keyboard.dismiss();
    if (isSaving.current) return;
    if (!name.trim()) return toast('请输入昵称');
    const isNewAvatar = picture.avatar !== user.image;
    const stored = draftOf(user);
    if (!isNewAvatar && name === stored.name && gender === stored.gender && signature === stored.signature) {
      return close();
    }

    showSaving(true);
    if (!picture.needUploadHeadImage) {
      requestChangeProfileApi(saved, picture.avatar, isNewAvatar ? picture.avatarID : undefined);
      return;
    }
    const isSameSignIn = watchSignIn(getState);
    const file = await uploadPicture(picture.avatar);
    if (file && isSameSignIn()) {
      requestChangeProfileApi(saved, file.file_url, file.file_id);
      return;
    }
    showSaving(false);
    toast('头像设置失败，请稍后重试');
  };

  const onChange = (change: Partial<ProfileDraft>) => {
    draft.current = { ...draft.current, ...change };
  };

  return { initial, onChange, save };
}
