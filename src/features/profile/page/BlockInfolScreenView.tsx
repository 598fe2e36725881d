import { type RefObject, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { isIOS } from '@/core/platform/system';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import type { ProfileUser } from '@/socialData/serverUser';
import { useMount } from '@/ui/hooks/useMount';
import { NewBlurView } from '@/ui/pictures/NewBlurView';
import { blurSourceOf } from './blurSource';

interface BlockInfolScreenViewProps {
  blockInfo: ProfileUser['block_info'];
  /** The page's content, once it is worth blurring. */
  viewRef: RefObject<View | null> | null;
}

/** Covers the profile of a banned account. */
export function BlockInfolScreenView({ blockInfo, viewRef }: BlockInfolScreenViewProps) {
  const [nativeID] = useState(() => String(Date.now()));
  // Live blurs are costly, and profiles can be stacked without end.
  const mayBlur = useAppSelector(({ app }) => !!blockInfo?.blocked && app.currentBlurCount < 2);
  useMount(
    () => () => sendMessage({ action: 'ACTION_RELEASE_RN_VIEW:', params: { nativeID }, type: 'RN_Native' }),
  );

  if (!blockInfo?.blocked) return null;
  return (
    <View nativeID={nativeID} onStartShouldSetResponder={() => true} style={styles.layer}>
      {viewRef && mayBlur ? (
        <NewBlurView
          viewRef={blurSourceOf(viewRef.current)}
          blurType="dark"
          blurAmount={10}
          blurRadius={isIOS() ? 10 : 1}
          opacity={0.7}
          style={StyleSheet.absoluteFill}
        />
      ) : null}
      <View style={styles.panel}>
        <Image source={require('@assets/img/profile/banned.png')} style={styles.icon} />
        <Text style={styles.message}>
          {blockInfo.message || tranlationText('此人因嚴重違反社區規則，賬號已經被封禁。')}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // No elevation: on Android it would lift the layer over the back button, which is drawn after it.
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center' },
  panel: {
    width: scaleSizeW(544),
    marginTop: scaleSizeW(420),
    padding: scaleSizeW(48),
    borderRadius: scaleSizeW(18),
    alignItems: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  icon: { width: scaleSizeW(100), height: scaleSizeW(86) },
  message: {
    marginTop: scaleSizeW(28),
    fontSize: setSpText(28),
    lineHeight: setSpText(40),
    textAlign: 'center',
    color: '#FFFFFF',
  },
});
