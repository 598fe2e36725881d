import { useRef } from 'react';
import { StyleSheet, Text } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import type { ScreenProps } from '@/core/routing/routes';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store/connect';
import { updateSetPasswordVisible } from '@/core/store/state/appActions';
import { scaleSizeW } from '@/core/utils/screen';
import { isTrue } from '@/core/utils/values';
import { FormPage } from '@/features/login/shared/forms/FormPage';
import { formRow } from '@/features/login/shared/forms/formRow';
import type { LoginInputHandle } from '@/features/login/shared/forms/LoginInput';
import { NewPasswordForm, PASSWORD_ADVICE } from '@/features/login/shared/forms/NewPasswordForm';
import { refreshUser } from '@/socialData/state/refreshUser';
import { isSignedIn } from '@/socialData/state/selectors';
import { Loading, type LoadingHandle } from '@/ui/dialog/Loading';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { useMount } from '@/ui/hooks/useMount';

declare global {
  interface RouteParams {
    ResetPassword: { hasPwd: boolean; enterFrom?: 'password_dialog' };
  }
}

/** Sets or replaces the login password of the signed-in account. */
export default function ResetPassword({ route }: ScreenProps<'ResetPassword'>) {
  const hasPwd = isTrue(route.params?.hasPwd);
  const isFromDialog = route.params?.enterFrom === 'password_dialog';
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const closeSelf = useCloseSelf();
  const adjustData = useAppSelector(({ adjust }) => adjust.adjustData);
  const loading = useRef<LoadingHandle>(null);
  const field = useRef<LoginInputHandle>(null);
  const wasSet = useRef(false);

  useMount(() => field.current?.getPwdInput()?.focus());
  useMount(() => () => {
    if (isFromDialog && !wasSet.current && isSignedIn(store.getState()))
      dispatch(updateSetPasswordVisible(true));
  });

  const onSet = () => {
    wasSet.current = true;
    dispatch(refreshUser());
    // Left before the answer, the page has called the dialog back, which shows the old password.
    if (isFromDialog) dispatch(updateSetPasswordVisible(false));
    closeSelf();
  };

  return (
    <FormPage
      title={tranlationText(hasPwd ? '修改密码' : '设置密码')}
      overlays={<Loading ref={loading} loadingTitle={tranlationText('修改中...')} />}
    >
      <NewPasswordForm {...{ field, loading, adjustData, dispatch, onSet }} />
      <Text style={[formRow.note, styles.advice]}>{tranlationText(PASSWORD_ADVICE)}</Text>
    </FormPage>
  );
}

const styles = StyleSheet.create({ advice: { marginVertical: scaleSizeW(32), alignSelf: 'center' } });
