/*
 * Draws one cell of a grid of games: the icon, a mark on it for games that can be trained in, and
 * the name below. It keeps no state and hands the whole game back on a tap, so the caller decides
 * where that leads.
 */
import { type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText, sized } from '@/core/utils/screen';
import { FastImage } from '@/ui/pictures/FastImage';
import { centred } from '@/ui/theme/theme';
import { typed } from '../parts/looks';
import type { HigType } from '../state/higGameState';

interface FunGameTileProps {
  /**
   * Its own name is the default for `name`, so a translated or shortened one can be passed without
   * changing the game.
   */
  game: HigType;
  /** In place of the name as it was sent. */
  name?: string;
  /**
   * Of the name only, for instance on a dark background.
   */
  color?: string;
  onPress: (game: HigType) => void;
  style?: StyleProp<ViewStyle>;
}

/** A game's icon and name; one with a training mode is marked. Four fit in a row. */
export function FunGameTile({ game, name = game.name, color = '#272727', onPress, style }: FunGameTileProps) {
  // A game without an icon address, or with an empty one, gets a null source beside the bundled
  // placeholder. The mark needs `trainable` to be exactly true.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      onPress={() => onPress(game)}
      style={[styles.cell, style]}
    >
      <FastImage
        source={game.icon ? { uri: game.icon } : null}
        defaultSource={require('@assets/img/home/styleV3/game_placeholder.png')}
        style={styles.icon}
      >
        {game.trainable === true ? (
          <View style={styles.trainable}>
            <Text style={styles.trainableText}>{tranlationText('练')}</Text>
          </View>
        ) : null}
      </FastImage>
      <Text numberOfLines={1} style={[styles.name, { color }]}>
        {name}
      </Text>
    </TouchableOpacity>
  );
}

/**
 * Four cells take 648 of width. The icon fills 102 of the 142 in height, and the name gets the
 * rest.
 */
const styles = StyleSheet.create({
  cell: {
    ...sized(162, 142),
    marginBottom: scaleSizeW(30),
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  icon: { ...sized(102, 102), borderRadius: scaleSizeW(20) },
  trainable: {
    ...sized(30, 30),
    ...centred,
    alignSelf: 'flex-end',
    borderTopRightRadius: scaleSizeW(14),
    borderBottomLeftRadius: scaleSizeW(12),
    backgroundColor: '#FFE03A',
  },
  trainableText: { fontSize: setSpText(18), fontWeight: 'bold', color: '#6B4300' },
  name: typed(24),
});
