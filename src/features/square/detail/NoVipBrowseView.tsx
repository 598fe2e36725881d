/*
 * Shows a button that leads to the VIP page, with a note below it on what membership unlocks. It
 * takes no props and keeps no state of its own.
 */
import { StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { openVipPage } from '@/features/profile/shared/openVipPage';
import { ReactButton } from '@/ui/controls/ReactButton';
import { useTouristGate } from '@/ui/hooks/useTouristGate';
import { radii, textStyles } from '@/ui/theme/theme';
import { orange } from './orange';

/** In place of a post's viewers, whom only VIP members may see. */
export function NoVipBrowseView() {
  // openVipPage is handed to the gate rather than called, so the gate decides whether the press
  // gets there.
  const withAccount = useTouristGate();
  return (
    <View style={styles.area}>
      <ReactButton
        colorsArray={orange}
        noRepeatTime={0}
        onPress={() => withAccount(openVipPage)}
        style={styles.button}
      >
        <Text style={textStyles.button}>{tranlationText('成为VIP')}</Text>
      </ReactButton>
      <Text style={textStyles.note}>{tranlationText('成为VIP可以查看谁看了你的动态')}</Text>
    </View>
  );
}

/**
 * The height is fixed, so the content doesn't stretch it: before scaling, 180 of padding, the 72
 * button and a gap of 30 put the note at 282 of 500.
 */
const styles = StyleSheet.create({
  area: { height: scaleSizeW(500), alignItems: 'center', paddingTop: scaleSizeW(180), gap: scaleSizeW(30) },
  button: {
    width: scaleSizeW(372),
    height: scaleSizeW(72),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.round,
  },
});
