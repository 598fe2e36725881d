/*
 * Draws one selectable tile with a corner label, a picture, a name and whatever the caller puts
 * below. It keeps no selection of its own: the parent passes `isChosen` and changes it in
 * `onPress`, which is also how one choice at a time is upheld.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { GradientView } from '@/ui/pictures/GradientView';
import { card, textStyles } from '@/ui/theme/theme';
import { GiftPicture } from '../parts/pictures';
import { party } from './look';

interface GoodsTileProps {
  /** In the upper left corner; is translated here. */
  label: string;
  image: string;
  /**
   * Translated here like the label. A missing name is drawn as an empty text.
   */
  name: string;
  isChosen: boolean;
  disabled?: boolean;
  onPress: () => void;
  /**
   * Applied last, so it overrides the tile's own style, the chosen border included.
   */
  style?: StyleProp<ViewStyle>;
  /** Below the name. */
  children: ReactNode;
}

const labelColors = ['#FF9A76', '#FF5F8F'];

/** A product or a greeting card, of which one is chosen. */
export function GoodsTile({
  label,
  image,
  name,
  isChosen,
  disabled,
  onPress,
  style,
  children,
}: GoodsTileProps) {
  // Announced as a radio button, with `aria-checked` telling a screen reader what the border
  // colour tells the eye.
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={isChosen}
      {...{ disabled, onPress }}
      style={[styles.tile, isChosen && styles.chosen, style]}
    >
      <GradientView colorsArray={labelColors} style={styles.label}>
        <Text numberOfLines={1} style={styles.labelText}>
          {tranlationText(label)}
        </Text>
      </GradientView>
      <GiftPicture url={image} size={150} style={styles.picture} />
      <Text numberOfLines={1} style={styles.name}>
        {tranlationText(name ?? '')}
      </Text>
      {children}
    </Pressable>
  );
}

/**
 * The border is there in white before a tile is chosen, so choosing changes its colour without
 * shifting the content. Of the width of 218 it takes 4 on either side, which leaves 210 for a name
 * of at most 196.
 */
const styles = StyleSheet.create({
  tile: {
    ...card,
    width: scaleSizeW(218),
    alignItems: 'center',
    paddingBottom: scaleSizeW(16),
    borderWidth: scaleSizeW(4),
    borderColor: '#fff',
  },
  chosen: { borderColor: party.accent },
  label: {
    alignSelf: 'flex-start',
    paddingHorizontal: scaleSizeW(16),
    borderTopLeftRadius: scaleSizeW(20),
    borderBottomRightRadius: scaleSizeW(20),
  },
  labelText: { fontSize: setSpText(20), lineHeight: setSpText(36), fontWeight: '600', color: '#fff' },
  picture: { marginVertical: scaleSizeW(8) },
  name: { ...textStyles.name, maxWidth: scaleSizeW(196), fontSize: setSpText(26), color: party.ink },
});
