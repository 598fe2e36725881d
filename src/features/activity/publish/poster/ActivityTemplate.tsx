/*
 * Lays a titled sheet along the lower edge of the window, with the caller's children under the
 * title. It keeps no state: the caller decides when it is visible and learns through
 * `onAnimationEnd` that an animation is over.
 */
import { StyleSheet, Text } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { BOTTOM_PADDING } from '@/core/utils/sizes';
import { TcModal, type TcModalProps } from '@/ui/dialog/TcModal';
import { colors, radii, textStyles } from '@/ui/theme/theme';

type ActivityTemplateProps = Pick<TcModalProps, 'visible' | 'onClose' | 'onAnimationEnd' | 'children'>;

/** The sheet of backgrounds. It leaves the poster undimmed, which shows each choice at once. */
export function ActivityTemplate({ children, ...frame }: ActivityTemplateProps) {
  // The fixed props follow the spread, so a caller can't override them.
  return (
    <TcModal {...frame} easeElastic={false} wrapStyle={styles.window} style={styles.sheet}>
      <Text style={styles.title}>{tranlationText('选择模板')}</Text>
      {children}
    </TcModal>
  );
}

/**
 * The bottom padding belongs to the sheet and not to the window, so the card's colour reaches down
 * to the edge.
 */
const styles = StyleSheet.create({
  window: { justifyContent: 'flex-end', alignItems: 'stretch' },
  sheet: {
    paddingBottom: BOTTOM_PADDING,
    borderTopLeftRadius: radii.sheet,
    borderTopRightRadius: radii.sheet,
    backgroundColor: colors.card,
  },
  title: {
    ...textStyles.title,
    paddingVertical: scaleSizeW(22),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
    fontSize: setSpText(36),
    textAlign: 'center',
  },
});
