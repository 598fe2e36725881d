/*
 * Draws the large card of a top family: a gradient panel with the family's picture and name,
 * crossed at its upper edge by a banner and topped by a crown. The family's ranking chooses the
 * crown and the wings. The exported measures also size the carousel's slides, so a change here
 * moves both.
 */
import { Image, Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { scaleSizeW } from '@/core/utils/screen';
import { GradientView } from '@/ui/pictures/GradientView';
import { UserPicture } from '@/ui/pictures/UserPicture';
import { textStyles } from '@/ui/theme/theme';
import { night } from '../../parts/NightPage';
import type { FamilySummary } from '../../state/familyGroupReducer';

/**
 * Already scaled to the screen; passing it through scaleSizeW again would scale it twice.
 */
export const CELEBRITY_WIDTH = scaleSizeW(510);
export const CELEBRITY_HEIGHT = scaleSizeW(664);

/**
 * In order of ranking, counted from 0, since the cell uses the ranking as the index.
 */
const honours = [
  { crown: require('@assets/img/group/crown1.png'), wing: require('@assets/img/group/wing1.png') },
  { crown: require('@assets/img/group/crown2.png'), wing: require('@assets/img/group/wing2.png') },
  { crown: require('@assets/img/group/crown3.png'), wing: require('@assets/img/group/wing3.png') },
] as const;
const ground = ['#A070FF', '#5236D0'];

interface GroupCelebrityCellProps {
  itemData: FamilySummary;
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** One of the three most famous families. */
export function GroupCelebrityCell({ itemData: family, onPress, containerStyle }: GroupCelebrityCellProps) {
  // A ranking of 2 takes the third pair. A missing ranking counts as 0, and one outside the array,
  // such as 3, falls back to the first pair, so the destructuring never meets undefined.
  const { crown, wing } = honours[family.ranking ?? 0] ?? honours[0];
  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={[styles.cell, containerStyle]}>
      <GradientView colorsArray={ground} gradientDirection="column" style={styles.card}>
        <View style={styles.emblem}>
          <UserPicture
            defaultSource={require('@assets/img/ico_family_default.png')}
            uri={family.image}
            showLoading
            size={386}
            style={styles.icon}
          />
          <Image source={wing} style={styles.wing} />
        </View>
        <Text numberOfLines={1} style={styles.name}>
          {family.name}
        </Text>
      </GradientView>
      <Image source={require('@assets/img/group/cupTittle.png')} style={styles.banner} />
      <Image source={crown} style={styles.crown} />
    </Pressable>
  );
}

/**
 * Distance of the banner from the cell's top, in design units. The crown's position is derived
 * from it, so the two move together.
 */
const BANNER_TOP = 66;

/**
 * The card is 563 of the cell's 664 units high and sits at the bottom, so it begins at 101; the
 * banner, from 66 to 129, covers its upper edge. The crown's top is 66 + 63 - 10 - 112 = 7, which
 * puts its foot at 119, 10 above the banner's lower edge. It comes after the banner in the cell
 * and therefore lies over it.
 */
const styles = StyleSheet.create({
  cell: { height: CELEBRITY_HEIGHT, alignItems: 'center', justifyContent: 'flex-end', overflow: 'hidden' },
  card: {
    width: CELEBRITY_WIDTH,
    height: scaleSizeW(563),
    paddingTop: scaleSizeW(24),
    alignItems: 'center',
    borderRadius: scaleSizeW(16),
  },
  emblem: { width: scaleSizeW(479), height: scaleSizeW(460), alignItems: 'center' },
  icon: { marginTop: scaleSizeW(29) },
  wing: { position: 'absolute', width: '100%', height: '100%' },
  name: {
    ...textStyles.title,
    marginTop: scaleSizeW(6),
    paddingHorizontal: scaleSizeW(24),
    color: night.text,
  },
  banner: {
    position: 'absolute',
    top: scaleSizeW(BANNER_TOP),
    width: CELEBRITY_WIDTH,
    height: scaleSizeW(63),
  },
  crown: {
    position: 'absolute',
    top: scaleSizeW(BANNER_TOP + 63 - 10 - 112),
    width: scaleSizeW(128),
    height: scaleSizeW(112),
  },
});
