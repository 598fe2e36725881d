/*
 * Shows the roles in a section list, with a heading for each section and a card for each role. The
 * sections arrive as an immutable List and are turned into an array before the list gets them.
 * `RoleCard` sets the portrait beside a box with the role's name and skills.
 */
import type { List } from 'immutable';
import { useMemo } from 'react';
import { SectionList, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { FastImage } from '@/ui/pictures/FastImage';
import { radii } from '@/ui/theme/theme';
import { night } from '../parts/NightScreen';
import type { RoleSection, ZuvovereRole } from '../state/catalogue';
import { CornerLabel, HelpCard, helpStyles, TitleLable } from './helpParts';
import { zuvovereRolesThumbnail } from './zuvovereRolesThumbnail';

/** The roles, camp by camp. */
export function HelpGameRoles({ zuvovereRoles }: { zuvovereRoles: List<RoleSection> }) {
  // `SectionList` works on plain arrays. The memo keeps one array until the List itself is
  // replaced, so other renders do not hand over new sections.
  const sections = useMemo(() => zuvovereRoles.toArray(), [zuvovereRoles]);
  // The place is part of the key, so a `type` that occurs twice in a section still gets two keys.
  return (
    <SectionList
      sections={sections}
      stickySectionHeadersEnabled={false}
      initialNumToRender={6}
      keyExtractor={({ type }, place) => `${type}-${place}`}
      renderSectionHeader={({ section }) => <TitleLable title={tranlationText(section.title)} />}
      renderItem={({ item }) => <RoleCard role={item} />}
      contentContainerStyle={helpStyles.list}
    />
  );
}

function RoleCard({ role }: { role: ZuvovereRole }) {
  // An empty or missing icon falls back to the built-in one; a type unknown to that table leaves
  // the picture without a source.
  const portrait = role.icon ? { uri: role.icon } : zuvovereRolesThumbnail[role.type]?.icon;
  return (
    <HelpCard style={styles.card}>
      <FastImage source={portrait || null} resizeMode="contain" style={styles.portrait} />
      <View style={styles.box}>
        <Text style={helpStyles.gold}>{tranlationText('【技能】')}</Text>
        <Text style={helpStyles.text}>{tranlationText(role.introduction)}</Text>
        <CornerLabel
          picture={require('@assets/img/zuvovere/zuvovereHelp/lable_roles.png')}
          size={[157, 34]}
          text={role.name}
        />
      </View>
    </HelpCard>
  );
}

/**
 * Portrait and box take 310 and 320 units; the width left inside the card's padding falls between
 * them. The box's top padding of 62, against 18 elsewhere, keeps the text clear of the 34-unit
 * label.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: scaleSizeW(390),
    marginBottom: scaleSizeW(20),
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingVertical: scaleSizeW(24),
    paddingHorizontal: scaleSizeW(20),
  },
  portrait: { width: scaleSizeW(310), minHeight: scaleSizeW(342) },
  box: {
    width: scaleSizeW(320),
    minHeight: scaleSizeW(342),
    padding: scaleSizeW(18),
    paddingTop: scaleSizeW(62),
    borderRadius: radii.small,
    borderTopLeftRadius: 0,
    backgroundColor: night.strip,
  },
});
