import { StyleSheet } from 'react-native';
import { NAV_PADDING } from '@/core/utils/sizes';
import { GlyphButton } from '@/ui/controls/GlyphButton';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { pageStyles } from './pageStyles';

/** For a page without a header; draw it last. */
export function BackButton({ onPress }: { onPress: () => void }) {
  return (
    <GlyphButton
      glyph={iconGlyphs.back}
      label="返回"
      color="#fff"
      onPress={onPress}
      style={[pageStyles.headerButton, styles.back, { top: NAV_PADDING }]}
    />
  );
}

const styles = StyleSheet.create({ back: { position: 'absolute', left: 0 } });
