import { StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { thumbnailOf } from '@/core/utils/formatUtils';
import { scaleSizeW } from '@/core/utils/screen';
import { SafeText } from '@/ui/text/SafeText';
import { radii, textStyles } from '@/ui/theme/theme';
import { night } from '../../parts/NightPage';
import { FamilyAvatar } from '../../shared/FamilyAvatar';
import { ownerLineOf, tagOf } from './cardRules';
import { GroupUsersCell } from './GroupUsersCell';
import type { GroupCellProps } from './types';

/** A family with its figures, its owner and some members. */
export function ActiveCard({ ref, itemData: family, mySlefGroup, showUsers }: GroupCellProps) {
  const users = showUsers ? family.user_images : undefined;
  const members = `${family.member_count ?? 0}${tranlationText('人')}`;
  // The family's tag lies over the first line, whose text then stands before it.
  const hasTag = Boolean(tagOf(family));
  return (
    <View style={styles.card}>
      <FamilyAvatar
        ref={ref}
        image={thumbnailOf(family.image, 150)}
        decor={family.group_decor}
        frameLeft={16}
        ringed={mySlefGroup}
        level={family.level ?? null}
      />
      <View style={styles.column}>
        <Text numberOfLines={1} style={[styles.points, hasTag && styles.beforeTag]}>
          {tranlationText(`活跃值：${family.active_point ?? 0}`)}
        </Text>
        <View style={styles.nameLine}>
          <SafeText numberOfLines={1} style={styles.name}>
            {family.name}
          </SafeText>
          <SafeText style={styles.note}>{members}</SafeText>
        </View>
        <SafeText numberOfLines={1} style={styles.note}>
          {ownerLineOf(family)}
        </SafeText>
        <SafeText numberOfLines={1} style={styles.note}>
          {family.desc ?? ''}
        </SafeText>
        {users?.length ? <GroupUsersCell users={users} /> : <View style={styles.spacer} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: scaleSizeW(740),
    alignSelf: 'flex-end',
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSizeW(24),
    paddingHorizontal: scaleSizeW(30),
    borderTopLeftRadius: radii.sheet,
    borderBottomLeftRadius: radii.sheet,
    backgroundColor: night.card,
  },
  /** The least height includes the spacer. */
  column: { flex: 1, minHeight: scaleSizeW(230), gap: scaleSizeW(4) },
  points: {
    ...textStyles.note,
    marginTop: scaleSizeW(27),
    marginBottom: scaleSizeW(6),
    textAlign: 'right',
    color: night.gold,
  },
  beforeTag: { marginRight: scaleSizeW(244) },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(16) },
  name: { ...textStyles.name, flex: 1, fontWeight: '600', color: night.text },
  note: { ...textStyles.note, color: night.lilac },
  spacer: { height: scaleSizeW(20) },
});
