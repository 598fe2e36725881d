/*
 * Builds the card of one room type: its name, up to two marks in the corner, the roles by camp and
 * the introduction at the foot. `HelpGameModeItem` walks `camps` and reads each list out of
 * `roleData`; `Camp` turns one list into a wrapping row of pictures with counts. Missing data
 * leaves out just its own piece.
 */
import { StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { readRows } from '@/core/store/answers';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { FastImage } from '@/ui/pictures/FastImage';
import { radii } from '@/ui/theme/theme';
import { night } from '../parts/NightScreen';
import { Plate } from '../parts/Plate';
import type { RoleSlot, ZuvovereRoomType } from '../state/catalogue';
import { CardFoot, HelpCard, helpStyles, Label } from './helpParts';
import { zuvovereRolesThumbnail } from './zuvovereRolesThumbnail';

/**
 * The order here is the order on the card. `as const` keeps each `list` a literal type, so the
 * lookup in `roleData` is checked against its keys.
 */
const camps = [
  { list: 'person', name: '好人阵营' },
  { list: 'zuvovere', name: '狼人阵营' },
  { list: 'other', name: '第三方阵营' },
] as const;

/** A room type: which roles play in it, and its own rules. */
export function HelpGameModeItem({ data }: { data: ZuvovereRoomType }) {
  // A camp without readable rows becomes an empty array, which `Camp` then drops. A `lable` of 屠边
  // gives the mark 屠边局.
  return (
    <HelpCard style={styles.card}>
      <Label
        picture={require('@assets/img/zuvovere/zuvovereHelp/game_name.png')}
        size={[203, 54]}
        text={data.name}
        style={styles.name}
      />
      <View style={styles.marks}>
        {data.police ? (
          <Label
            picture={require('@assets/img/zuvovere/zuvovereHelp/lable_xuan.png')}
            size={[116, 38]}
            text="警长竞选"
          />
        ) : null}
        {data.lable ? (
          <Label
            picture={require('@assets/img/zuvovere/zuvovereHelp/lable_tubian.png')}
            size={[116, 38]}
            text={`${data.lable}局`}
          />
        ) : null}
      </View>
      {camps.map(({ list, name }) => (
        <Camp key={list} name={name} slots={readRows(data.roleData?.[list]) ?? []} />
      ))}
      <CardFoot text={data.introduction} />
    </HelpCard>
  );
}

function Camp({ name, slots }: { name: string; slots: readonly RoleSlot[] }) {
  // Leaves before the name is drawn, so a type without third-party roles shows no bare heading.
  if (slots.length === 0) return null;
  // The role's own `cover` comes first, then the built-in thumbnail for its `type`, then no source
  // at all. The key is the place in the list, so entries of the same `type` do not clash. A role
  // 平民 with the number 4 is translated as the joined text 平民x4.
  return (
    <View style={styles.camp}>
      <Text style={helpStyles.text}>{tranlationText(name)}</Text>
      <View style={styles.slots}>
        {slots.map(({ type, name: role, number, cover }, place) => (
          <FastImage
            key={place}
            source={cover ? { uri: cover } : zuvovereRolesThumbnail[type]?.thumbnail || null}
            showErrorImage={false}
            style={styles.slot}
          >
            <Plate source={require('@assets/img/zuvovere/zuvovereHelp/role_number.png')} style={styles.strip}>
              <Text numberOfLines={1} style={styles.number}>
                {tranlationText(`${role}x${number}`)}
              </Text>
            </Plate>
          </FastImage>
        ))}
      </View>
    </View>
  );
}

/**
 * `marks` is out of the flow, so the name and the camps stay put whether it holds two marks or
 * none. In a slot, `overflow: 'hidden'` cuts the picture and the strip to the rounded corners.
 */
const styles = StyleSheet.create({
  card: { minHeight: scaleSizeW(516), marginTop: scaleSizeW(24) },
  name: { alignSelf: 'flex-start', marginVertical: scaleSizeW(20), paddingRight: scaleSizeW(28) },
  marks: { position: 'absolute', top: scaleSizeW(20), right: scaleSizeW(20), gap: scaleSizeW(8) },
  camp: { marginLeft: scaleSizeW(28), marginBottom: scaleSizeW(20), gap: scaleSizeW(8) },
  slots: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleSizeW(20) },
  slot: {
    width: scaleSizeW(110),
    height: scaleSizeW(110),
    justifyContent: 'flex-end',
    overflow: 'hidden',
    borderRadius: radii.small,
    backgroundColor: night.strip,
  },
  strip: { height: scaleSizeW(33), alignItems: 'center', justifyContent: 'center' },
  number: { fontSize: setSpText(20), color: '#fff' },
});
