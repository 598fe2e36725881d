/*
 * Puts the gesture pad in the middle of a settings page, with the caller's content above it, a
 * message line between and further content below. Title and message arrive untranslated, while
 * `top` and `children` must bring their texts translated.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { GesturePad, type GesturePadProps } from '@/ui/controls/GesturePad';
import { colors, textStyles } from '@/ui/theme/theme';
import { SettingsPage } from '../parts/SettingsPage';

/**
 * What is not named here goes on to the pad unchanged; `isWarning` is used twice, for the pad and
 * for the message's colour.
 */
interface GesturePageProps extends GesturePadProps {
  title: string;
  /** Above the message line. */
  top: ReactNode;
  /** Red while `isWarning`. */
  message: string;
  /** Below the pad. */
  children?: ReactNode;
}

/** A page around the pattern pad; it translates its texts. */
export function GesturePage({ title, top, message, children, ...pad }: GesturePageProps) {
  return (
    <SettingsPage title={tranlationText(title)} style={styles.page}>
      <View style={styles.body}>
        {top}
        <Text accessibilityLiveRegion="polite" style={[styles.message, pad.isWarning && styles.warning]}>
          {tranlationText(message)}
        </Text>
        <GesturePad {...pad} />
        {children}
      </View>
    </SettingsPage>
  );
}

/**
 * The message has a fixed height, so the pad does not jump under the finger when a warning comes
 * or goes.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: colors.card },
  body: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: scaleSizeW(100) },
  message: {
    ...textStyles.body,
    height: scaleSizeW(48),
    marginVertical: scaleSizeW(24),
    color: colors.secondary,
  },
  warning: { color: '#FB5858' },
});
