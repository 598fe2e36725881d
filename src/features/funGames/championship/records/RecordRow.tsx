/*
 * Draws one finished match: a title line with result and date, and the players' pictures below.
 * The match itself carries ids, so names and pictures are looked up in the store map of the row's
 * kind. The row and each picture are separate buttons, one for the record and one for the profile.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { formatDate } from '@/core/utils/dateUtils';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { textOf } from '@/core/utils/values';
import { UserPicture } from '@/ui/pictures/UserPicture';
import { bold, inRow, round, typed } from '../../parts/looks';
import { PictureButton } from '../../parts/pictures';
import type { RecordKind } from '../../state/championshipActions';
import type { MatchPlayer, MatchRecord } from '../../state/higGameState';
import { poolColors } from '../poolLooks';
import { getNumberOne, getRewardInfo, playerIdsOf } from './matchResults';

/**
 * The page supplies both, already throttled, so the row calls them directly.
 */
export interface RecordTaps {
  openRecordDetail: (record: MatchRecord, kind: RecordKind) => void;
  onPressProfile: (user: MatchPlayer) => void;
}

interface RecordRowProps extends RecordTaps {
  record: MatchRecord;
  kind: RecordKind;
}

/**
 * This is the picture's 200 plus the margin of 20 above it. Change it together with the row style,
 * or the list's positions drift from what is drawn.
 */
export const RECORD_ROW_HEIGHT = scaleSizeW(220);

/**
 * An undefined id gives an undefined user without touching the map, so a record without a number
 * one needs no check of its own.
 */
const usePlayer = (kind: RecordKind, id: string | undefined) =>
  useAppSelector(({ higGame }) => (id === undefined ? undefined : higGame[`${kind}UserInfoMaps`].get(id)));

export function RecordRow({ record, kind, openRecordDetail, onPressProfile }: RecordRowProps) {
  const ownId = useAppSelector(({ userInfoReducer }) => userInfoReducer.data?.id ?? '');
  // The champion also decides the frame below: without one, no player is marked.
  const champion = usePlayer(kind, getNumberOne(record));
  // This text is for the public list; the own list shows the user's reward instead, worked out
  // from ownId.
  const outcome = champion ? `冠军：${textOf(champion.name)}` : '平局';
  return (
    <PictureButton
      holdsButtons
      picture={require('@assets/img/fun_games/pool/record_row.png')}
      onPress={() => openRecordDetail(record, kind)}
      style={styles.row}
    >
      <View style={styles.titleLine}>
        <Text style={styles.title}>{tranlationText('8人赏金挑战赛')}</Text>
        <Text numberOfLines={1} style={styles.result}>
          {tranlationText(kind === 'record' ? getRewardInfo(record, ownId) : outcome)}
        </Text>
        <Text style={styles.date}>{formatDate(record.create_time, 'yyyy/MM/dd')}</Text>
      </View>
      <View style={styles.players}>
        {playerIdsOf(record).map((id, place) => (
          <Player
            key={place}
            kind={kind}
            id={id}
            isNumberOne={place === 0 && Boolean(champion)}
            onPress={onPressProfile}
          />
        ))}
      </View>
    </PictureButton>
  );
}

interface PlayerProps {
  kind: RecordKind;
  id: string;
  /**
   * True for place 0 when there is a champion, so it relies on playerIdsOf putting the winner
   * first.
   */
  isNumberOne: boolean;
  onPress: RecordTaps['onPressProfile'];
}

function Player({ kind, id, isNumberOne, onPress }: PlayerProps) {
  const user = usePlayer(kind, id);
  // A player without loaded info leaves no gap: ids 7 and 8 with only 7 known give one picture.
  if (!user) return null;
  return (
    <TouchableOpacity
      testID="record-player"
      accessibilityRole="button"
      accessibilityLabel={textOf(user.name)}
      onPress={() => onPress(user)}
    >
      <UserPicture uri={user.image} style={styles.avatar} />
      {isNumberOne ? (
        <Image
          testID="number-one"
          source={require('@assets/img/fun_games/pool/number_one.png')}
          style={styles.frame}
        />
      ) : null}
    </TouchableOpacity>
  );
}

/**
 * The padding of 26 on each side leaves 638 of 690, and eight avatars of 68 with seven gaps of 13
 * need 635, so larger values would overflow. The frame is 84 wide, 16 more than an avatar, and its
 * left offset of 8 centres it; it reaches 8 below and 32 above.
 */
const styles = StyleSheet.create({
  row: {
    ...sized(690, 200),
    alignSelf: 'center',
    marginTop: scaleSizeW(20),
    paddingHorizontal: scaleSizeW(26),
  },
  titleLine: { ...inRow, height: scaleSizeW(70), gap: scaleSizeW(16) },
  title: bold(26),
  result: { ...bold(24, poolColors.gold), flex: 1 },
  date: typed(22, poolColors.pale),
  players: { ...inRow, marginTop: scaleSizeW(36), gap: scaleSizeW(13) },
  avatar: round(68),
  frame: { ...sized(84, 108), position: 'absolute', left: -scaleSizeW(8), bottom: -scaleSizeW(8) },
});
