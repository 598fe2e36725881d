/*
 * Opens the bare dialog frame with each listed animation around the same card, then once without a
 * mask. Opener keeps the open state, and the frame reports a press outside the card through
 * onClose.
 */
import { StyleSheet, Text, View } from 'react-native';
import { TcModal, type TcModalAnimation } from '@/ui/dialog/TcModal';
import { card, colors, textStyles } from '@/ui/theme/theme';
import { Opener } from '../Opener';

export const title = '对话框架';

/**
 * The animation's name is also the label given to Opener, so the examples can be told apart before
 * opening.
 */
const example = (animationType: TcModalAnimation) => () => (
  <Opener label={animationType}>
    {({ visible, close }) => (
      <TcModal visible={visible} onClose={close} animationType={animationType} wrapStyle={styles.wrap}>
        <View style={styles.card}>
          <Text style={textStyles.title}>今晚开黑吗？</Text>
          <Text style={[textStyles.body, styles.text]}>点卡片外面关闭。</Text>
        </View>
      </TcModal>
    )}
  </Opener>
);

export const examples = {
  从下方滑入: example('slide-up'),
  从上方滑入: example('slide-down'),
  从右侧滑入: example('slide-right'),
  淡入: example('fade'),
  没有动画: example('none'),
  // No onClose is passed, so the text inside the card is the way out: its onPress calls close
  // directly.
  没有遮罩也不能点外面关闭: () => (
    <Opener>
      {({ visible, close }) => (
        <TcModal visible={visible} haveMask={false} wrapStyle={styles.wrap}>
          <View style={styles.card}>
            <Text style={textStyles.title} onPress={close}>
              点这里关闭
            </Text>
          </View>
        </TcModal>
      )}
    </Opener>
  ),
};

/**
 * Fields after the spread win over fields of the same name in the theme's card.
 */
const styles = StyleSheet.create({
  wrap: { backgroundColor: colors.mask },
  card: { ...card, width: 280, padding: 28, alignItems: 'center' },
  text: { marginTop: 8 },
});
