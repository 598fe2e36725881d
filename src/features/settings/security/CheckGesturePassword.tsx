/*
 * Asks for the present gesture pattern before it may be changed or switched off. `useGestureCheck`
 * holds the state and the handlers, and the page just connects them: finished patterns go to
 * `checkPattern`, and a wrong one shows the tries left. The link below the pad is the way round a
 * forgotten pattern, through the login password.
 */
import { Image, Pressable, StyleSheet, Text } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import type { ScreenProps } from '@/core/routing/routes';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { colors, textStyles } from '@/ui/theme/theme';
import { GestureCommonModal } from './GestureCommonModal';
import { GesturePage } from './GesturePage';
import { useGestureCheck } from './useGestureCheck';

declare global {
  interface RouteParams {
    CheckGesturePassword: { type?: 'close' | 'update' } | undefined;
  }
}

export default function CheckGesturePassword({ route }: ScreenProps<'CheckGesturePassword'>) {
  // Without params, or with any type other than 'update', the page is the one for switching off.
  const isUpdate = route.params?.type === 'update';
  // Decides which dialog the link opens: a user with a login password types it, one without is
  // offered to set one first.
  const hasPwd = useAppSelector(({ userInfoReducer }) => Boolean(userInfoReducer.data?.has_pwd));
  // `isChecking` from here goes to both the pad and the dialog, so the two show the same request
  // as busy.
  const check = useGestureCheck(isUpdate);
  return (
    <GesturePage
      title={isUpdate ? '修改手势密码' : '关闭手势密码'}
      top={
        <>
          <Image source={require('@assets/img/setting/gesture.png')} style={styles.sign} />
          <Text style={textStyles.title}>{tranlationText('请输入原手势密码')}</Text>
        </>
      }
      message={check.isWarning ? `手势密码错误，你还可以输入${check.triesLeft}次` : ''}
      isWarning={check.isWarning}
      isChecking={check.isChecking}
      warningDuration={600}
      onFinish={check.checkPattern}
    >
      <Pressable accessibilityRole="button" hitSlop={12} onPress={check.askForPassword}>
        <Text style={styles.reset}>{tranlationText('验证登录密码重置')}</Text>
      </Pressable>
      <GestureCommonModal
        type={hasPwd ? 'password' : 'set_password'}
        visible={check.asksForPassword}
        isBusy={check.isChecking}
        confirmFunc={hasPwd ? check.checkLoginPassword : check.goSetPassword}
        cancelFunc={check.declinePassword}
      />
    </GesturePage>
  );
}

const styles = StyleSheet.create({
  sign: { width: scaleSizeW(160), height: scaleSizeW(160), marginBottom: scaleSizeW(16) },
  reset: { ...textStyles.body, marginTop: scaleSizeW(40), color: colors.deep },
});
