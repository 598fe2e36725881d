import { GradientText } from '@/components/GradientText';
import { setSpText } from '@/utils/screen';
import { space } from './look';

/** A Chinese character is as wide as the font is high, any other a little over half of that. */
const widthInCharacters = (text: string): number =>
  [...text].reduce(
    (width, character) =>
      width + (character.charCodeAt(0) > 0xff ? 1 : /[A-Zmw@%]/.test(character) ? 0.8 : 0.6),
    0,
  );

/** One line in the universe's gradient, as wide as its text. `size` is in design units. */
export function GlowText({ text, size }: { text: string; size: number }) {
  const fontSize = Math.trunc(setSpText(size));
  return (
    <GradientText
      text={text}
      colorsArray={space.glow}
      width={Math.ceil(widthInCharacters(text) * fontSize)}
      style={{ fontSize, fontWeight: '700', flexShrink: 0 }}
    />
  );
}
