/*
 * Shows the leading users of one ranking as a podium, the first in the middle between the second
 * and the third. The outer component picks the users from the ranked list and owns the throttled
 * opening of profiles. The inner cell draws one cup with the user's picture in it, or a blank of
 * the same width.
 */
import {
  ImageBackground,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { scaleSizeW, setSpText, sized } from '@/core/utils/screen';
import { openProfile } from '@/features/profile/shared/openProfile';
import { useThrottle } from '@/ui/hooks/useThrottle';
import { UserPicture } from '@/ui/pictures/UserPicture';
import { radii, textStyles } from '@/ui/theme/theme';
import { night } from '../../parts/NightPage';
import type { StarUsers } from '../../state/familyGroupReducer';

/**
 * One user of a section; NonNullable is needed because datas may be missing.
 */
type Star = NonNullable<StarUsers['datas']>[number];

interface GoupNumberRankViewProps {
  title?: string;
  /** In rank order. */
  list: readonly Star[];
  containerStyle?: StyleProp<ViewStyle>;
}

/** A podium for the first three users of a ranking. */
export function GoupNumberRankView({ title = '', list, containerStyle }: GoupNumberRankViewProps) {
  // One throttle serves the three places, so they share its interval of 1000. As a hook it must
  // run before the early return below, or the number of hooks would change when the list fills.
  const open = useThrottle((id: string) => openProfile(id), 1000);
  if (!list.length) return null;
  return (
    <View style={[styles.podium, containerStyle]}>
      <Text style={styles.title}>{title}</Text>
      <View style={styles.places}>
        {([2, 1, 3] as const).map((ranking) => {
          // Ranks start at 1 and the list at 0, so the ranks 2, 1, 3 read the indexes 1, 0, 2. In
          // a list shorter than three, user is undefined for the ranks beyond its end.
          const user = list[ranking - 1];
          return (
            <GroupUserCupCell
              key={ranking}
              data={user}
              ranking={ranking}
              onPress={() => user?.id && open(user.id)}
              containerStyle={ranking === 1 ? styles.middle : styles.side}
            />
          );
        })}
      </View>
    </View>
  );
}

/**
 * Keyed by rank. The size of the cup is already scaled by sized, while across is the plain number
 * handed to UserPicture for the picture inside.
 */
const cups = {
  1: { picture: require('@assets/img/group/one1.png'), size: sized(175, 186), across: 114 },
  2: { picture: require('@assets/img/group/one2.png'), size: sized(156, 163), across: 100 },
  3: { picture: require('@assets/img/group/one3.png'), size: sized(156, 163), across: 100 },
};

interface GroupUserCupCellProps {
  data?: Star;
  ranking?: keyof typeof cups;
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

function GroupUserCupCell({ data, ranking = 1, onPress, containerStyle }: GroupUserCupCellProps) {
  // Keeps the width of a missing place, so that with a single user the first cup still stands in
  // the middle.
  if (!data) return <View style={containerStyle} />;
  const { picture, size, across } = cups[ranking];
  return (
    <Pressable
      accessibilityRole="button"
      testID="podium-place"
      onPress={onPress}
      style={[styles.place, containerStyle]}
    >
      <ImageBackground source={picture} style={[styles.cup, size]}>
        <UserPicture uri={data.image} showLoading size={across} />
      </ImageBackground>
      <Text numberOfLines={1} style={styles.name}>
        {data.name}
      </Text>
      <Text numberOfLines={1} style={styles.smallName}>
        {data.name}
      </Text>
    </Pressable>
  );
}

/**
 * The widths 165 + 175 + 165 take 505 of the row's 662 units, and space-evenly spreads the other
 * 157 around them. The places line up at their lower edges, where the margin of 10 lifts the first
 * above its neighbours.
 */
const styles = StyleSheet.create({
  podium: {
    alignSelf: 'center',
    marginBottom: scaleSizeW(20),
    padding: scaleSizeW(24),
    borderRadius: radii.sheet,
    backgroundColor: night.card,
  },
  title: { ...textStyles.title, marginBottom: scaleSizeW(16), color: night.text },
  places: {
    width: scaleSizeW(662),
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-evenly',
  },
  middle: { width: scaleSizeW(175), marginBottom: scaleSizeW(10) },
  side: { width: scaleSizeW(165) },
  place: { alignItems: 'center' },
  cup: { alignItems: 'center', paddingTop: scaleSizeW(10), marginBottom: scaleSizeW(10) },
  name: { fontSize: setSpText(26), color: night.text },
  smallName: { fontSize: setSpText(22), color: night.lilac },
});
