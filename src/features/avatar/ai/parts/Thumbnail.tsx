/*
 * Draws a square picture tile, and supplies the caption band, default picture and small-copy
 * address that PhotoArea and PicturePreview use too. Thumbnail converts its size from design units
 * once and uses the result for the frame, the picture and the blur. The picture is a small copy,
 * the whole one on request, or the fallback when there is no address.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { isIOS } from '@/core/platform/system';
import { updateImageWithLimit } from '@/core/utils/formatUtils';
import { scaleSizeW } from '@/core/utils/screen';
import { GradientView } from '@/ui/pictures/GradientView';
import { TcImage } from '@/ui/pictures/TcImage';
import { colors, radii, textStyles } from '@/ui/theme/theme';

export const defaultPicture: number = require('@assets/img/ic_default_user.png');

/**
 * The limit for both sides of a small copy, on which the iOS blur counts as well. A tile 160
 * points wide gets 2 * 5 * 400 / 160 = 25; iOS halves that to 12.5 picture pixels, and 12.5 * 160
 * / 400 makes 5 points. The test has a 400 of its own to keep in step.
 */
const PIXELS = 400;

export const thumbnailOf = (address: string) => updateImageWithLimit(address, PIXELS, PIXELS);

/** For a blur of 5 points on iOS, which halves the radius and counts it in the picture's own pixels. */
const blurRadiusAt = (width: number) => (isIOS() ? (2 * 5 * PIXELS) / width : 8);

interface ThumbnailProps {
  address?: string;
  /** Shown where there is no address. */
  fallback?: number;
  /** In design units. */
  size: number;
  /** On a band along the bottom edge; an empty one still has its band. */
  caption?: string;
  /** The picture as it is, not a smaller copy. */
  whole?: boolean;
  blurred?: boolean;
  round?: boolean;
  label?: string;
  onPress?: () => void;
  children?: ReactNode;
}

const band = ['rgba(38, 36, 58, 0.6)', 'rgba(38, 36, 58, 0.8)'];

export function Thumbnail(props: ThumbnailProps) {
  const { address, fallback = defaultPicture, caption, whole, blurred, round, onPress } = props;
  // Already scaled to the screen, which is what blurRadiusAt needs; props.size is still in design
  // units.
  const square = { width: scaleSizeW(props.size), height: scaleSizeW(props.size) };
  // Without onPress the tile is disabled and has neither role nor label, so it isn't announced as
  // a button. With onPress the label falls back to the caption, so a tappable tile that has no
  // caption needs a label.
  return (
    <Pressable
      accessibilityRole={onPress && 'button'}
      accessibilityLabel={onPress && tranlationText(props.label ?? caption)}
      disabled={!onPress}
      onPress={onPress}
      style={[styles.frame, square, round && styles.round]}
    >
      <TcImage
        source={address ? { uri: whole ? address : thumbnailOf(address) } : fallback}
        defaultSource={fallback}
        resizeMode="cover"
        displayError={false}
        blurRadius={blurred ? blurRadiusAt(square.width) : undefined}
        style={square}
      />
      {caption === undefined ? null : <CaptionBand caption={caption} />}
      {props.children}
    </Pressable>
  );
}

export function CaptionBand({ caption }: { caption: string }) {
  return (
    <GradientView colorsArray={band} gradientDirection="column" style={styles.band}>
      <Text numberOfLines={1} style={styles.caption}>
        {tranlationText(caption)}
      </Text>
    </GradientView>
  );
}

const styles = StyleSheet.create({
  frame: { borderRadius: radii.medium, overflow: 'hidden', backgroundColor: colors.placeholder },
  round: { borderRadius: radii.round },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: scaleSizeW(44),
    justifyContent: 'center',
  },
  caption: { ...textStyles.note, textAlign: 'center', color: colors.onMain },
});
