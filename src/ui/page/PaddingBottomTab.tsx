import { View } from 'react-native';
import { NAV_BOTTOM, NAV_BOTTOM_H } from '@/core/utils/sizes';

/** Ends what scrolls under the bottom tab bar, so that nothing stays hidden there. */
export function PaddingBottomTab() {
  return <View style={{ height: NAV_BOTTOM_H + NAV_BOTTOM }} />;
}
