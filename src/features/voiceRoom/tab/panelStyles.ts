import { StyleSheet } from 'react-native';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { colors, radii, textStyles } from '@/ui/theme/theme';

/** The white dialogs of the voice-room tab. */
export const panelStyles = StyleSheet.create({
  panel: {
    width: scaleSizeW(580),
    padding: scaleSizeW(40),
    gap: scaleSizeW(24),
    borderRadius: radii.sheet,
    backgroundColor: colors.card,
  },
  title: { ...textStyles.title, textAlign: 'center' },
  field: {
    minWidth: 0,
    height: scaleSizeW(80),
    paddingVertical: 0,
    paddingHorizontal: scaleSizeW(24),
    borderRadius: radii.medium,
    outlineStyle: 'solid',
    outlineWidth: 0,
    fontSize: setSpText(28),
    color: colors.strong,
    backgroundColor: colors.soft,
  },
});
