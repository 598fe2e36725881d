import { setSpText } from '@/core/utils/screen';
import { GradientText } from '@/ui/text/GradientText';
import { space } from './look';

/** In font sizes. Vector text can't be measured before it is drawn, and what is wider than its box is cut. */
function widthOf(character: string): number {
  if (character.charCodeAt(0) > 0xff) return 1;
  if (character === ' ') return 0.25;
  return /[A-Zmw@%]/.test(character) ? 0.8 : 0.6;
}

/** One line in the universe's gradient, as wide as its text. `size` is in design units. */
export function GlowText({ text, size }: { text: string; size: number }) {
  const fontSize = Math.trunc(setSpText(size));
  return (
    <GradientText
      text={text}
      colorsArray={space.glow}
      width={Math.ceil([...text].reduce((sum, character) => sum + widthOf(character), 0) * fontSize)}
      style={{ fontSize, fontWeight: '700', flexShrink: 0 }}
    />
  );
}
