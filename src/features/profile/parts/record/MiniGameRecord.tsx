import { StyleSheet, Text, View } from 'react-native';
import { Constant } from '@/constants/constant';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import type { ProfileUser } from '@/socialData/serverUser';
import { HeaderTitle } from '@/ui/page/HeaderTitle';
import { FastImage } from '@/ui/pictures/FastImage';
import { GREY, lookOf } from '../look';
import { MeHeading } from '../MeHeading';
import { pictureAt } from '../pictures';
import { SectionNote } from '../SectionPanel';
import { sortMiniGameDatas } from './records';

const TITLE = '小游戏战绩';

type Game = ReturnType<typeof sortMiniGameDatas>[number];

interface MiniGameRecordProps {
  miniGameData: ProfileUser['mini_game_datas'];
  mode: string;
  /** Laid out as a row of the Me tab, not as a panel of the profile page. */
  onMeTab?: boolean;
}

export function MiniGameRecord({ miniGameData, mode, onMeTab }: MiniGameRecordProps) {
  const games = sortMiniGameDatas(miniGameData?.pop);
  if (onMeTab) return <OwnGames games={games} />;
  if (games.length === 0) {
    return <SectionNote title={TITLE} mode={mode} text={tranlationText('该用户还没有小游戏战绩')} />;
  }
  return (
    <>
      <HeaderTitle title={TITLE} mode={mode} />
      <Grid games={games} mode={mode} sizes={profileSizes} />
    </>
  );
}

/** The Me tab names and pictures games by the catalogue, and leaves out those that it lacks. */
function OwnGames({ games }: { games: Game[] }) {
  const catalogue = useAppSelector(({ myFight }) => myFight.miniGame);
  const known = games.flatMap((game) => {
    const entry = catalogue.get(game.gameType);
    return entry ? [{ ...game, name: entry.name, icon: entry.icon }] : [];
  });
  return (
    <>
      <MeHeading icon={require('@assets/img/profile/me/mini_game.png')} title={TITLE} />
      {known.length > 0 ? (
        <Grid games={known} mode={Constant.LIGHT} sizes={meSizes} />
      ) : (
        <Text style={styles.none}>{tranlationText('用户还没有小游戏战绩')}</Text>
      )}
    </>
  );
}

/** In points. */
const meSizes = { icon: 40, cell: 50, row: 55, onlyRow: 60 };
const profileSizes = {
  icon: scaleSizeW(94),
  cell: scaleSizeW(94),
  row: scaleSizeW(120),
  onlyRow: scaleSizeW(100),
};

function Grid({ games, mode, sizes }: { games: Game[]; mode: string; sizes: typeof meSizes }) {
  const rows = Math.ceil(games.length / 3);
  const { text, note } = lookOf(mode);
  const noteStyle = [styles.note, { color: note }];
  return (
    <View
      style={[
        styles.grid,
        { height: rows > 1 ? rows * sizes.row : sizes.onlyRow, rowGap: sizes.row - sizes.cell },
      ]}
    >
      {games.map((game, index) => (
        <View key={index} style={[styles.cell, { height: sizes.cell }]}>
          <View>
            <FastImage
              source={pictureAt(game.icon)}
              defaultSource={require('@assets/img/profile/mini_game_profile.png')}
              style={[styles.icon, { width: sizes.icon, height: sizes.icon }]}
            />
            <Text style={styles.level}>{`Lv.${game.level}`}</Text>
          </View>
          <View style={styles.lines}>
            <Text numberOfLines={1} style={[styles.name, { color: text }]}>
              {tranlationText(game.name)}
            </Text>
            <Text numberOfLines={1} style={noteStyle}>{`${tranlationText('场次')}:${game.games}`}</Text>
            <Text numberOfLines={1} style={noteStyle}>{`${tranlationText('胜率')}:${game.rate}%`}</Text>
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  none: { lineHeight: 50, fontSize: setSpText(24), textAlign: 'center', color: GREY },
  grid: { marginLeft: scaleSizeW(26), flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: scaleSizeW(240), flexDirection: 'row', alignItems: 'center' },
  icon: { borderRadius: scaleSizeW(20) },
  level: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    paddingHorizontal: scaleSizeW(6),
    borderRadius: scaleSizeW(10),
    overflow: 'hidden',
    fontSize: setSpText(16),
    color: '#FFFFFF',
    backgroundColor: '#62D3DC',
  },
  lines: { flex: 1, marginHorizontal: scaleSizeW(10) },
  name: { fontSize: setSpText(22), lineHeight: setSpText(32), fontWeight: '500' },
  note: { fontSize: setSpText(20), lineHeight: setSpText(28) },
});
