import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { FastImage } from '@/ui/pictures/FastImage';
import { GradientView } from '@/ui/pictures/GradientView';
import { colors, gradients } from '@/ui/theme/theme';
import type { ThemeResourceKey } from '../state/themeResourceKeys';
import { wornTheme } from '../state/wornTheme';

interface ThemeBackgroundProps {
  name: ThemeResourceKey;
  /** The colour of the screen, which the wash fades into. */
  ground?: string;
}

/** Behind a screen: the worn theme's picture for it, over a lilac wash at the top. */
export function ThemeBackground({ name, ground = colors.page }: ThemeBackgroundProps) {
  const uri = useAppSelector((state) => wornTheme(state)?.[name]);
  return (
    <>
      <GradientView
        colorsArray={[gradients.page[0], ground]}
        gradientDirection="column"
        style={styles.wash}
      />
      {uri ? <FastImage source={{ uri }} showErrorImage={false} style={StyleSheet.absoluteFill} /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  wash: { position: 'absolute', top: 0, left: 0, right: 0, height: scaleSizeW(440) },
});
