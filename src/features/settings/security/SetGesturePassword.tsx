import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ApiResponse } from '@/core/api/callApi';
import { tellFailure } from '@/core/api/tellFailure';
import { showToast } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import type { ScreenProps } from '@/core/routing/routes';
import { useAppDispatch } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { updateGesturePasswordStatus } from '../state/securityActions';
import {
  gesturePasswordUpdate,
  getGestureWhiteList,
  type Proof,
  setGesturePassword,
} from '../state/securityRequests';
import { GesturePage } from './GesturePage';

declare global {
  interface RouteParams {
    /** `from` tells what `oldPassword` is: the accepted pattern or login password. */
    SetGesturePassword: { type?: 'set' | 'update'; from?: Proof['type']; oldPassword?: string } | undefined;
  }
}

const FEWEST_POINTS = 4;

/** Has a new pattern drawn twice, and gives it to the server. */
export default function SetGesturePassword({ route }: ScreenProps<'SetGesturePassword'>) {
  const { type, from, oldPassword } = route.params ?? {};
  const dispatch = useAppDispatch();
  const closeSelf = useCloseSelf();
  const [first, setFirst] = useState('');
  const [warning, setWarning] = useState('');
  const [isSent, setSent] = useState(false);

  const tell = ({ message }: ApiResponse, otherwise: string) =>
    showToast(message || tranlationText(otherwise));
  const update = (pattern: string, password: string) =>
    gesturePasswordUpdate({ type: from === 'login' ? 'login' : 'gesture', password }, pattern, {
      success: (response) => tell(response, '手势更新成功'),
      fail: (failure) => tellFailure(failure, '手势更新失败'),
      done: closeSelf,
    });
  const set = (pattern: string) =>
    setGesturePassword(pattern, {
      success: (response) => {
        dispatch(updateGesturePasswordStatus({ visible: true }));
        dispatch(getGestureWhiteList());
        tell(response, '手势设置成功');
      },
      fail: (failure) => {
        tellFailure(failure, '手势设置失败');
        dispatch(updateGesturePasswordStatus({ visible: false }));
      },
      done: closeSelf,
    });

  const onFinish = (pattern: string) => {
    if (isSent) return;
    if (pattern.length < FEWEST_POINTS) return setWarning('至少输入4个点，请重新输入');
    if (first && pattern !== first) return setWarning('两次绘制图案不一致');
    setWarning('');
    if (!first) return setFirst(pattern);
    setSent(true);
    if (type === 'update' && oldPassword) dispatch(update(pattern, oldPassword));
    else dispatch(set(pattern));
  };

  const step = isSent ? '验证成功' : first ? '再次绘制图案' : '绘制解锁图案';
  return (
    <GesturePage
      title="设置手势密码"
      top={<Preview pattern={first} />}
      message={warning || step}
      isWarning={warning !== ''}
      isChecking={isSent}
      warningDuration={500}
      onFinish={onFinish}
    />
  );
}

/** Which points the pattern uses, not their order. */
function Preview({ pattern }: { pattern: string }) {
  return (
    <View style={styles.preview}>
      {['012', '345', '678'].map((line) => (
        <View key={line} style={styles.line}>
          {[...line].map((point) => (
            <View key={point} style={[styles.point, pattern.includes(point) && styles.used]} />
          ))}
        </View>
      ))}
    </View>
  );
}

const POINT = scaleSizeW(24);

const styles = StyleSheet.create({
  preview: { gap: scaleSizeW(14), marginBottom: scaleSizeW(16) },
  line: { flexDirection: 'row', gap: scaleSizeW(14) },
  point: { width: POINT, height: POINT, borderRadius: POINT, borderWidth: 1, borderColor: '#CDD2E6' },
  used: { borderColor: '#8464FF', backgroundColor: '#8464FF' },
});
