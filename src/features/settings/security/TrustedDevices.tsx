import { useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import { isIOS } from '@/core/platform/system';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { deviceIdentity } from '@/core/store/state/deviceIdentity';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { ONE_PIXEL_HEIGHT } from '@/core/utils/sizes';
import { SwipeRow } from '@/ui/list/SwipeRow';
import { useSwipeGroup } from '@/ui/list/useSwipeGroup';
import { colors, textStyles } from '@/ui/theme/theme';
import { Card } from '../parts/SettingsPage';
import { gestureWhiteListAdd, gestureWhiteListRemove } from '../state/securityRequests';
import { DeviceRow } from './DeviceRow';
import { GestureCommonModal } from './GestureCommonModal';

const MOST_DEVICES = 5;

/** The devices on which a login asks for no gesture password. */
export function TrustedDevices({ isGestureOn }: { isGestureOn: boolean }) {
  const dispatch = useAppDispatch();
  const devices = useAppSelector(({ security }) => security.trustedList);
  const isTrusted = useAppSelector((state) => state.security.didList.includes(deviceIdentity(state).did));
  const [question, setQuestion] = useState<'add' | 'remove'>();
  const chosen = useRef('');
  const swipeGroup = useSwipeGroup();

  const close = () => setQuestion(undefined);
  const addTrusted = () =>
    devices.size >= MOST_DEVICES ? toast('信任设备数量已达到上限') : setQuestion('add');
  const onConfirmAddTrusted = () => {
    close();
    if (!isTrusted) dispatch(gestureWhiteListAdd());
  };
  const onRemoveTrustedDevice = () => {
    close();
    dispatch(gestureWhiteListRemove(chosen.current));
  };

  return (
    <Card>
      <View style={styles.head}>
        <Text style={styles.title}>{tranlationText(`信任设备（${devices.size}/${MOST_DEVICES}）`)}</Text>
        {isGestureOn && !isTrusted ? (
          <Pressable accessibilityRole="button" hitSlop={12} onPress={addTrusted}>
            <Text style={styles.link}>{tranlationText('添加当前设备为信任设备')}</Text>
          </Pressable>
        ) : null}
      </View>
      {devices.map(({ did, did_name, add_time }, position) => {
        const key = `device-${did}-${position}`;
        const row = <DeviceRow key={key} name={did_name} time={add_time} />;
        const askToRemove = () => {
          chosen.current = did;
          setQuestion('remove');
        };
        return isIOS() ? (
          <SwipeRow key={key} group={swipeGroup} actionText={tranlationText('移除')} onAction={askToRemove}>
            {row}
          </SwipeRow>
        ) : (
          <Pressable key={key} onLongPress={askToRemove}>
            {row}
          </Pressable>
        );
      })}
      <GestureCommonModal
        type="add_trusted"
        visible={question === 'add'}
        cancelFunc={close}
        confirmFunc={onConfirmAddTrusted}
      />
      <GestureCommonModal
        type="remove_trusted"
        visible={question === 'remove'}
        cancelFunc={close}
        confirmFunc={onRemoveTrustedDevice}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  head: {
    height: scaleSizeW(90),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: scaleSizeW(30),
    borderBottomWidth: ONE_PIXEL_HEIGHT,
    borderBottomColor: colors.line,
  },
  title: { fontSize: setSpText(30), color: colors.strong },
  link: { ...textStyles.note, color: colors.deep, textDecorationLine: 'underline' },
});
