/*
 * Draws one phrase in one size with three gradient settings, so only colours and direction vary.
 * The first line passes neither and shows the defaults; the last has three colours, ending in one
 * at 40% opacity.
 */
import { View } from 'react-native';
import { GradientText } from '@/ui/text/GradientText';
import { gradients } from '@/ui/theme/theme';

export const title = '渐变文字';

const big = { width: 260, fontSize: 30, fontWeight: '700' } as const;

export const examples = {
  方向: () => (
    <View>
      <GradientText text="今晚一起玩" style={big} />
      <GradientText text="今晚一起玩" style={big} colorsArray={gradients.gold} gradientDirection="column" />
      <GradientText
        text="今晚一起玩"
        style={big}
        colorsArray={['#7C6EFB', '#FF6FA6', 'rgba(255,166,61,0.4)']}
        gradientDirection="paradiagonal"
      />
    </View>
  ),
};
