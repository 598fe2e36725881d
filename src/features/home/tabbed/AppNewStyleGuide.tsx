/*
 * Walks the user through three steps shown in a dialog over the darkened home. A single step
 * number decides both what the dialog contains and where its content stands. The button of steps
 * one and two moves that number on, and the button of step three tells the owner that the guide is
 * done. The owner alone decides when the dialog opens and closes, through `visible`.
 */
import { useState } from 'react';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { NAV_BOTTOM, NAV_PADDING } from '@/core/utils/sizes';
import { TcModal } from '@/ui/dialog/TcModal';
import { GradientView } from '@/ui/pictures/GradientView';
import { colors, radii } from '@/ui/theme/theme';
import { typed } from '../tiles/Tile';

const violet = ['#7B6BFA', '#C96BF2'];

/**
 * Rows of three, two and one picture, which narrow towards the tab drawn beneath them.
 * `GamesTabStep` uses the length of a row as its React key, so two rows of equal length would
 * clash.
 */
const gameRows = [
  [
    { source: require('@assets/img/home/guide/game_pet_home_small.png'), size: 94 },
    { source: require('@assets/img/home/guide/zuri_ravozeri_small.png'), size: 124 },
    { source: require('@assets/img/home/guide/game_clocket_small.png'), size: 94 },
  ],
  [
    { source: require('@assets/img/home/guide/game_solo_small.png'), size: 94 },
    { source: require('@assets/img/home/guide/game_ludo_small.png'), size: 94 },
  ],
  [{ source: require('@assets/img/home/guide/game_rocket_small.png'), size: 94 }],
];

/** Three steps that show what the tabbed home has moved. Only their buttons lead on. */
export function AppNewStyleGuide({
  visible = false,
  onFinishGudie,
}: {
  visible?: boolean;
  /**
   * Called from the last step only. Without it the last button does nothing.
   */
  onFinishGudie?: () => void;
}) {
  // Runs from 0 to 2 and only forwards. The buttons set fixed numbers instead of adding one, so a
  // second tap handled by the same button can't skip a step. Hiding the dialog doesn't set it
  // back; only a new mount starts at 0 again.
  const [currentGuide, setStep] = useState(0);
  // The darkness comes from `dim`, as the mask is passed an opacity of 0. The list of styles is
  // read by step: 0 gives null and keeps the dialog's own placing, 1 gives `topLeft`, 2 gives
  // `bottom`. A further step would need an entry here as well as its content below.
  return (
    <TcModal
      visible={visible}
      maskOpacity={0}
      wrapStyle={styles.dim}
      style={[null, styles.topLeft, styles.bottom][currentGuide]}
    >
      {currentGuide === 0 ? (
        <Bubble text={'新版界面大揭秘\n可在设置里切换界面显示哦～'} onPress={() => setStep(1)} />
      ) : null}
      {currentGuide === 1 ? (
        <>
          <Image source={require('@assets/img/home/styleV2/me_icon.png')} style={sized(80, 80)} />
          <Image source={require('@assets/img/home/guide/line1.png')} style={styles.line1} />
          <Bubble text={'我的移动到这里啦~ \n个人信息、系统设置等功能'} onPress={() => setStep(2)} />
        </>
      ) : null}
      {currentGuide === 2 ? <GamesTabStep onPress={() => onFinishGudie?.()} /> : null}
    </TcModal>
  );
}

/**
 * The text is the Chinese source, line break included, and is translated here, so callers pass it
 * untranslated.
 */
function Bubble({ text, onPress }: { text: string; onPress: () => void }) {
  // The figure is 233 high and starts 70 above the bubble, so it ends at 163, just past the
  // bubble's 150. The button begins at 150 + 40 = 190 and stays clear of it.
  return (
    <View>
      <GradientView colorsArray={violet} style={styles.bubble}>
        <Text style={styles.text}>{tranlationText(text)}</Text>
      </GradientView>
      <Image source={require('@assets/img/home/guide/guide_wolf.png')} style={styles.mascot} />
      <Button onPress={onPress} />
    </View>
  );
}

function GamesTabStep({ onPress }: { onPress: () => void }) {
  // A fragment, so that both blocks become direct children of the dialog's content, which `bottom`
  // lays out as a row. The games and the tab are mere pictures and let touches through; the words
  // can't do so, because they hold the button.
  return (
    <>
      <View style={styles.words}>
        <GradientView colorsArray={violet} style={[styles.bubble, styles.smallBubble]}>
          <Text style={[styles.text, typed(26)]}>{tranlationText('好玩的游戏都在这里啦\n快来看看吧~')}</Text>
        </GradientView>
        <Button onPress={onPress} />
        <Image source={require('@assets/img/home/guide/line2.png')} style={styles.line2} />
      </View>
      <View pointerEvents="none" style={styles.games}>
        {gameRows.map((row) => (
          <View key={row.length} style={styles.gameRow}>
            {row.map(({ source, size }, place) => (
              <Image key={place} source={source} style={sized(size, size)} />
            ))}
          </View>
        ))}
        <View style={styles.tab}>
          <Image
            source={require('@assets/img/tabbar/v2/tabFour.png')}
            resizeMode="contain"
            style={sized(124, 46)}
          />
          <Text style={styles.tabLabel}>{tranlationText('游戏')}</Text>
        </View>
      </View>
    </>
  );
}

function Button({ onPress }: { onPress: () => void }) {
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.button}>
      <Text style={[styles.text, typed(26)]}>{tranlationText('我知道了')}</Text>
    </TouchableOpacity>
  );
}

/**
 * `as const` keeps 'center' a literal; as a plain string it wouldn't fit the style types once
 * spread.
 */
const rim = { borderWidth: 1, borderColor: colors.onMain, justifyContent: 'center' } as const;

/**
 * `smallBubble` has to follow `bubble` in a style list: it replaces the size and the left padding
 * and keeps rim and corners. In the last step the line runs from 248 to 408, 88 past the bubble's
 * 320, and so reaches into the games, which their negative margin starts at 320 - 44 = 276.
 */
const styles = StyleSheet.create({
  dim: { backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  // The window of a dialog reaches under the status bar on Android, too.
  topLeft: { position: 'absolute', top: NAV_PADDING + scaleSizeW(10), left: scaleSizeW(25) },
  bottom: {
    position: 'absolute',
    bottom: NAV_BOTTOM,
    left: scaleSizeW(50),
    flexDirection: 'row',
    alignItems: 'flex-end',
  },
  bubble: { ...sized(620, 150), ...rim, paddingLeft: scaleSizeW(30), borderRadius: scaleSizeW(20) },
  smallBubble: { ...sized(320, 120), paddingLeft: scaleSizeW(26) },
  text: { ...typed(28), color: colors.onMain },
  mascot: { ...sized(202, 233), position: 'absolute', right: 0, top: -scaleSizeW(70) },
  button: {
    ...sized(160, 60),
    ...rim,
    marginTop: scaleSizeW(40),
    alignSelf: 'center',
    alignItems: 'center',
    borderRadius: radii.round,
  },
  line1: { ...sized(22, 92), marginLeft: scaleSizeW(30) },
  words: { marginBottom: scaleSizeW(60) },
  line2: { ...sized(160, 54), position: 'absolute', left: scaleSizeW(248), bottom: -scaleSizeW(14) },
  games: { width: scaleSizeW(396), marginLeft: -scaleSizeW(44), alignItems: 'center', gap: scaleSizeW(24) },
  gameRow: { flexDirection: 'row', alignItems: 'flex-end', gap: scaleSizeW(32) },
  tab: {
    ...sized(124, 124),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSizeW(24),
    backgroundColor: colors.card,
  },
  tabLabel: { ...typed(22), marginTop: scaleSizeW(4), color: colors.text },
});
