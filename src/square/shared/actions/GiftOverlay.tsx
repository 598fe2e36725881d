import { StyleSheet, View } from 'react-native';
import { GiftAnimateView } from '@/components/GiftAnimateView';
import { hasAccount } from '@/socialdata/state/selectors';
import { useAppSelector } from '@/store/connect';
import type { PostScreenName } from './postScreens';

/** Plays the gift that the host has just sent from this screen. Touches go through it. */
export function GiftOverlay({ screenName }: { screenName: PostScreenName }) {
  const gift = useAppSelector((state) =>
    hasAccount(state) ? state.giftManifestReducer.giftPlayMap.get(screenName) : undefined,
  );
  if (!gift?.type) return null;
  return (
    <View testID="gift-overlay" pointerEvents="none" style={StyleSheet.absoluteFill}>
      <GiftAnimateView addGiftType={JSON.stringify(gift)} style={StyleSheet.absoluteFill} />
    </View>
  );
}
