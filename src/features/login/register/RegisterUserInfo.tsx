import { useRef } from 'react';
import { Keyboard } from 'react-native';
import { apiPaths } from '@/constants/apiPaths';
import { Constant } from '@/constants/constant';
import { callApi } from '@/core/api/callApi';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch, useAppStore } from '@/core/store/connect';
import type { AdjustFields } from '@/core/store/state/adjustReducer';
import type { SignedInUser } from '@/socialData/serverUser';
import { Loading, type LoadingHandle } from '@/ui/dialog/Loading';
import { beginAttempt } from '../flow/signInAttempt';
import { tellFirstProblem } from '../shared/forms/tellFirstProblem';
import type { PendingRegistration } from '../state/registerReducer';
import { completeRegistration } from './completeRegistration';
import { ProfileForm } from './ProfileForm';
import { uploadAvatar } from './uploadAvatar';
import { useProfile } from './useProfile';

declare global {
  interface Endpoints {
    [apiPaths.API_PHONE_REGISTER]: { body: Registration; data: SignedInUser | null };
  }
  interface RouteParams {
    RegisterUserInfo: undefined;
  }
}

interface Registration extends AdjustFields, Partial<PendingRegistration> {
  name: string;
  gender: number;
  avatar: string;
  /** Of an uploaded avatar: what the image host calls it, and which host that is. */
  objectId?: string;
  host?: string;
}

/** The second step of a registration: it registers the user with the phone and password of the first. */
export default function RegisterUserInfo() {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const profile = useProfile();
  const loading = useRef<LoadingHandle>(null);

  const onConfirm = async () => {
    Keyboard.dismiss();
    const { name, gender, picked } = profile;
    if (tellFirstProblem([[!name.trim(), '请输入昵称']])) return;
    const attempt = beginAttempt(store.getState);
    loading.current?.show();
    const uploaded = picked ? await uploadAvatar(picked) : undefined;
    if (!attempt.isAwaited()) {
      loading.current?.hide();
      return;
    }

    const { adjust, registerReducer, configReducer } = store.getState();
    const pending = registerReducer.data;
    const figure = gender === 1 ? Constant.DEFAULT_MALE_WOLF : Constant.DEFAULT_FEMALE_WOLF;
    dispatch(
      callApi({
        api: apiPaths.API_PHONE_REGISTER,
        body: {
          ...adjust.adjustData.toObject(),
          phone: pending?.phone,
          name,
          code: pending?.code,
          gender,
          password: pending?.password,
          avatar: uploaded?.file_url ?? figure,
          ...(uploaded && { objectId: uploaded.file_id, host: configReducer.leanCloud_node }),
        },
        success: attempt.answer((user) => {
          if (pending) dispatch(completeRegistration(user, pending));
        }),
        done: () => loading.current?.hide(),
      }),
    );
  };

  return (
    <ProfileForm
      title={tranlationText('个人资料')}
      profile={profile}
      onGender={Keyboard.dismiss}
      onConfirm={onConfirm}
      overlay={<Loading ref={loading} loadingTitle={tranlationText('正在注册...')} />}
    />
  );
}
