import { memo } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { ACTIVEOPACITY } from '@/core/utils/sizes';
import type { Person } from '@/socialData/serverUser';
import { UserPicture } from '@/ui/pictures/UserPicture';
import { lookOf, whose } from '../../parts/look';
import { SectionNote, SectionPanel } from '../../parts/SectionPanel';

interface RankGuardListViewProps {
  /** The best first. */
  rankList: readonly Person[];
  isMySelf: boolean;
  mode: string;
  onPress: () => void;
}

export const RankGuardListView = memo(function RankGuardListView(props: RankGuardListViewProps) {
  const { rankList, isMySelf, mode, onPress } = props;
  const section = { title: whose(isMySelf, '的守护'), mode, arrow: true };
  return (
    <TouchableOpacity accessibilityRole="button" activeOpacity={ACTIVEOPACITY} onPress={() => onPress()}>
      {rankList.length === 0 ? (
        <SectionNote {...section} text={tranlationText('暂无守护')} />
      ) : (
        <SectionPanel {...section} height={180}>
          {rankList.map(({ image, name }, index) => (
            <View key={index} style={styles.guard}>
              <UserPicture uri={image} showLoading style={styles.avatar} />
              <Text numberOfLines={1} style={[styles.name, { color: lookOf(mode).text }]}>
                {name}
              </Text>
            </View>
          ))}
        </SectionPanel>
      )}
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  guard: { width: scaleSizeW(130), marginRight: scaleSizeW(8) },
  avatar: {
    width: scaleSizeW(98),
    height: scaleSizeW(98),
    margin: scaleSizeW(16),
    borderRadius: scaleSizeW(49),
  },
  name: { height: setSpText(32), fontSize: setSpText(20), textAlign: 'center' },
});
