/*
 * Shows the leftover games in a sheet at the bottom of the screen and reports the one picked.
 * `WaitingDialog` takes the caller's wish as `wanted` and hands its child the `visible` that the
 * sheet obeys. A pick closes the sheet first and parks the choice in `afterClose`, which the
 * modal's `onAnimationEnd` drives, so the caller's `onClose` has to lower `visible` for the choice
 * to go through.
 */
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { BOTTOM_PADDING, WINDOW_HEIGHT, WINDOW_WIDTH } from '@/core/utils/sizes';
import { TcModal } from '@/ui/dialog/TcModal';
import { useAfterClose } from '@/ui/dialog/useAfterClose';
import { WaitingDialog } from '@/ui/dialog/WaitingDialog';
import { colors, dimmingMask, radii } from '@/ui/theme/theme';
import { bold, spread, typed } from '../parts/looks';
import { FunGameTile } from '../shared/FunGameTile';
import { poolGame } from '../shared/funGameEntries';
import type { HigType } from '../state/higGameState';
import { gameGrid } from './LobbyHeader';

interface MoreGamesModalProps {
  visible: boolean;
  games: readonly HigType[];
  /** After the sheet has gone. */
  onPress: (action: 'checkAction', game: HigType) => void;
  onClose: () => void;
}

/** The games that the lobby's grid has no room for. */
export function MoreGamesModal(props: MoreGamesModalProps) {
  // The later `visible` overrides the one in the spread props, so the sheet follows the dialog
  // wrapper and not the caller directly.
  return (
    <WaitingDialog name="MoreGamesModal" wanted={props.visible}>
      {(visible) => <Sheet {...props} visible={visible} />}
    </WaitingDialog>
  );
}

function Sheet({ visible, games, onPress, onClose }: MoreGamesModalProps) {
  const afterClose = useAfterClose();
  // Closing by the text button or the modal itself calls `onClose` alone; only this path leaves an
  // action behind for after the animation.
  const pick = (game: HigType) => {
    onClose();
    afterClose.hold(() => onPress('checkAction', game));
  };
  // The pool game gets no tile even if `games` holds it, so a list of that one game gives an empty
  // grid.
  return (
    <TcModal
      takesLateTaps
      visible={visible}
      easeElastic={false}
      onClose={onClose}
      onAnimationEnd={afterClose.onAnimationEnd}
      maskStyle={dimmingMask}
      wrapStyle={styles.bottom}
      style={styles.sheet}
    >
      <View style={styles.head}>
        <Text style={styles.title}>{tranlationText('更多游戏')}</Text>
        <TouchableOpacity accessibilityRole="button" hitSlop={12} onPress={onClose}>
          <Text style={styles.close}>{tranlationText('收起')}</Text>
        </TouchableOpacity>
      </View>
      <ScrollView bounces={false} style={styles.games} contentContainerStyle={gameGrid}>
        {games
          .filter(({ type }) => type !== poolGame.type)
          .map((game) => (
            <FunGameTile key={game.type} game={game} name={tranlationText(game.name)} onPress={pick} />
          ))}
      </ScrollView>
    </TcModal>
  );
}

/**
 * The list grows with its content up to 60% of the window, 480 of a height of 800 for example, and
 * scrolls beyond that.
 */
const styles = StyleSheet.create({
  bottom: { justifyContent: 'flex-end' },
  sheet: {
    width: WINDOW_WIDTH,
    paddingBottom: BOTTOM_PADDING + scaleSizeW(30),
    borderTopLeftRadius: radii.sheet,
    borderTopRightRadius: radii.sheet,
    backgroundColor: colors.card,
  },
  head: { ...spread, height: scaleSizeW(110), paddingHorizontal: scaleSizeW(40) },
  title: bold(32, colors.strong),
  close: typed(26, colors.secondary),
  games: { maxHeight: WINDOW_HEIGHT * 0.6 },
});
