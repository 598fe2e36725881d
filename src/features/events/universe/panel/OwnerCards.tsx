import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { hostView } from '@/core/platform/host';
import { isIOS } from '@/core/platform/system';
import { updateImageWithLimit } from '@/core/utils/formatUtils';
import { scaleSizeW, setSpText, sized } from '@/core/utils/screen';
import { textOf } from '@/core/utils/values';
import { RoleView } from '@/features/profile/shared/titles/RoleView';
import { radii, textStyles } from '@/ui/theme/theme';
import type { PlanetOwner } from '../../state/Planet';
import { FramedAvatar } from '../FramedAvatar';
import { space } from '../look';

interface OwnerCardsProps {
  owners: readonly PlanetOwner[];
  onOpenProfile: (owner: PlanetOwner) => void;
}

/** One owner with the facts beside the picture, or several with theirs below it. */
export function OwnerCards({ owners, onOpenProfile }: OwnerCardsProps) {
  const isSingle = owners.length === 1;
  return (
    <View style={styles.row}>
      {owners.map((owner, index) => (
        <Pressable
          key={owner.user_id ?? index}
          accessibilityRole="button"
          accessibilityLabel={textOf(owner.name)}
          onPress={() => onOpenProfile(owner)}
          style={isSingle ? styles.single : styles.small}
        >
          {isSingle ? <Image source={require('@assets/img/universe/halo.png')} style={styles.halo} /> : null}
          <FramedAvatar
            url={updateImageWithLimit(owner.image, 150, 150)}
            decoration={owner.avatar_box}
            size={isSingle ? 104 : 80}
          />
          <OwnerFacts owner={owner} isSingle={isSingle} />
        </Pressable>
      ))}
    </View>
  );
}

function OwnerFacts({ owner, isSingle }: { owner: PlanetOwner; isSingle: boolean }) {
  const title = owner.role?.titles?.[0];
  const titleHeight = (isIOS() ? 40 : 80) + (isSingle ? 10 : 0);
  return (
    <View style={[styles.facts, isSingle ? styles.beside : styles.below]}>
      <Text numberOfLines={1} style={[styles.name, !isSingle && styles.smallName]}>
        {owner.name}
      </Text>
      <View style={styles.popularity}>
        <Image source={require('@assets/img/square/popular.png')} style={styles.flame} />
        <Text numberOfLines={1} style={styles.count}>
          {owner.pop ?? 0}
        </Text>
      </View>
      {title ? (
        <RoleView
          titles={[title]}
          newMode={false}
          extra={{ singleHeight: Math.trunc(scaleSizeW(titleHeight)) }}
          customStyle={
            isSingle ? styles.title : [styles.smallTitle, !hostView('RNMedalsView') && styles.standIn]
          }
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: scaleSizeW(170), flexDirection: 'row', gap: scaleSizeW(8) },
  single: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(20) },
  small: { flex: 1, alignItems: 'center', gap: scaleSizeW(8), paddingTop: scaleSizeW(12) },
  halo: { ...sized(240), position: 'absolute', left: -scaleSizeW(62) },
  facts: { gap: scaleSizeW(4) },
  beside: { flex: 1, alignItems: 'flex-start' },
  below: { alignSelf: 'stretch', alignItems: 'center' },
  name: { ...textStyles.name, maxWidth: '100%', fontSize: setSpText(28), color: '#fff' },
  smallName: { fontSize: setSpText(22), lineHeight: setSpText(30) },
  popularity: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSizeW(4),
    paddingHorizontal: scaleSizeW(10),
    borderRadius: radii.round,
    backgroundColor: 'rgba(255, 255, 255, 0.16)',
  },
  flame: { width: scaleSizeW(17), height: scaleSizeW(20) },
  count: { ...textStyles.caption, flexShrink: 1, color: space.gold },
  title: { width: '100%' },
  smallTitle: { width: scaleSizeW(200) },
  // Its plates keep one height, whatever is asked.
  standIn: { marginTop: -scaleSizeW(5), transform: [{ scale: 0.8 }] },
});
