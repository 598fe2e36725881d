import { StyleSheet, View } from 'react-native';
import { thumbnailOf } from '@/core/utils/formatUtils';
import { scaleSizeW } from '@/core/utils/screen';
import { UserPicture } from '@/ui/pictures/UserPicture';
import type { FamilySummary } from '../../state/familyGroupReducer';

/** Some of a family's members, as overlapping pictures. */
export function GroupUsersCell({ users }: { users?: FamilySummary['user_images'] }) {
  if (!users?.length) return null;
  return (
    <View style={styles.row}>
      {users.map((user, place) => (
        <UserPicture
          key={`${user?.id}-${place}`}
          uri={thumbnailOf(user?.image, 60)}
          showLoading
          size={48}
          style={place > 0 && styles.overlap}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    paddingTop: scaleSizeW(6),
    paddingBottom: scaleSizeW(20),
  },
  overlap: { marginLeft: scaleSizeW(-7) },
});
