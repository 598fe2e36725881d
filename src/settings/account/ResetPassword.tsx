import { useRef } from 'react';
import { StyleSheet, Text } from 'react-native';
import { updateSetPasswordVisible } from '@/actions/appState';
import type { ScreenProps } from '@/actions/routes';
import { Loading, type LoadingHandle } from '@/components/Loading';
import { useCloseSelf } from '@/hooks/useCloseSelf';
import { useMount } from '@/hooks/useMount';
import { FormPage } from '@/login/shared/forms/FormPage';
import { formRow } from '@/login/shared/forms/formRow';
import type { LoginInputHandle } from '@/login/shared/forms/LoginInput';
import { NewPasswordForm, PASSWORD_ADVICE } from '@/login/shared/forms/NewPasswordForm';
import { isSignedIn } from '@/socialdata/state/selectors';
import { useAppDispatch, useAppSelector, useAppStore } from '@/store/connect';
import { scaleSizeW } from '@/utils/screen';
import { tranlationText } from '@/utils/tranlation';
import { isTrue } from '@/utils/values';
import { refreshUser } from '../state/refreshUser';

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
