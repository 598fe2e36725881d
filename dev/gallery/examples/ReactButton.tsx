/*
 * Shows the gradient buttons in three roles: as pills and dialog button pairs, as plain swatches
 * for the gradient directions, and as a card with text. ReactButton is used directly for the last
 * two, where it serves as a coloured surface rather than something to press.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PillButton } from '@/ui/controls/PillButton';
import { ReactButton } from '@/ui/controls/ReactButton';
import { DialogButtons } from '@/ui/dialog/DialogButtons';
import { SplitButtons } from '@/ui/dialog/SplitButtons';
import { gradients, textStyles } from '@/ui/theme/theme';

export const title = '渐变按钮';

export const examples = {
  按钮: () => (
    <View style={styles.column}>
      <PillButton text="立即开始" />
      <PillButton text="以后再说" quiet />
      <PillButton text="已领取" disabled />
      <View style={styles.row}>
        <PillButton text="送上祝福" size="medium" colors={gradients.pink} />
        <PillButton text="进入房间" size="small" />
      </View>
      <DialogButtons onCancel={() => {}} onConfirm={() => {}} />
      <SplitButtons />
    </View>
  ),
  // "as const" keeps the four words as literal types; as plain strings they would not fit a prop
  // that accepts certain directions only. Being disabled, the swatches do not act as buttons.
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
  // Text goes in as children, so the gradient lies behind it; the card's own padding and gap place
  // the two lines.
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
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  square: { width: 64, height: 64, borderRadius: 16 },
  card: { padding: 20, borderRadius: 20, gap: 4 },
});
