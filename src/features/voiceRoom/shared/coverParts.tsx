import type { ReactNode } from 'react';
import {
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { CachedImage, type PictureSource } from '@/ui/pictures/CachedImage';
import { GradientView } from '@/ui/pictures/GradientView';
import { TcImage } from '@/ui/pictures/TcImage';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, radii } from '@/ui/theme/theme';
import { getLvSource } from './roomIcons';
import { defaultCover } from './roomLooks';

const shade = ['rgba(27, 18, 64, 0)', 'rgba(27, 18, 64, 0)', 'rgba(27, 18, 64, 0.72)'];

interface RoomCoverProps {
  source: PictureSource;
  /** Of a side, in design units. */
  size: number;
  /** The corners. */
  style?: StyleProp<ViewStyle>;
  /** Over the shade; they start at its foot. */
  children?: ReactNode;
}

/** A room's square picture, shaded at its foot for white texts. */
export function RoomCover({ source, size, style, children }: RoomCoverProps) {
  const square = { width: scaleSizeW(size), height: scaleSizeW(size) };
  return (
    <View style={[styles.cover, square, style]}>
      <View pointerEvents="none" style={StyleSheet.absoluteFill}>
        <TcImage
          source={source}
          defaultSource={defaultCover}
          displayError={false}
          resizeMode="cover"
          style={square}
        />
        <GradientView colorsArray={shade} gradientDirection="column" style={StyleSheet.absoluteFill} />
      </View>
      {children}
    </View>
  );
}

interface RoomFigureProps {
  glyph: string;
  /** 0 when there is none. */
  value?: string | number | null;
  style?: StyleProp<TextStyle>;
}

/** A glyph and a number or name after it, on one line; white unless styled. */
export function RoomFigure({ glyph, value, style }: RoomFigureProps) {
  return (
    <Text numberOfLines={1} style={[styles.figure, style]}>
      <Text style={styles.glyph}>{glyph}</Text>
      {` ${value ?? 0}`}
    </Text>
  );
}

/** The name of a room's type in the top left corner of its cover. */
export function RoomTypeTag({ label, style }: { label: string; style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.tag, style]}>
      <RoomFigure glyph={iconGlyphs.roomNumber} value={label} />
    </View>
  );
}

interface LevelProps {
  level?: number | null;
  /** Its place. */
  style?: StyleProp<ImageStyle>;
}

/** The packaged badge of the levels 1 to 20, 60 units square. */
export function RoomLevelBadge({ level, style }: LevelProps) {
  const source = getLvSource(level);
  return source ? (
    <CachedImage testID="roomLevleImage" source={source} style={[styles.level, style]} />
  ) : null;
}

/** For the levels above 7. */
export function RoomTrophy({ level, style }: LevelProps) {
  if (!level || level <= 7) return null;
  return (
    <CachedImage
      testID="honourable"
      source={require('@assets/img/voiceRoom/ic_audio_trophy.png')}
      resizeMode="contain"
      style={[styles.trophy, style]}
    />
  );
}

const styles = StyleSheet.create({
  cover: { overflow: 'hidden', justifyContent: 'flex-end', backgroundColor: colors.placeholder },
  figure: { fontSize: setSpText(20), lineHeight: setSpText(30), color: '#fff' },
  glyph: { fontFamily: 'iconfont' },
  tag: {
    position: 'absolute',
    top: 0,
    left: 0,
    height: scaleSizeW(40),
    minWidth: scaleSizeW(100),
    paddingHorizontal: scaleSizeW(14),
    justifyContent: 'center',
    borderBottomRightRadius: radii.medium,
    backgroundColor: 'rgba(27, 18, 64, 0.5)',
  },
  level: { width: scaleSizeW(60), height: scaleSizeW(60) },
  trophy: { width: scaleSizeW(56), height: scaleSizeW(50) },
});
