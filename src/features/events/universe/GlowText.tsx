import { charactersOf } from '@/core/utils/fitText';
import { setSpText } from '@/core/utils/screen';
import { GradientText } from '@/ui/text/GradientText';
import { space } from './look';

/** Those that a single unit of text can hold, such as "⭐". */
const emoji = /[\u231a-\u23f3\u2600-\u27bf\u2b1b-\u2b55]/;

/** In font sizes. Vector text can't be measured before it is drawn, and what is wider than its box is cut. */
function widthOf(character: string): number {
  if (character.length > 1 || emoji.test(character)) return 1.3;
  if (character > '\u00ff' || /[MWm@%]/.test(character)) return 1;
  if (character === ' ') return 0.25;
  return /[A-Zw]/.test(character) ? 0.8 : 0.6;
}

/** One line in the universe's gradient, as wide as its text. `size` is in design units. */
export function GlowText({ text, size }: { text: string; size: number }) {
  const fontSize = Math.trunc(setSpText(size));
  return (
    <GradientText
      text={text}
      colorsArray={space.glow}
      width={Math.ceil(charactersOf(text).reduce((sum, character) => sum + widthOf(character), 0) * fontSize)}
      style={{ fontSize, fontWeight: '700', flexShrink: 0 }}
    />
  );
}
