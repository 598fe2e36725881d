import { memo } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { getFormattedSquareTime } from '@/core/utils/timeFormat';
import type { SquareGift } from '@/features/square/state/records';
import { useShownName } from '@/ui/hooks/useShownName';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { colors, radii } from '@/ui/theme/theme';
import { personStyles, SmallAvatar, useOpenProfile } from './person';

export const GiftCell = memo(function GiftCell({ data }: { data: SquareGift }) {
  const { poster, cost_count } = data;
  const gift = useAppSelector(({ giftManifestReducer }) =>
    giftManifestReducer.giftSources.get(String(data.gift_type)),
  );
  const name = useShownName(poster?.user_id, poster?.name);
  const open = useOpenProfile();
  if (!gift) return null;
  return (
    <TouchableOpacity activeOpacity={0.75} onPress={() => open(poster?.user_id)} style={styles.cell}>
      <View style={styles.card}>
        <Text numberOfLines={1} style={personStyles.name}>
          {`${gift.gift_name ?? ''}${cost_count > 1 ? ` x ${cost_count}` : ''}` || ' '}
        </Text>
        <CachedImage source={{ uri: gift.gift_image ?? '' }} resizeMode="contain" style={styles.picture} />
        <Text style={personStyles.note}>{getFormattedSquareTime(data.created_at, 2)}</Text>
      </View>
      <View style={styles.sender}>
        <SmallAvatar image={poster?.image} />
        <Text numberOfLines={1} style={[personStyles.name, styles.name]}>
          {name}
        </Text>
      </View>
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  cell: { width: scaleSizeW(214), marginHorizontal: scaleSizeW(12), marginTop: scaleSizeW(30) },
  card: {
    height: scaleSizeW(260),
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSizeW(12),
    paddingHorizontal: scaleSizeW(10),
    borderRadius: radii.medium,
    backgroundColor: colors.soft,
  },
  picture: { width: scaleSizeW(120), height: scaleSizeW(120) },
  sender: { height: scaleSizeW(74), flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(12) },
  name: { width: scaleSizeW(145) },
});
