/*
 * Lists those who live on a planet as a scrolling grid of pictures and names, three to a row. The
 * data comes from two maps in the store: one leads from the planet to its user ids, the other from
 * a user id to that user's details. Each cell looks up its own user, so details that arrive late
 * redraw that cell and not the whole grid.
 */
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { updateImageWithLimit } from '@/core/utils/formatUtils';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { UserPicture } from '@/ui/pictures/UserPicture';
import { radii, textStyles } from '@/ui/theme/theme';
import type { PlanetOwner } from '../../state/Planet';
import { GlowText } from '../GlowText';
import { space } from '../look';

/**
 * Asks for no more than the id, because a resident can be tapped before the details are there.
 */
type OpenProfile = (user: Pick<PlanetOwner, 'user_id'>) => void;

export function Residents({ planetId, onOpenProfile }: { planetId: string; onOpenProfile: OpenProfile }) {
  const starJoinList = useAppSelector(({ eUniverse }) => eUniverse.starJoinListMap.get(planetId));
  // Covers both a planet without an entry in the map and one with an empty list: the framed box
  // would otherwise stand there with just its heading.
  if (!starJoinList?.size) return null;
  return (
    <View style={styles.box}>
      <GlowText text={tranlationText('原驻民')} size={26} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        style={styles.window}
        contentContainerStyle={styles.grid}
      >
        {starJoinList.toArray().map(({ user_id }, index) => (
          <Resident key={index} userId={user_id} onOpenProfile={onOpenProfile} />
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The id is spread in last, so the tap reports the id from the list even if the stored record
 * holds another one or is missing.
 */
function Resident({ userId, onOpenProfile }: { userId: string; onOpenProfile: OpenProfile }) {
  const user = useAppSelector(({ eUniverse }) => eUniverse.starJoinUserMap.get(userId));
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => onOpenProfile({ ...user?.toObject(), user_id: userId })}
      style={styles.resident}
    >
      <UserPicture uri={updateImageWithLimit(user?.image, 150, 150)} size={60} showLoading />
      <Text numberOfLines={1} style={styles.name}>
        {user?.name}
      </Text>
    </Pressable>
  );
}

/**
 * Three cells of 33.3% make 99.9%, which stays within the row; anything wider would wrap the third
 * cell.
 */
const styles = StyleSheet.create({
  // Clear of the planet's picture, which reaches into the card from the left.
  box: {
    flex: 1,
    alignItems: 'center',
    marginLeft: scaleSizeW(52),
    marginTop: scaleSizeW(10),
    paddingVertical: scaleSizeW(12),
    borderRadius: radii.card,
    borderWidth: 1,
    borderColor: 'rgba(201, 164, 255, 0.4)',
    backgroundColor: 'rgba(20, 13, 56, 0.45)',
  },
  window: { alignSelf: 'stretch', marginTop: scaleSizeW(8) },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: scaleSizeW(8), paddingHorizontal: scaleSizeW(6) },
  resident: { width: '33.3%', alignItems: 'center' },
  name: { ...textStyles.caption, maxWidth: '92%', fontSize: setSpText(18), color: space.text },
});
