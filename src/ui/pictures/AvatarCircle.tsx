import type { ReactNode } from 'react';
import {
  type ActivityIndicatorProps,
  type ImageStyle,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { CachedImage, type CachedImageProps, type PictureSource } from './CachedImage';

/** What the two circular avatars have in common. */
export interface AvatarCircleProps extends Omit<CachedImageProps, 'placeholder' | 'style'> {
  /** Diameter of the picture, without the ring. */
  imageWidth: number;
  radiusWidth?: number;
  borderColor?: string;
  defaultSource?: PictureSource | null;
  /** Merged over the picture's own style. */
  style?: StyleProp<ImageStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  disabled?: boolean;
  clickFunc?: () => void;
  indicatorProps?: ActivityIndicatorProps;
  size?: string;
}

const circle = (diameter: number) => ({
  width: diameter,
  height: diameter,
  borderRadius: diameter / 2,
});

/** The ring, in a box that can be tapped. */
export function AvatarCircle({
  fill,
  children,
  ...props
}: AvatarCircleProps & { fill?: string; children: ReactNode }) {
  const { imageWidth, radiusWidth = 2, borderColor = '#8460e4', disabled = true } = props;
  const ring = { borderWidth: radiusWidth, borderColor, backgroundColor: fill };
  return (
    <Pressable
      testID={props.testID}
      accessible={!disabled}
      accessibilityLabel={props.accessibilityLabel}
      disabled={disabled}
      onPress={() => props.clickFunc?.()}
      style={({ pressed }) => [styles.box, props.containerStyle, pressed && styles.pressed]}
    >
      <View style={[styles.frame, circle(imageWidth + 2 * radiusWidth), ring]}>{children}</View>
    </Pressable>
  );
}

interface AvatarPictureProps extends AvatarCircleProps {
  placeholder?: PictureSource | null;
  /** How the load ended; without it, the picture only stands in for the avatar. */
  onEnd?: (status: 'loaded' | 'failed') => void;
}

/** The picture that fills the ring. */
export function AvatarPicture({ source, placeholder, onEnd, ...props }: AvatarPictureProps) {
  const { resizeMode, tintColor, blurRadius, priority } = props;
  return (
    <CachedImage
      {...{ source, placeholder, resizeMode, tintColor, blurRadius, priority }}
      style={[circle(props.imageWidth), props.style]}
      onLoad={(event) => {
        onEnd?.('loaded');
        if (onEnd) props.onLoad?.(event);
      }}
      onError={(event) => {
        onEnd?.('failed');
        if (onEnd) props.onError?.(event);
      }}
    />
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
  frame: { overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.75 },
});
