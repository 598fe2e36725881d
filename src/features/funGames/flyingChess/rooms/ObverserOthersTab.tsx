/*
 * A button that unfolds a panel of entries and reports the chosen entry's `type` to its owner. One
 * animated value from 0 to 1 drives the arrow, the panel's height and opacity, and the rows'
 * heights, so they move as one. A separate boolean says at once whether the panel counts as open,
 * ahead of the animation. The choice is kept here and is not read back from the owner.
 */
import { useState } from 'react';
import { Animated, Easing, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { colors, radii, shadows } from '@/ui/theme/theme';
import { bold, inRow, spread, typed } from '../../parts/looks';
import { PictureButton } from '../../parts/pictures';

/**
 * `index` identifies the entry and is its place in the list; `type` is what the owner receives,
 * null included.
 */
interface TypeEntry {
  index: number;
  type: number | null;
  name: string;
}

interface ObverserOthersTabProps {
  typeList: readonly TypeEntry[];
  selectGameLevelFunc: (type: number | null) => void;
}

/**
 * Shared by the rows and the panel, so the open panel fits its rows exactly: three entries make
 * 162 design units.
 */
const ROW_HEIGHT = scaleSizeW(54);
const CHOSEN = '#5076ff';

/** The drop-down of the number of players. It keeps its own choice. */
export function ObverserOthersTab({ typeList, selectGameLevelFunc }: ObverserOthersTabProps) {
  const [showModelScreen, setShowModelScreen] = useState(false);
  const [currentModelID, setCurrentModelID] = useState(0);
  // Despite its name this is the share of unfolding, not a height. The initialiser makes it once,
  // so renders don't restart the motion.
  const [screenHeight] = useState(() => new Animated.Value(0));
  // Scales a full height by that share. Halfway, a row of 54 is 27 high and a panel of three rows
  // is 81.
  const upTo = (height: number) => Animated.multiply(screenHeight, height);
  const rotateX = screenHeight.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });

  // The boolean changes first, so the entries stop taking taps as soon as closing begins. The
  // native driver can't animate `height`, hence `useNativeDriver: false`. Starting a new timing on
  // the same value replaces the running one, so a quick second tap turns back from the height
  // reached.
  const showModel = (open: boolean) => {
    setShowModelScreen(open);
    Animated.timing(screenHeight, {
      toValue: Number(open),
      duration: 100,
      easing: Easing.linear,
      useNativeDriver: false,
    }).start();
  };
  // Also reports an entry that was already chosen; the room list then loads again.
  const onPressScreenItem = ({ index, type }: TypeEntry) => {
    setCurrentModelID(index);
    showModel(false);
    selectGameLevelFunc(type);
  };

  // The panel stays mounted when folded. At height 0 its rows are clipped by `overflow`, disabled,
  // and hidden from assistive technology.
  return (
    <View style={styles.place}>
      <PictureButton
        testID="player-count"
        picture={require('@assets/img/fun_games/chess/button_blue.png')}
        onPress={() => showModel(!showModelScreen)}
        style={styles.button}
      >
        <Text style={styles.current}>{typeList[currentModelID]?.name}</Text>
        <Animated.Image
          source={require('@assets/img/fun_games/chess/arrow.png')}
          style={[styles.arrow, { transform: [{ rotateX }] }]}
        />
      </PictureButton>
      <Animated.View
        aria-hidden={!showModelScreen}
        style={[styles.panel, { height: upTo(ROW_HEIGHT * typeList.length), opacity: screenHeight }]}
      >
        {typeList.map((entry) => {
          // An unchosen marker is painted in the panel's own colour instead of being left out, so
          // the names keep one left edge.
          const isChosen = entry.index === currentModelID;
          return (
            <TouchableOpacity
              key={entry.index}
              accessibilityRole="menuitem"
              disabled={!showModelScreen}
              onPress={() => onPressScreenItem(entry)}
            >
              <Animated.View style={[styles.row, { height: upTo(ROW_HEIGHT) }]}>
                <View style={[styles.marker, { backgroundColor: isChosen ? CHOSEN : colors.card }]} />
                <Text style={typed(26, isChosen ? CHOSEN : '#9B9B9B')}>{entry.name}</Text>
              </Animated.View>
            </TouchableOpacity>
          );
        })}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: scaleSizeW(12), left: scaleSizeW(30) },
  button: { ...sized(180, 64), ...spread, paddingHorizontal: scaleSizeW(24) },
  current: bold(28),
  arrow: sized(26),
  panel: { ...shadows.floating, overflow: 'hidden', borderRadius: radii.small, backgroundColor: colors.card },
  row: { ...inRow, paddingLeft: scaleSizeW(16), gap: scaleSizeW(14) },
  marker: { ...sized(6, 24), borderRadius: radii.round },
});
