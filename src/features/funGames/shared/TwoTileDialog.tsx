/*
 * The common frame of the dialogs that offer two picture tiles and a cancel button.
 * `TwoTileDialog` asks `WaitingDialog` for its turn and passes the visibility granted there to
 * `Frame`. A tap on a tile has the caller hide the dialog and holds the tile's action; the end of
 * the closing animation goes to `useAfterClose`, which lets the action run. The caller owns the
 * visibility, so `cancelFunc` must turn `visible` off, or nothing closes.
 */
import { Image, ImageBackground, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { TcModal } from '@/ui/dialog/TcModal';
import { useAfterClose } from '@/ui/dialog/useAfterClose';
import { WaitingDialog } from '@/ui/dialog/WaitingDialog';
import { colors, radii } from '@/ui/theme/theme';

interface DialogTile {
  /**
   * A bundled picture, as `require` gives it.
   */
  picture: number;
  label: string;
  /** Runs once the dialog has gone; of several taps the last one counts. */
  onChosen: () => void;
}

interface TwoTileDialogProps {
  /** Its mark as the current dialog. It waits while another one has that mark. */
  name: string;
  visible?: boolean;
  title?: string;
  /**
   * The labels serve as React keys, so the two must differ.
   */
  tiles: readonly [DialogTile, DialogTile];
  /**
   * At the end of the opening animation, not at the moment `visible` turns true.
   */
  onShown?: () => void;
  /** A tap on the cancel button, before `cancelFunc`. */
  onCancel: () => void;
  cancelFunc?: () => void;
}

/** A game's name, two ways to go on, and a way out. Neither the mask nor the back key closes it. */
export function TwoTileDialog(props: TwoTileDialogProps) {
  // `visible` stands after the spread on purpose: the value from `WaitingDialog` has to replace
  // the caller's wish, or a waiting dialog would show at once.
  return (
    <WaitingDialog name={props.name} wanted={Boolean(props.visible)}>
      {(visible) => <Frame {...props} visible={visible} />}
    </WaitingDialog>
  );
}

function Frame({ visible, title, tiles, onShown, onCancel, cancelFunc }: TwoTileDialogProps) {
  const afterClose = useAfterClose();
  // Called at the end of both animations, with true for opening and false for closing.
  // `afterClose` has to hear of both, so it's called outside the condition.
  const onAnimationEnd = (shown: boolean) => {
    if (shown) onShown?.();
    afterClose.onAnimationEnd(shown);
  };

  return (
    <TcModal takesLateTaps visible={visible} onAnimationEnd={onAnimationEnd} wrapStyle={styles.dim}>
      <ImageBackground source={require('@assets/img/fun_games/dialog/background.png')} style={styles.panel}>
        <Text numberOfLines={1} style={styles.title}>
          {tranlationText(title)}
        </Text>
        <View style={styles.tiles}>
          {tiles.map(({ picture, label, onChosen }) => (
            <TouchableOpacity
              key={label}
              accessibilityRole="button"
              activeOpacity={0.8}
              onPress={() => {
                // Hides first and holds the action for later, so that whatever the action opens
                // doesn't meet a dialog still on screen.
                cancelFunc?.();
                afterClose.hold(onChosen);
              }}
            >
              <Image source={picture} style={styles.picture} />
              <Text style={styles.label}>{tranlationText(label)}</Text>
            </TouchableOpacity>
          ))}
        </View>
      </ImageBackground>
      <TouchableOpacity
        accessibilityRole="button"
        onPress={() => {
          // Nothing is held here: cancelling is reported at once and then closes.
          onCancel();
          cancelFunc?.();
        }}
        style={styles.cancel}
      >
        <Text style={styles.cancelText}>{tranlationText('取消')}</Text>
      </TouchableOpacity>
    </TcModal>
  );
}

const whiteBold = { color: colors.onMain, fontWeight: 'bold', textAlign: 'center' } as const;

/**
 * `label` lies over the bottom of its tile's picture. The line height of `title` is also its whole
 * height, which sets where the tiles begin.
 */
const styles = StyleSheet.create({
  dim: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  panel: { width: scaleSizeW(600), height: scaleSizeW(500) },
  title: {
    ...whiteBold,
    marginHorizontal: scaleSizeW(60),
    fontSize: setSpText(46),
    lineHeight: scaleSizeW(130),
    textShadowColor: '#1F2A8C',
    textShadowOffset: { width: 0, height: 2 },
    textShadowRadius: 3,
  },
  tiles: { marginTop: scaleSizeW(45), flexDirection: 'row', justifyContent: 'center', gap: scaleSizeW(26) },
  picture: { width: scaleSizeW(240), height: scaleSizeW(260) },
  label: {
    ...whiteBold,
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: scaleSizeW(24),
    fontSize: setSpText(34),
  },
  cancel: {
    marginTop: scaleSizeW(40),
    width: scaleSizeW(240),
    height: scaleSizeW(76),
    alignSelf: 'center',
    justifyContent: 'center',
    borderRadius: radii.round,
    backgroundColor: colors.card,
  },
  cancelText: { fontSize: setSpText(30), fontWeight: '600', color: colors.deep, textAlign: 'center' },
});
