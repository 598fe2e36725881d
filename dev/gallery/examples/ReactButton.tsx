import { StyleSheet, Text, View } from 'react-native';
import { ReactButton } from '@/components/ReactButton';
import { colors, gradients, shadows, textStyles } from '@/components/theme';

export const title = '渐变按钮';

export const examples = {
  按钮: () => (
    <View style={styles.column}>
      <ReactButton style={[styles.button, shadows.button]} colorsArray={gradients.main}>
        <Text style={textStyles.button}>立即开始</Text>
      </ReactButton>
      <ReactButton style={styles.button} colorsArray={[colors.soft]}>
        <Text style={[textStyles.button, { color: colors.deep }]}>以后再说</Text>
      </ReactButton>
      <ReactButton style={styles.button} colorsArray={gradients.disabled} disabled>
        <Text style={textStyles.button}>已领取</Text>
      </ReactButton>
    </View>
  ),
  方向: () => (
    <View style={styles.row}>
      {(['row', 'column', 'maindiagonal', 'paradiagonal'] as const).map((direction) => (
        <ReactButton
          key={direction}
          disabled
          style={styles.square}
          colorsArray={gradients.gold}
          gradientDirection={direction}
        />
      ))}
    </View>
  ),
  当作卡片: () => (
    <ReactButton
      disabled
      style={styles.card}
      colorsArray={gradients.night}
      positionArray={['30%', '0%', '70%', '100%']}
    >
      <Text style={[textStyles.title, { color: '#fff' }]}>今晚的宇宙</Text>
      <Text style={[textStyles.note, { color: '#fffc' }]}>三颗新的星球在等你</Text>
    </ReactButton>
  ),
};

const styles = StyleSheet.create({
  column: { gap: 14 },
  button: { height: 48, borderRadius: 24, alignItems: 'center', justifyContent: 'center' },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  square: { width: 64, height: 64, borderRadius: 16 },
  card: { padding: 20, borderRadius: 20, gap: 4 },
});
