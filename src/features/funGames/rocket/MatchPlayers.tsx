/*
 * Draws a finished rocket match as one row of players with the user's result in the middle. The
 * order of `players` makes the layout: the result plate follows the second entry, whoever that is.
 * Whether it says victory or defeat is worked out from the same list and `uid`, which also pick
 * out the user's own name in yellow.
 */
import { Fragment } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { UserPicture } from '@/ui/pictures/UserPicture';
import { centred } from '@/ui/theme/theme';
import { lettering, round, typed } from '../parts/looks';
import { PictureButton, Plate } from '../parts/pictures';
import { hasWon, isUser, type RocketPlayer } from './matchLooks';

interface MatchPlayersProps {
  /** By rank. */
  players: readonly RocketPlayer[];
  /**
   * May be undefined while the user is not known; it is then passed on as it is to `hasWon` and
   * `isUser`.
   */
  uid: string | number | undefined;
  onPressUser: (player: RocketPlayer) => void;
}

export const YELLOW = '#FFE400';

/**
 * Rank 1 is left out on purpose: a rank that is missing here gets the first-rank badge and its
 * taller style. That covers any unexpected rank as well.
 */
const lowerRanks: Record<number, number | undefined> = {
  2: require('@assets/img/fun_games/rocket/rank2.png'),
  3: require('@assets/img/fun_games/rocket/rank3.png'),
  4: require('@assets/img/fun_games/rocket/rank4.png'),
};

/** The winners, the user's result, the losers. */
export function MatchPlayers({ players, uid, onPressUser }: MatchPlayersProps) {
  const isVictory = hasWon(players, uid);
  // With four players the plate stands between the second and the third, two on either side. With
  // fewer than two it is not drawn at all. The index serves as key, which suits a row whose cells
  // hold no state of their own here.
  return (
    <View style={styles.row}>
      {players.map((player, index) => (
        <Fragment key={index}>
          <View style={styles.player}>
            <Image
              source={lowerRanks[player.rank] ?? require('@assets/img/fun_games/rocket/rank1.png')}
              style={lowerRanks[player.rank] ? styles.rank : styles.firstRank}
            />
            <PictureButton
              testID="rocket-player"
              picture={require('@assets/img/fun_games/rocket/avatar_frame.png')}
              label={player.name}
              onPress={() => onPressUser(player)}
              style={styles.frame}
            >
              <UserPicture uri={player.image} showLoading style={styles.avatar} />
            </PictureButton>
            <Text numberOfLines={1} style={[styles.name, isUser(player, uid) && styles.own]}>
              {player.name ?? ''}
            </Text>
          </View>
          {index === 1 ? (
            <Plate
              picture={
                isVictory
                  ? require('@assets/img/fun_games/rocket/victory.png')
                  : require('@assets/img/fun_games/rocket/defeat.png')
              }
              style={styles.result}
            >
              <Text style={styles.resultText}>{tranlationText(isVictory ? '胜利' : '失败')}</Text>
            </Plate>
          ) : null}
        </Fragment>
      ))}
    </View>
  );
}

/**
 * The row aligns its children at the bottom, so the first badge, 56 high against 42, rises 14
 * units above the others while frames and names stay level.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'center' },
  player: { width: scaleSizeW(128), alignItems: 'center' },
  firstRank: sized(56, 56),
  rank: sized(56, 42),
  frame: { ...sized(100), ...centred },
  avatar: round(86),
  name: { ...typed(22), maxWidth: scaleSizeW(120), marginTop: scaleSizeW(6) },
  own: { color: YELLOW },
  result: {
    ...sized(136, 136),
    marginBottom: scaleSizeW(24),
    paddingBottom: scaleSizeW(8),
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  resultText: lettering(28, 'rgba(20, 10, 70, 0.6)'),
});
