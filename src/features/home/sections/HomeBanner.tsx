/*
 * Shows the banner carousel from the opera data in the store, with room around it that depends on
 * the platform.
 */
import { View } from 'react-native';
import { isIOS } from '@/core/platform/system';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { useAnimates } from '../layers/useAnimates';
import { BannerView } from '../shared/BannerView';

/** `spacing` is the room above and below, in design units. */
export function HomeBanner({
  spacing = 10,
  playsHidden = false,
}: {
  /**
   * With the default 10, the bottom gets 10 units on iOS and 28 on Android.
   */
  spacing?: number;
  playsHidden?: boolean;
}) {
  const operaDate = useAppSelector(({ operaReducer }) => operaReducer.data);
  const autoplay = useAnimates(playsHidden);
  // Missing data and a total of 0 both leave no gap; the hooks must stay above this return.
  if (!operaDate?.total) return null;
  // Android's dots hang below the pictures.
  const below = spacing + (isIOS() ? 0 : 18);
  return (
    <View style={{ paddingTop: scaleSizeW(spacing), paddingBottom: scaleSizeW(below) }}>
      <BannerView operaDate={operaDate} autoplay={autoplay} borderRadius={scaleSizeW(20)} />
    </View>
  );
}
