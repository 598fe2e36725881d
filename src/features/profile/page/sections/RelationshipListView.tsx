import { memo } from 'react';
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { hostView } from '@/core/platform/host';
import { isIOS } from '@/core/platform/system';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { textOf } from '@/core/utils/values';
import type { Relationship, Relationships } from '@/socialData/serverUser';
import { HeaderTitle } from '@/ui/page/HeaderTitle';
import { GradientView } from '@/ui/pictures/GradientView';
import { UserPicture } from '@/ui/pictures/UserPicture';
import { gradients } from '@/ui/theme/theme';
import { SectionPanel } from '../../parts/SectionPanel';
import { entriesOf } from '../../state/ProfileUser';

interface RelationshipListViewProps {
  userId: string;
  nexusData: Relationships | null;
  mode: string;
  /** For the title; the entries take their own taps. */
  onPress: () => void;
}

export const RelationshipListView = memo(function RelationshipListView(props: RelationshipListViewProps) {
  const { userId, nexusData, mode, onPress } = props;
  const entries = entriesOf(nexusData?.datas);
  if (entries.length === 0) return null;
  const HostList = hostView('RelationshipListView');
  return (
    <>
      <Pressable accessibilityRole="button" onPress={() => onPress()}>
        <HeaderTitle title={`亲密关系(${nexusData?.base_relation_count ?? 0})`} mode={mode} />
      </Pressable>
      <SectionPanel mode={mode} height={266}>
        {HostList ? (
          <HostList
            userId={textOf(userId)}
            data={JSON.stringify(nexusData)}
            style={isIOS() ? undefined : styles.list}
          />
        ) : (
          <OwnList entries={entries} />
        )}
      </SectionPanel>
    </>
  );
});

const cardColors = [gradients.pink, gradients.main, gradients.sky, gradients.gold];

/** Where the host registers no view for them. */
function OwnList({ entries }: { entries: Relationship[] }) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={styles.cards}
    >
      {entries.map(({ user, relation_name }, index) => (
        <GradientView
          key={index}
          colorsArray={cardColors[index % cardColors.length]}
          gradientDirection="maindiagonal"
          style={styles.card}
        >
          <Text numberOfLines={1} style={styles.relation}>
            {relation_name}
          </Text>
          <UserPicture uri={user?.image} style={styles.avatar} />
          <Text numberOfLines={1} style={styles.name}>
            {user?.name}
          </Text>
        </GradientView>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { width: scaleSizeW(690), height: scaleSizeW(248) },
  cards: { alignItems: 'center', gap: scaleSizeW(16) },
  card: {
    width: scaleSizeW(180),
    height: scaleSizeW(224),
    padding: scaleSizeW(14),
    borderRadius: scaleSizeW(20),
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  relation: { fontSize: setSpText(24), fontWeight: '600', color: '#FFFFFF' },
  avatar: { width: scaleSizeW(100), height: scaleSizeW(100), borderRadius: scaleSizeW(50) },
  name: { fontSize: setSpText(20), color: '#FFFFFF' },
});
