/*
 * Draws one row of the lobby, either a team or a battle, and passes a tap on it to the matching
 * click function. Both kinds share the frame, the avatars and the badges, and differ in the button
 * picture, its text and the first fact. `Badge` is a `Fact` on a plate, so labels and values look
 * the same throughout. Most of a row's fields may be missing, and each has a fallback or is left
 * out.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { updateImageWithLimit } from '@/core/utils/formatUtils';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { textOf } from '@/core/utils/values';
import { UserPicture } from '@/ui/pictures/UserPicture';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { centred } from '@/ui/theme/theme';
import { bold, inRow, round, spread, typed } from '../parts/looks';
import { PictureButton, Plate } from '../parts/pictures';
import type { VexorRow } from '../state/higGameState';
import { enterBattle, joinTeam } from './vexorClicks';

/**
 * The same 212 stands in `styles.row`. Change both together, or the list will reckon with a height
 * the rows do not have.
 */
export const VEXOR_ROW_HEIGHT = scaleSizeW(212);

/** A team to join, or a battle to watch. */
export function VexorRowView({ row }: { row: VexorRow }) {
  const { members, mode_name, title_color, sub_mode } = row;
  // Any other type, or none at all, is treated as a battle.
  const isTeam = row.type === 'team';
  // The avatars are drawn only from a real array. The three columns under them are there even when
  // a badge is not, so the remaining facts keep their places. A team with 3 members and no known
  // maximum reads `3/0`. `sub_mode.text` is passed again after the spread because the check has
  // narrowed it to a text that is present.
  return (
    <PictureButton
      picture={require('@assets/img/fun_games/vexor/row.png')}
      onPress={() => (isTeam ? joinTeam(row) : enterBattle(row))}
      style={styles.row}
    >
      <View style={spread}>
        <View style={styles.members}>
          {(Array.isArray(members) ? members : []).map((member, index) => (
            // A tap on an avatar is not one on the row.
            <View
              key={index}
              onStartShouldSetResponder={() => true}
              style={[styles.disc, index > 0 && styles.overlapping]}
            >
              <UserPicture uri={updateImageWithLimit(member?.image, 80, 80)} style={styles.avatar} />
            </View>
          ))}
        </View>
        <Plate
          picture={
            isTeam
              ? require('@assets/img/fun_games/vexor/join.png')
              : require('@assets/img/fun_games/vexor/watch.png')
          }
          style={styles.action}
        >
          <Text style={styles.actionText}>{tranlationText(isTeam ? '加入队伍' : '观战')}</Text>
        </Plate>
      </View>
      <View style={styles.facts}>
        <View style={styles.column}>
          {isTeam ? (
            <Fact
              label={tranlationText('当前人数：')}
              value={`${row.member_count ?? 0}/${row.max_members ?? 0}`}
            />
          ) : (
            <Fact
              label={<Text style={styles.glyph}>{iconGlyphs.roomNumber}</Text>}
              value={` ${row.room_id ?? ''}`}
            />
          )}
        </View>
        <View style={styles.column}>
          {mode_name ? <Badge title="模式" text={mode_name} color={title_color} /> : null}
        </View>
        <View style={styles.column}>
          {sub_mode?.text ? <Badge {...sub_mode} text={sub_mode.text} /> : null}
        </View>
      </View>
    </PictureButton>
  );
}

/**
 * The value is nested in the label's text, so it takes over the label's font, and the one-line
 * limit cuts the two as a whole. An empty colour falls back to white just as a missing one does,
 * hence `||`.
 */
function Fact({ label, value, color }: { label: ReactNode; value: string; color?: string }) {
  return (
    <Text numberOfLines={1} style={styles.label}>
      {label}
      <Text style={[styles.value, { color: color || '#FFFFFF' }]}>{value}</Text>
    </Text>
  );
}

/**
 * The title is translated together with its colon, so the key looked up is `模式：` and not `模式`.
 */
function Badge({ title, text, color }: { title?: string; text: string; color?: string }) {
  return (
    <Plate picture={require('@assets/img/fun_games/vexor/badge.png')} style={styles.badge}>
      <Fact label={tranlationText(`${textOf(title)}：`)} value={tranlationText(text)} color={color} />
    </Plate>
  );
}

/**
 * Each disc after the first is pulled 40 to the left over an 80 wide neighbour, so three members
 * take 80 + 40 + 40 = 160. A 74 avatar on an 80 disc leaves a white rim of 3. Avatars that do not
 * fit are cut off, and the action plate keeps its width.
 */
const styles = StyleSheet.create({
  row: {
    ...sized(710, 212),
    alignSelf: 'center',
    justifyContent: 'center',
    paddingHorizontal: scaleSizeW(34),
    gap: scaleSizeW(20),
  },
  members: { ...inRow, flex: 1, height: scaleSizeW(80), overflow: 'hidden' },
  disc: { ...round(80), ...centred, backgroundColor: '#FFFFFF' },
  overlapping: { marginLeft: -scaleSizeW(40) },
  avatar: round(74),
  action: { ...sized(176, 64), ...centred },
  actionText: bold(26),
  facts: { ...inRow, height: scaleSizeW(46), gap: scaleSizeW(12) },
  column: { flex: 1 },
  label: typed(22, '#C9C2DA'),
  value: { fontWeight: 'bold' },
  glyph: { fontFamily: 'iconfont' },
  badge: { ...centred, height: scaleSizeW(46), paddingHorizontal: scaleSizeW(10) },
});
