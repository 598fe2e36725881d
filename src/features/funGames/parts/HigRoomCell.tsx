/*
 * Draws one room as a square tile: the game's cover at the back, a status badge at the top and a
 * shaded foot with the room's name, number and head count. It keeps no state and reads no store;
 * the cover is looked up by the caller. Pressing the tile hands the whole room back.
 */
import { memo } from 'react';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { RoomFigure } from '@/features/voiceRoom/shared/coverParts';
import type { AudioRoom } from '@/features/voiceRoom/state/AudioRoom';
import { GradientView } from '@/ui/pictures/GradientView';
import { TcImage } from '@/ui/pictures/TcImage';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, radii } from '@/ui/theme/theme';
import { bold, inRow, spread } from './looks';

interface HigRoomCellProps {
  /**
   * Without a room, or with one that has no `room_id`, the cell renders nothing.
   */
  data?: AudioRoom;
  /**
   * Pass the same object while the address is unchanged: a new one at each render would defeat the
   * `memo` below.
   */
  coverSource?: { uri: string };
  onPress?: (room: AudioRoom) => void;
}

/**
 * Both stops have the same colour and differ only in opacity, so the foot fades in over the cover
 * without a change of hue.
 */
const shade = ['rgba(27, 18, 64, 0)', 'rgba(27, 18, 64, 0.8)'];

/** A mini-game room in a grid of three columns. */
export const HigRoomCell = memo(function HigRoomCell({ data, coverSource, onPress }: HigRoomCellProps) {
  if (!data?.room_id) return null;
  // Both conditions are needed: a room with `status` 1 whose `is_playing` is 0 or absent still
  // shows as waiting.
  const isPlaying = data.higStatus?.status === 1 && Boolean(data.higStatus.game_status?.is_playing);
  // The cover is positioned absolutely and so takes no part in the layout, where `space-between`
  // pushes the badge to the top and the foot to the bottom. An empty `subject` falls back to
  // `title`.
  return (
    <TouchableOpacity
      testID={`hig-room-${data.room_id}`}
      accessibilityRole="button"
      activeOpacity={0.8}
      onPress={() => onPress?.(data)}
      style={styles.tile}
    >
      {coverSource ? (
        <View pointerEvents="none" style={StyleSheet.absoluteFill}>
          <TcImage source={coverSource} resizeMode="contain" displayError={false} style={styles.cover} />
        </View>
      ) : null}
      <View style={styles.status}>
        <Image
          source={
            isPlaying
              ? require('@assets/img/room_status_started.png')
              : require('@assets/img/room_status_preparing.png')
          }
          style={styles.statusIcon}
        />
        <Text style={styles.small}>{tranlationText(isPlaying ? '进行中' : '等待中')}</Text>
      </View>
      <GradientView colorsArray={shade} gradientDirection="column" style={styles.foot}>
        <Text numberOfLines={1} style={styles.title}>
          {data.subject || data.title}
        </Text>
        <View style={spread}>
          <RoomFigure glyph={iconGlyphs.roomNumber} value={data.room_id} style={styles.number} />
          <RoomFigure glyph={iconGlyphs.people} value={data.userCount} style={styles.small} />
        </View>
      </GradientView>
    </TouchableOpacity>
  );
});

/**
 * At 220 units a tile, three tiles with two gaps of 15 and side paddings of 30 fill 750 units, so
 * a change here must be matched in the grid's line style.
 */
const styles = StyleSheet.create({
  tile: {
    ...sized(220),
    overflow: 'hidden',
    justifyContent: 'space-between',
    borderRadius: radii.medium,
    backgroundColor: colors.deep,
  },
  cover: sized(220),
  status: {
    ...inRow,
    alignSelf: 'flex-start',
    height: scaleSizeW(36),
    margin: scaleSizeW(10),
    paddingLeft: scaleSizeW(6),
    paddingRight: scaleSizeW(12),
    gap: scaleSizeW(4),
    borderRadius: radii.round,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  statusIcon: sized(26),
  foot: { padding: scaleSizeW(12), paddingTop: scaleSizeW(30), paddingBottom: scaleSizeW(8) },
  title: bold(24),
  small: bold(20),
  number: { ...bold(20), flexShrink: 1 },
});
