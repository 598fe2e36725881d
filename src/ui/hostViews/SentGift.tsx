import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store/connect';
import { GiftAnimateView } from './GiftAnimateView';

/** Plays the gift that the host has just sent from the screen that it knows as `from`. Touches go through it. */
export function SentGift({ from }: { from: string }) {
  const isFocused = useIsFocused();
  const gift = useAppSelector(({ giftManifestReducer, userInfoReducer }) =>
    userInfoReducer.data?.id && !userInfoReducer.isTourist
      ? giftManifestReducer.giftPlayMap.get(from)
      : undefined,
  );
  if (!isFocused || !gift?.type) return null;
  return (
    <View testID="sent-gift" pointerEvents="none" style={StyleSheet.absoluteFill}>
      <GiftAnimateView addGiftType={JSON.stringify(gift)} style={StyleSheet.absoluteFill} />
    </View>
  );
}
