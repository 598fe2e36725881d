import { memo } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { replaceWrap } from '@/core/utils/formatUtils';
import { scaleSizeW } from '@/core/utils/screen';
import { ONE_PIXEL_HEIGHT } from '@/core/utils/sizes';
import { getFormattedSquareTime } from '@/core/utils/timeFormat';
import type { UserLike, Views } from '@/features/square/state/records';
import { useShownName } from '@/ui/hooks/useShownName';
import { colors } from '@/ui/theme/theme';
import { personStyles, SmallAvatar, useOpenProfile } from './person';

/** Somebody who liked the post. The likes of an anonymous post are never listed. */
export const LikeCell = memo(function LikeCell({ data }: { data: UserLike }) {
  return (
    <PersonRow userId={data.id} name={data.name} image={data.image} note={replaceWrap(data.signature)} />
  );
});

/** Somebody who viewed the post, or listened to it. */
export const BrowseCell = memo(function BrowseCell({
  data: { poster, views, updated_at, isTourist },
}: {
  data: Views;
}) {
  return (
    <PersonRow
      userId={poster?.user_id}
      name={poster?.name}
      image={poster?.image}
      note={`${views?.count ?? 0}次浏览`}
      date={getFormattedSquareTime(updated_at, 2)}
      disabled={Boolean(isTourist)}
    />
  );
});

interface PersonRowProps {
  userId?: string | null;
  name?: string;
  image?: string;
  note: string;
  date?: string;
  disabled?: boolean;
}

function PersonRow({ userId, name, image, note, date, disabled }: PersonRowProps) {
  const shownName = useShownName(userId, name);
  const open = useOpenProfile();
  return (
    <TouchableOpacity
      activeOpacity={0.75}
      disabled={disabled}
      onPress={() => open(userId)}
      style={styles.row}
    >
      <SmallAvatar image={image} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={personStyles.name}>
          {shownName}
        </Text>
        {note ? (
          <Text numberOfLines={1} style={personStyles.note}>
            {note}
          </Text>
        ) : null}
      </View>
      {date ? <Text style={personStyles.note}>{date}</Text> : null}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSizeW(20),
    minHeight: scaleSizeW(112),
    marginHorizontal: scaleSizeW(30),
    borderBottomWidth: ONE_PIXEL_HEIGHT,
    borderBottomColor: colors.line,
  },
  texts: { flex: 1 },
});
