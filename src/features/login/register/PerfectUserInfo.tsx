import { useNavigation, useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { apiPaths } from '@/constants/apiPaths';
import { callApi } from '@/core/api/callApi';
import { tranlationText } from '@/core/language/tranlation';
import { resetTab } from '@/core/routing/navigation';
import type { ScreenNavigation, ScreenProps } from '@/core/routing/routes';
import { watchForm } from '@/core/routing/watchScreen';
import { useAppDispatch, useAppStore } from '@/core/store/connect';
import { pressGuard } from '@/core/utils/press';
import type { SignedInUser } from '@/socialData/serverUser';
import { getUserInfo } from '@/socialData/state/userActions';
import { Loading, type LoadingHandle } from '@/ui/dialog/Loading';
import { useBackKey } from '@/ui/hooks/useBackKey';
import { useIsOpen } from '@/ui/hooks/useIsOpen';
import { useMount } from '@/ui/hooks/useMount';
import { leaveLogin } from '../flow/signedIn';
import type { LoginInputHandle } from '../shared/forms/LoginInput';
import { tellFirstProblem } from '../shared/forms/tellFirstProblem';
import { OFFLINE } from './checkCode';
import { ProfileForm } from './ProfileForm';
import { uploadAvatar } from './uploadAvatar';
import { useProfile } from './useProfile';

declare global {
  interface RouteParams {
    PerfectUserInfo: { data?: Partial<SignedInUser> } | undefined;
  }
}

/** Lets a user whom a login has just created tell their name and show their picture. They may skip it. */
export default function PerfectUserInfo() {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const { params } = useRoute<ScreenProps<'PerfectUserInfo'>['route']>();
  const user = params?.data ?? {};
  const profile = useProfile(user);
  const nameField = useRef<LoginInputHandle>(null);
  const loading = useRef<LoadingHandle>(null);
  const skip = useSkip();
  const isOpen = useIsOpen();

  const onConfirm = async () => {
    nameField.current?.getPwdInput()?.blur();
    const { name, gender, picked } = profile;
    const isOffline = !store.getState().net.isNetConnected;
    const hasProblem = tellFirstProblem([
      [!name.trim(), '请输入昵称'],
      [isOffline, OFFLINE],
    ]);
    if (hasProblem) return;
    const isInFront = watchForm(store.getState);
    loading.current?.show();
    const uploaded = picked ? await uploadAvatar(picked) : undefined;
    if (!isOpen()) return;
    dispatch(
      callApi({
        api: apiPaths.API_CHANGE_PROFILE,
        body: {
          gender,
          name,
          ...(uploaded && { objectId: uploaded.file_id, avatar: uploaded.file_url }),
        },
        success: () => {
          dispatch(getUserInfo(user.id));
          if (isInFront()) dispatch(leaveLogin());
        },
        done: () => loading.current?.hide(),
      }),
    );
  };

  return (
    <ProfileForm
      title={tranlationText('完善个人资料')}
      profile={profile}
      nameField={nameField}
      onBack={() => pressGuard.onPress(skip)}
      onConfirm={onConfirm}
      overlay={<Loading ref={loading} loadingTitle={tranlationText('保存...')} />}
    />
  );
}

/** Every way back leads on to the tabs: the login below is done. */
function useSkip(): () => void {
  const navigation = useNavigation<ScreenNavigation>();
  const skip = () => navigation.dispatch(resetTab());
  useMount(() => {
    navigation.setOptions({ gestureEnabled: false });
  });
  useBackKey(() => {
    skip();
    return true;
  });
  return skip;
}
