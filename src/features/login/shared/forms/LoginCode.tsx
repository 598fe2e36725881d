import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { pressGuard } from '@/core/utils/press';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { colors } from '@/ui/theme/theme';
import { formRow } from './formRow';
import { LoginInput, type LoginInputProps } from './LoginInput';

export interface LoginCodeHandle {
  /** Begins to count down: a code was asked for. Answers false when it does so already. */
  startVerifyCode(): boolean;
  /** The code was not sent: another one may be asked for at once. */
  resetVerifyCodeText(): void;
}

export interface LoginCodeProps
  extends Pick<LoginInputProps, 'inputProps' | 'regText' | 'onChangeText' | 'styleContainer'> {
  ref?: Ref<LoginCodeHandle>;
  /** Asked to send a code. */
  onPress?: () => void;
}

const SECONDS = 60;

/** The field for the code of a text message or an e-mail, with the button that has one sent. */
export function LoginCode({ ref, onPress, ...field }: LoginCodeProps) {
  /** Seconds since a code was asked for; 0 also means that none is awaited. */
  const [elapsed, setElapsed] = useState(0);
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);

  const stop = () => {
    clearInterval(timer.current);
    timer.current = undefined;
    setElapsed(0);
  };
  useEffect(() => () => clearInterval(timer.current), []);
  useImperativeHandle(ref, () => ({
    startVerifyCode() {
      if (timer.current) return false;
      let seconds = 0;
      let last = Date.now();
      timer.current = setInterval(() => {
        // It rests while the user looks for the code in another app.
        seconds += Math.max(Math.round((Date.now() - last) / 1000), 1);
        last = Date.now();
        if (seconds > SECONDS) stop();
        else setElapsed(seconds);
      }, 1000);
      return true;
    },
    resetVerifyCodeText: stop,
  }));

  return (
    <LoginInput {...field}>
      <View style={styles.separator} />
      <Pressable
        accessibilityRole="button"
        disabled={elapsed > 0}
        hitSlop={10}
        onPress={() => pressGuard.onPress(() => onPress?.())}
        style={({ pressed }) => [styles.button, pressed && formRow.pressed]}
      >
        <Text style={[styles.label, elapsed > 0 && styles.waiting]}>
          {elapsed > 0 ? `${SECONDS - elapsed}s` : tranlationText('获取验证码')}
        </Text>
      </Pressable>
    </LoginInput>
  );
}

const styles = StyleSheet.create({
  separator: { width: scaleSizeW(2), height: scaleSizeW(30), backgroundColor: '#D9D8E6' },
  button: { minWidth: scaleSizeW(170), marginLeft: scaleSizeW(20), alignItems: 'center' },
  label: { fontSize: setSpText(28), color: colors.deep },
  waiting: { color: colors.secondary },
});
