/*
 * Shows a heading and a medal for each rank that honoursOf takes from the user's mini-game data.
 * The ranks carry only a game type, so the names come from the catalogue in the store. Each item
 * picks its medal and colour by level and writes the place both on the medal and in a line below.
 */
import { memo } from 'react';
import { Image, ImageBackground, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { WINDOW_WIDTH } from '@/core/utils/sizes';
import type { ProfileUser } from '@/socialData/serverUser';
import { lookOf } from '../../parts/look';
import { SectionNote } from '../../parts/SectionPanel';
import { type GameRank, honoursOf } from '../../state/GameRank';

/** The user's places among the best hundred of each mini-game. */
export const Honours = memo(function Honours(props: { games: ProfileUser['mini_game_datas']; mode: string }) {
  const { games, mode } = props;
  // Read through a selector, so names appear once the catalogue is there. Until then, or for an
  // unknown game, a medal is shown without its name.
  const catalogue = useAppSelector(({ myFight }) => myFight.miniGame);
  // The note needs a list that exists and is empty. While the data are missing the length is
  // undefined, not 0, so the profile doesn't claim that there are no honours.
  return (
    <>
      <View style={styles.heading}>
        <Image source={require('@assets/img/profile/honours.png')} style={styles.icon} />
        <Text style={[styles.title, { color: lookOf(mode).text }]}>{tranlationText('荣誉奖励')}</Text>
      </View>
      {games?.rank?.all?.length === 0 ? (
        <SectionNote mode={mode} text={tranlationText('暂未获取任何荣誉')} />
      ) : null}
      <View style={styles.medals}>
        {honoursOf(games).map((rank, index) => (
          <HonorItem key={index} rank={rank} name={catalogue.get(rank.gameType ?? '')?.name} mode={mode} />
        ))}
      </View>
    </>
  );
});

/**
 * rankLevel is the index into this list, so the order matters: level 0 takes the first medal.
 */
const tiers = [
  { medal: require('@assets/img/profile/honour_0.png'), color: '#f3ffa4' },
  { medal: require('@assets/img/profile/honour_1.png'), color: '#fff' },
  { medal: require('@assets/img/profile/honour_2.png'), color: '#d8a268' },
];

function HonorItem({
  rank: { rank, rankLevel },
  name,
  mode,
}: {
  rank: GameRank;
  name?: string;
  mode: string;
}) {
  // A level outside 0 to 2 finds no tier. The place is then drawn without a medal or a colour of
  // its own instead of throwing.
  const tier = tiers[rankLevel];
  const { text, note } = lookOf(mode);
  // The sentence is translated with its placeholder still in it, so one entry serves all places;
  // the number goes in afterwards, and 12 gives 全区第12名.
  return (
    <View style={styles.cell}>
      <ImageBackground source={tier?.medal} style={styles.medal}>
        <Text style={[styles.place, { color: tier?.color }]}>{rank}</Text>
      </ImageBackground>
      <Text numberOfLines={1} style={[styles.line, { color: text }]}>
        {tranlationText(name)}
      </Text>
      <Text style={[styles.line, { color: note }]}>
        {tranlationText('全区第%1$s名').replace('%1$s', String(rank))}
      </Text>
    </View>
  );
}

/**
 * The 80 are the two side margins of the medals' row. Dividing by 4.2 instead of 4 leaves about a
 * twentieth of the row free, so rounding can't push the fourth cell onto the next line.
 */
const CELL = (WINDOW_WIDTH - scaleSizeW(80)) / 4.2;
const MEDAL = CELL - scaleSizeW(30);

const styles = StyleSheet.create({
  heading: {
    height: scaleSizeW(70),
    marginTop: scaleSizeW(20),
    paddingLeft: scaleSizeW(30),
    flexDirection: 'row',
    alignItems: 'center',
  },
  icon: { width: scaleSizeW(36), height: scaleSizeW(36), marginRight: scaleSizeW(10) },
  title: { fontSize: setSpText(28), fontWeight: '600' },
  medals: { marginHorizontal: scaleSizeW(40), flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: CELL, height: CELL + 25, alignItems: 'center' },
  medal: { width: MEDAL, height: MEDAL, alignItems: 'center', justifyContent: 'center' },
  place: { marginBottom: scaleSizeW(8), fontSize: setSpText(34), fontWeight: 'bold' },
  line: { fontSize: setSpText(22), lineHeight: setSpText(32) },
});
