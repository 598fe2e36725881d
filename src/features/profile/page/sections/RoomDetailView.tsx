import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Constant } from '@/constants/constant';
import { enterRoom, rnEnterNativeRoom } from '@/core/host/rnToNativeUtils';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { getCoverSource } from '@/features/voiceRoom/shared/roomCover';
import { useRoomTypeNames } from '@/features/voiceRoom/shared/useRoomLookups';
import type { CurrentRoom } from '@/socialData/serverUser';
import { PillButton } from '@/ui/controls/PillButton';
import { useTouristGate } from '@/ui/hooks/useTouristGate';
import type { PictureSource } from '@/ui/pictures/CachedImage';
import { FastImage } from '@/ui/pictures/FastImage';
import { Glyph } from '../../parts/Glyph';
import { lookOf } from '../../parts/look';
import { defaultUser } from '../../parts/pictures';
import { SectionPanel } from '../../parts/SectionPanel';

const numberedRooms = new Set(['pair', 'fm', 'audio', 'privacy', 'sud_match', 'sud_high', 'sud_battle']);

const zuvoverePicture: PictureSource = require('@assets/img/profile/zuvovere_profile.png');

function followInto({ level = '', room_id = '' }: CurrentRoom): void {
  // Nobody can join a mini-game for two: the host picks a room of the game hall.
  if (level.includes('game_')) rnEnterNativeRoom('', '', Constant.GAME_TYPE_GAME_HALL);
  else {
    const from = level === Constant.GAME_TYPE_AUDIO ? { enter_room_from: 'profile跟房' } : null;
    enterRoom({ room_id, room_password: '', room_type: level, where: 'profile', ...from });
  }
}

/** The room that a friend is in. */
export const RoomDetailView = memo(function RoomDetailView(props: {
  roomData?: CurrentRoom | null;
  mode: string;
}) {
  const { roomData: room, mode } = props;
  const withAccount = useTouristGate();
  useRoomTypeNames();
  if (!room?.level) return null;

  const { source, name } = getCoverSource(room, zuvoverePicture);
  const isHall = room.level.includes('game_') || room.level === Constant.GAME_TYPE_GAME_HALL;
  const label = isHall ? '进入游戏大厅' : '进入房间';
  const { text, note } = lookOf(mode);
  return (
    <SectionPanel title="当前位置" mode={mode} height={180}>
      <FastImage source={source} defaultSource={defaultUser} showLoading style={styles.picture} />
      <View style={styles.lines}>
        <Text numberOfLines={2} style={[styles.name, { color: text }]}>
          {name}
        </Text>
        {numberedRooms.has(room.level) ? (
          <Figure glyph="roomNumber" value={room.room_id} color={note} />
        ) : null}
        {isHall ? null : <Figure glyph="people" value={room.userCount} color={note} />}
      </View>
      <PillButton
        size="small"
        text={label}
        onPress={() => withAccount(() => followInto(room))}
        style={{ width: scaleSizeW((label.length + 2) * 24), height: scaleSizeW(50) }}
      />
    </SectionPanel>
  );
});

function Figure({
  glyph,
  value,
  color,
}: {
  glyph: 'roomNumber' | 'people';
  value?: string | number;
  color: string;
}) {
  return (
    <View style={styles.figure}>
      <Glyph name={glyph} size={22} color={color} />
      <Text style={[styles.value, { color }]}>{value}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: scaleSizeW(150), height: scaleSizeW(150), borderRadius: scaleSizeW(12) },
  lines: { flex: 1, marginHorizontal: scaleSizeW(20), gap: scaleSizeW(4) },
  name: { fontSize: setSpText(26), lineHeight: setSpText(36), fontWeight: '500' },
  figure: { flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(10) },
  value: { fontSize: setSpText(22) },
});
