/*
 * Picks the native view that fits the main type of a decoration and passes it the type and colour
 * as one JSON string. The slot strip uses it for saved colours and the stage for the edit, each
 * with its own width.
 */
import { View } from 'react-native';
import type { DecorColor, DecorItem, TextColorStyle } from '@/core/platform/hostTypes';
import { scaleSizeW } from '@/core/utils/screen';
import { AvatarAnimationView } from '@/ui/hostViews/AvatarAnimationView';
import { MicrophoneAnimation } from '@/ui/hostViews/MicrophoneAnimation';
import { OwnerEffectView } from '@/ui/hostViews/OwnerEffectView';
import { getMainType } from './decorColors';

interface DecorViewProps {
  item: DecorItem;
  color: DecorColor;
  textColor?: TextColorStyle;
  /** In design units. */
  width: number;
}

/** The decoration in a colour, on the host's view for its kind. */
export function DecorView({ item, color, textColor, width }: DecorViewProps) {
  const square = { width: scaleSizeW(width), height: scaleSizeW(width) };
  switch (getMainType(item)) {
    case 'avatar_box': {
      const text = item.custom_text ?? '';
      // Text is added only when the item has text and a colour is known. Otherwise the value is
      // falsy, and spreading it adds no keys.
      const words = item.has_text &&
        textColor && { default_text: text, custom_text: text, text_color: textColor };
      const decor = { avatar_box_type: item.avatar_box_type, color, ...words };
      return <AvatarAnimationView setDecor={JSON.stringify(decor)} style={square} />;
    }
    case 'mic_effect':
      return (
        <MicrophoneAnimation
          setDecor={JSON.stringify({ decor_type: item.mic_effect_type, color })}
          style={square}
        />
      );
    // Owner effects are wide and flat: a width of 530 gives a height of 212.
    case 'owner_effect':
      return (
        <OwnerEffectView
          setOwnerDecor={JSON.stringify({ decor_type: item.owner_effect_type, color })}
          style={{ ...square, height: scaleSizeW(width * 0.4) }}
        />
      );
    // An item of no known type leaves an empty square, so the layout around it holds.
    default:
      return <View style={square} />;
  }
}
