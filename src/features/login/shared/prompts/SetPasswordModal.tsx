/*
 * Fills the window with a page on which a new password is typed, and tells the owner once it is
 * set. The typing, checking and sending are left to `NewPasswordForm`; this component lends it two
 * refs, one for the input and one for the loading sign, and passes `adjustData` and `dispatch`
 * through. The form's `onSet` becomes `onPress('set_password_success')`, after which the owner has
 * to hide the page.
 */
import type { RecordOf } from 'immutable';
import { useRef } from 'react';
import { Image, Keyboard, Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import type { AdjustFields } from '@/core/store/state/adjustReducer';
import type { AppDispatch } from '@/core/store/types';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { NAV_HEIGHT, NAV_PADDING, WINDOW_HEIGHT, WINDOW_WIDTH } from '@/core/utils/sizes';
import { Loading, type LoadingHandle } from '@/ui/dialog/Loading';
import { TcModal } from '@/ui/dialog/TcModal';
import { FormScrollView } from '@/ui/page/KeyboardRoom';
import { card, colors } from '@/ui/theme/theme';
import { formRow } from '../forms/formRow';
import type { LoginInputHandle } from '../forms/LoginInput';
import { NewPasswordForm, PASSWORD_ADVICE } from '../forms/NewPasswordForm';

export interface SetPasswordModalProps {
  visible?: boolean;
  /**
   * Only shown, not sent from here. Without it the label stands alone; because of `??`, an ID of 0
   * would still appear.
   */
  uid?: string | number;
  adjustData?: RecordOf<AdjustFields>;
  dispatch: AppDispatch;
  onPress?: (result: 'set_password_success') => void;
  /** For the back button; without it only success closes the page. */
  onClose?: () => void;
}

/** Has a user whose account has no password yet choose one. */
export function SetPasswordModal(props: SetPasswordModalProps) {
  const { visible = false, uid, adjustData, dispatch, onPress, onClose } = props;
  // Reaches the input inside the form, so that this page can focus it. The optional calls cover a
  // ref that is not filled yet.
  const field = useRef<LoginInputHandle>(null);
  // The sign is drawn outside the scroll view, so it does not scroll with the form that is given
  // its handle.
  const loading = useRef<LoadingHandle>(null);

  // The focus waits for the end of the animation and is skipped when `shown` is false. The picture
  // comes before the scroll view so that it lies behind it. The `Pressable` around the content
  // puts the keyboard away on a tap beside the fields; `accessible={false}` keeps it from merging
  // them into one element for screen readers.
  return (
    <TcModal
      visible={visible}
      onClose={onClose}
      contentStyle={styles.page}
      onAnimationEnd={(shown) => shown && field.current?.getPwdInput()?.focus()}
    >
      <Image
        source={require('@assets/img/setPwdHeader.png')}
        resizeMode="stretch"
        style={[styles.header, { height: scaleSizeW(500) + NAV_PADDING }]}
      />
      <FormScrollView showsVerticalScrollIndicator={false}>
        <Pressable accessible={false} onPress={Keyboard.dismiss} style={styles.content}>
          <Image source={require('@assets/img/setPwdIcon.png')} style={styles.icon} />
          <Text style={styles.title}>
            {tranlationText('检测到您的账号安全等级不足，\n为了保护您的账户安全，请设置当前账号密码')}
          </Text>
          <View style={styles.card}>
            <Text style={styles.account}>{`${tranlationText('账号：')}${uid ?? ''}`}</Text>
            <NewPasswordForm
              {...{ field, loading, adjustData, dispatch }}
              onSet={() => onPress?.('set_password_success')}
            />
          </View>
          <Text style={[formRow.note, styles.advice]}>{tranlationText(PASSWORD_ADVICE)}</Text>
        </Pressable>
      </FormScrollView>
      <Loading ref={loading} loadingTitle={tranlationText('修改中...')} />
    </TcModal>
  );
}

/**
 * `minHeight` of a whole window makes the blank area under a short form part of the `Pressable`
 * too.
 */
const styles = StyleSheet.create({
  page: { width: WINDOW_WIDTH, height: WINDOW_HEIGHT, backgroundColor: '#fff' },
  header: { position: 'absolute', top: 0, left: 0, width: scaleSizeW(750) },
  content: { minHeight: WINDOW_HEIGHT, alignItems: 'center', paddingTop: NAV_HEIGHT },
  icon: { width: scaleSizeW(220), height: scaleSizeW(220) },
  title: {
    marginVertical: scaleSizeW(24),
    fontSize: setSpText(28),
    lineHeight: setSpText(44),
    textAlign: 'center',
    color: '#fff',
  },
  card: { ...card, width: scaleSizeW(710), paddingVertical: scaleSizeW(36) },
  account: {
    marginHorizontal: scaleSizeW(30),
    fontSize: setSpText(30),
    fontWeight: '600',
    color: colors.strong,
  },
  advice: { marginVertical: scaleSizeW(32) },
});
