import { StyleSheet } from 'react-native';
import { scaleSizeW } from '@/core/utils/screen';
import { card, colors, radii } from '@/ui/theme/theme';

/** The white card of the classic and the tabbed header. */
export const cardStyles = StyleSheet.create({
  card: {
    ...card,
    alignSelf: 'center',
    marginBottom: scaleSizeW(10),
    paddingVertical: scaleSizeW(20),
    borderRadius: radii.sheet,
  },
  user: {
    paddingLeft: scaleSizeW(26),
    paddingRight: scaleSizeW(12),
    flexDirection: 'row',
    alignItems: 'center',
  },
  line: { margin: scaleSizeW(20), height: StyleSheet.hairlineWidth, backgroundColor: colors.line },
});
