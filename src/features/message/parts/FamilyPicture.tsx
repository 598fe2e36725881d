import { StyleSheet, View } from 'react-native';
import { scaleSizeW } from '@/core/utils/screen';
import { FamilyLevelBadge } from '@/features/group/shared/FamilyAvatar';
import type { Membership } from '@/socialData/serverUser';
import { GradientView } from '@/ui/pictures/GradientView';
import { colors, radii } from '@/ui/theme/theme';
import { Avatar } from './Avatar';

const RING = scaleSizeW(5);
const ringColors = [colors.gold, colors.pink, colors.main];

/** A family's picture in a ring, with its level at the lower edge. */
export function FamilyPicture({ family, size }: { family: Membership; size: number }) {
  return (
    <View style={styles.box}>
      <GradientView colorsArray={ringColors} gradientDirection="maindiagonal" style={styles.ring}>
        <Avatar
          address={family.image}
          size={size - 2 * RING}
          fallback={require('@assets/img/ico_family_default.png')}
        />
      </GradientView>
      <FamilyLevelBadge level={family.level ?? 0} style={styles.badge} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center' },
  ring: { padding: RING, borderRadius: radii.round },
  badge: { position: 'absolute', bottom: -RING, width: scaleSizeW(56) },
});
