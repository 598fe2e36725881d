import { Image, ImageBackground, Pressable, StyleSheet, Text } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { FastImage } from '@/ui/pictures/FastImage';
import { colors } from '@/ui/theme/theme';
import type { AppThemeEntry } from '../state/appThemeReducer';
import type { HomeStyleEntry } from '../state/homeStyles';

export type Look = AppThemeEntry | HomeStyleEntry;

export function pictureOf(look: Look, field: 'image' | 'preview_image') {
  const picture = look[field];
  return look.isLocal && typeof picture === 'number' ? picture : { uri: String(picture ?? '') };
}

interface ThemeTileProps {
  look: Look;
  title: string;
  isInUse: boolean;
  scale?: number;
  /** None for a tile that can't be tapped. */
  onPress?: () => void;
}

/** A theme or a home style in its grid. */
export function ThemeTile({ look, title, isInUse, scale = 1, onPress }: ThemeTileProps) {
  const size = (width: number, height: number) => ({
    width: scaleSizeW(width * scale),
    height: scaleSizeW(height * scale),
  });
  const { width: margin, height: gap } = size(18, 14);
  return (
    <Pressable accessibilityRole="button" disabled={!onPress} onPress={onPress}>
      <ImageBackground
        source={require('@assets/img/setting/theme_frame.png')}
        style={[styles.frame, size(375, 612)]}
      >
        <FastImage
          source={pictureOf(look, 'image')}
          style={[styles.picture, size(267, 465), { borderRadius: margin }]}
        />
        <Text numberOfLines={1} style={[styles.title, { marginTop: gap, fontSize: setSpText(28 * scale) }]}>
          {title}
        </Text>
        {isInUse ? (
          <Image
            accessibilityLabel={tranlationText('使用中')}
            source={require('@assets/img/setting/theme_worn.png')}
            style={[styles.badge, size(94, 94)]}
          />
        ) : null}
      </ImageBackground>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center' },
  picture: { backgroundColor: colors.placeholder },
  title: { maxWidth: '60%', fontWeight: '600', color: colors.strong },
  badge: { position: 'absolute', right: 0, bottom: 0 },
});
