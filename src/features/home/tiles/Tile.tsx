import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { setSpText } from '@/core/utils/screen';
import { FastImage } from '@/ui/pictures/FastImage';

/** A size of tile, and where its words stand. */
export interface TileShape {
  frame: ViewStyle;
  words: ViewStyle;
  title: TextStyle;
  message: TextStyle;
  /** The title belongs to the built-in picture: over another one it only keeps the message in its place. */
  titleIsArt?: boolean;
}

export interface TileLook {
  picture: number;
  /** A picture of the theme or of a slot; `picture` shows until it has loaded. */
  address?: string;
  title?: string;
  message?: string;
  /** What is shown as it stands, also to readers of the traditional script. */
  untranslated?: 'message' | 'both';
  /** For a screen reader, where the title doesn't say it. */
  label?: string;
}

interface TileProps {
  shape: TileShape;
  look: TileLook;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  /** Between picture and words: a figure, a logo, a label. */
  children?: ReactNode;
}

/** The way into one module of a home. */
export function Tile({ shape, look, onPress, style, children }: TileProps) {
  const { picture, address, title, message, untranslated, label = title } = look;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={tranlationText(label)}
      activeOpacity={0.85}
      onPress={onPress}
      style={[shape.frame, style]}
    >
      <FastImage
        source={address ? { uri: address } : null}
        defaultSource={picture}
        showErrorImage={false}
        resizeMode="contain"
        style={StyleSheet.absoluteFill}
      />
      {children}
      <View pointerEvents="none" style={[styles.words, shape.words]}>
        {title ? (
          <Text style={[styles.title, shape.title, shape.titleIsArt && address ? styles.unseen : null]}>
            {untranslated === 'both' ? title : tranlationText(title)}
          </Text>
        ) : null}
        {message ? (
          <Text style={[styles.message, shape.message]}>
            {untranslated ? message : tranlationText(message)}
          </Text>
        ) : null}
      </View>
    </TouchableOpacity>
  );
}

/** A size of type in design units, on lines that suit it. */
export const typed = (size: number): TextStyle => ({
  fontSize: setSpText(size),
  lineHeight: setSpText(size * 1.36),
});

/** A shadow that sets words off from a picture. In a browser its colour can only be changed along with the rest. */
export const lifted = {
  textShadowColor: 'rgba(36, 19, 94, 0.28)',
  textShadowOffset: { width: 0, height: 1 },
  textShadowRadius: 2,
};

const styles = StyleSheet.create({
  words: { position: 'absolute' },
  title: { ...lifted, fontWeight: 'bold', color: '#FFFFFF' },
  message: { ...lifted, color: '#FFFFFF' },
  unseen: { opacity: 0 },
});
