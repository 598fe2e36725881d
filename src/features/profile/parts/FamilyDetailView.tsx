import { memo } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { ACTIVEOPACITY } from '@/core/utils/sizes';
import { FamilyAvatar } from '@/features/group/shared/FamilyAvatar';
import type { Membership } from '@/socialData/serverUser';
import { useScreenVisible } from '@/ui/hooks/useScreenVisible';
import { usePlayWhile } from '@/ui/hostViews/usePlayStatus';
import { HeaderTitle } from '@/ui/page/HeaderTitle';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { COLOR_AAAEBF } from '@/ui/theme/theme';
import { Arrow } from './Glyph';
import { lookOf } from './look';
import { atRowEnd, MeHeading } from './MeHeading';
import { SectionNote, SectionPanel } from './SectionPanel';

const MEMBER = { name: '成员', color: '#4A4A4A' };
const roles = new Map([
  ['owner', { name: '族长', color: '#BE2E2E' }],
  ['deputy', { name: '副族长', color: '#F5A623' }],
  ['elder', { name: '长老', color: '#C874F8' }],
  ['elite', { name: '精英', color: '#4A90E2' }],
]);

export function familyRoleOf({ is_owner, title = '', title_name }: Membership) {
  const { name, color } = roles.get(is_owner ? 'owner' : title) ?? MEMBER;
  return { name: title_name || tranlationText(name), color };
}

interface FamilyDetailViewProps {
  groupInfo?: Membership | null;
  mode: string;
  /** Laid out as a row of the Me tab, not as a panel of the profile page. */
  onMeTab?: boolean;
  /** Somebody without a family is invited to find one. */
  canOpenGrouopList?: boolean;
  onPress: () => void;
}

export const FamilyDetailView = memo(function FamilyDetailView(props: FamilyDetailViewProps) {
  const { groupInfo, mode, onMeTab, canOpenGrouopList = true, onPress } = props;
  const leadsOn = canOpenGrouopList || !!groupInfo;
  const prompt = tranlationText(
    canOpenGrouopList ? '您还没有家族消息，快找个家族加入吧' : '还没有加入任何家族',
  );
  return (
    <TouchableOpacity activeOpacity={ACTIVEOPACITY} disabled={!leadsOn} onPress={() => onPress()}>
      {onMeTab ? (
        <>
          <MeHeading icon={require('@assets/img/profile/me/family.png')} title="所属家族" />
          <View style={styles.meBody}>
            {groupInfo ? (
              <Family family={groupInfo} mode={mode} onMeTab />
            ) : (
              <Text style={styles.mePrompt}>{prompt}</Text>
            )}
            {leadsOn ? <Arrow style={atRowEnd} /> : null}
          </View>
        </>
      ) : (
        <>
          <HeaderTitle title="所属家族" mode={mode} />
          {groupInfo ? (
            <SectionPanel mode={mode} height={180} arrow>
              <Family family={groupInfo} mode={mode} />
            </SectionPanel>
          ) : (
            <SectionNote mode={mode} text={prompt} arrow={leadsOn} />
          )}
        </>
      )}
    </TouchableOpacity>
  );
});

interface FamilyProps {
  family: Membership;
  mode: string;
  onMeTab?: boolean;
}

function Family({ family, mode, onMeTab }: FamilyProps) {
  const ref = usePlayWhile(useScreenVisible());
  const { isDark, note } = lookOf(mode);
  const role = familyRoleOf(family);
  const tag = family.group_tag?.[0]?.img;
  const noteStyle = [styles.note, { color: note }];
  return (
    <View style={styles.family}>
      <FamilyAvatar ref={ref} image={family.image} decor={family.group_decor} level={family.level ?? ''} />
      <View style={[styles.lines, onMeTab && styles.meLines]}>
        <View style={styles.nameLine}>
          <Text numberOfLines={1} style={[styles.name, isDark && styles.darkName, onMeTab && styles.meName]}>
            {family.name}
          </Text>
          {family.level_image ? (
            <CachedImage source={{ uri: family.level_image }} resizeMode="contain" style={styles.levelIcon} />
          ) : null}
          <Text style={[styles.role, { color: role.color }, isDark && styles.darkRole]}>{role.name}</Text>
        </View>
        <Text style={noteStyle}>{`${tranlationText('家族ID：')}${family.gid ?? ''}`}</Text>
        <Text style={noteStyle}>
          {`${tranlationText('活跃值：')}${family.active_point ?? 0}     ${family.member_count ?? 0}${tranlationText('人')}`}
        </Text>
      </View>
      {tag ? <CachedImage source={{ uri: tag }} resizeMode="contain" style={styles.tag} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  meBody: {
    paddingHorizontal: scaleSizeW(30),
    paddingTop: scaleSizeW(12),
    paddingBottom: scaleSizeW(26),
    flexDirection: 'row',
    alignItems: 'center',
  },
  mePrompt: { flex: 1, marginLeft: 35 - scaleSizeW(30), fontSize: 14, color: COLOR_AAAEBF },
  meName: { fontSize: setSpText(30), fontWeight: '700' },
  meLines: { marginBottom: scaleSizeW(16) },
  family: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  lines: { flex: 1, marginLeft: scaleSizeW(26), gap: scaleSizeW(2) },
  nameLine: { minHeight: scaleSizeW(51), flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(8) },
  name: {
    flexShrink: 1,
    maxWidth: scaleSizeW(350),
    fontSize: setSpText(26),
    fontWeight: '500',
    color: '#404258',
  },
  darkName: { color: '#FFFFFF' },
  levelIcon: { width: scaleSizeW(51), height: scaleSizeW(51) },
  role: { fontSize: setSpText(22), fontWeight: '500' },
  // The dark colours of some roles can't be read on the dark page itself.
  darkRole: {
    paddingHorizontal: scaleSizeW(12),
    borderRadius: scaleSizeW(16),
    overflow: 'hidden',
    backgroundColor: '#F4F1FF',
  },
  note: { fontSize: setSpText(22) },
  tag: { position: 'absolute', right: 0, bottom: 0, width: scaleSizeW(200), height: scaleSizeW(67) },
});
