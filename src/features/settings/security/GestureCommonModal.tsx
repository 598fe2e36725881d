/*
 * Asks a yes-or-no question or for the login password, depending on `type`, in a window that rises
 * above the keyboard. The outer component handles showing and focus, the inner one what is typed
 * and the two buttons. Neither hides the window: the owner gets `confirmFunc` or `cancelFunc` and
 * changes `visible` itself.
 */
import { type Ref, useRef } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import type { TextFieldHandle } from '@/ui/controls/TextField';
import { NormalModalCard } from '@/ui/dialog/CommonNormalModal';
import { TcModal } from '@/ui/dialog/TcModal';
import { dimmingMask } from '@/ui/theme/theme';
import { Field } from '../parts/Field';

/**
 * The keys are also the allowed values of `type`, so a new question needs an entry here and no
 * change to the props.
 */
const questions = {
  password: '请输入登录密码',
  add_trusted: '是否把此设备添加到信任设备',
  set_password: '您还未设置登陆密码，是否进行设置？',
  remove_trusted: '你确定要移除该信任设备吗？',
};

interface GestureCommonModalProps {
  type?: keyof typeof questions;
  visible?: boolean;
  isBusy?: boolean;
  cancelFunc?: () => void;
  /** Gets the typed password; "" for the kinds without a field. */
  confirmFunc?: (text: string) => void;
}

/** The question of the security pages. Only its owner closes it. */
export function GestureCommonModal({ visible = false, isBusy, ...question }: GestureCommonModalProps) {
  // Focus waits for the end of the opening animation. For the kinds without a field the ref stays
  // null and the call is skipped.
  const field = useRef<TextFieldHandle>(null);
  return (
    <TcModal
      avoidsKeyboard
      visible={visible}
      isBusy={isBusy}
      animateAppear={visible}
      maskStyle={dimmingMask}
      onClose={Keyboard.dismiss}
      onAnimationEnd={(shown) => shown && field.current?.focus()}
    >
      <Question {...question} field={field} />
    </TcModal>
  );
}

/** Made anew at each opening, which forgets what was typed. */
function Question(props: GestureCommonModalProps & { field: Ref<TextFieldHandle> }) {
  const { type = 'add_trusted', cancelFunc, confirmFunc, field } = props;
  // A ref, since the text is read just on confirming and need not cause a render at each key.
  const typed = useRef('');
  const confirm = () => {
    Keyboard.dismiss();
    // An empty password never reaches the owner: the question appears again as a toast and the
    // window stays. The other kinds go on with "".
    if (type === 'password' && !typed.current) toast(questions.password);
    else confirmFunc?.(typed.current);
  };
  // The keyboard goes first, as the owner may take the window away in `cancelFunc`.
  const cancel = () => {
    Keyboard.dismiss();
    cancelFunc?.();
  };
  // The pressable ground comes first and so lies behind the field: a tap beside the field closes
  // the keyboard. It is hidden from screen readers, having nothing to say.
  return (
    <NormalModalCard message={questions[type]} cancelFunc={cancel} confirmFunc={confirm}>
      <Pressable accessible={false} onPress={Keyboard.dismiss} style={styles.ground} />
      {type === 'password' ? (
        <View style={styles.field}>
          <Field
            ref={field}
            secureTextEntry
            accessibilityLabel={tranlationText('登录密码')}
            returnKeyType="done"
            onSubmitEditing={confirm}
            onChangeText={(text) => {
              typed.current = text;
            }}
          />
        </View>
      ) : null}
    </NormalModalCard>
  );
}

const styles = StyleSheet.create({
  ground: StyleSheet.absoluteFill,
  field: { alignSelf: 'stretch', marginBottom: scaleSizeW(38) },
});
