import { memo, useMemo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { PetInfoFields } from '@/core/platform/hostTypes';
import { push } from '@/core/routing/navigation';
import { useAppSelector } from '@/core/store/connect';
import type { GiftFields } from '@/core/store/state/giftManifestReducer';
import { onPress } from '@/core/utils/press';
import { scaleSizeW } from '@/core/utils/screen';
import { listEnd } from '@/core/utils/sizes';
import { PagedList } from '@/ui/list/PagedList';
import type { Paging } from '@/ui/list/usePaging';
import { FastImage } from '@/ui/pictures/FastImage';
import { colors, radii, textStyles } from '@/ui/theme/theme';

type GiftRow = GiftFields & { count: number };

const MAX_COUNT = 9999;
const openGiftDetail = (gift: GiftRow) => onPress(() => push('PetGiftDetail', { gift }));
const renderRow = (item: GiftRow) => <PetGiftCell item={item} />;
const idOf = ({ type }: GiftRow) => type;

/** The gifts that the pet got, as far as the host knows their kinds. */
export const GiftsPage = memo(function GiftsPage({
  gifts,
  paging,
}: {
  gifts: PetInfoFields['gifts'];
  paging: Paging;
}) {
  const giftSources = useAppSelector((state) => state.giftManifestReducer.giftSources);
  const rows = useMemo(
    () =>
      (gifts ?? []).flatMap((entry) => {
        const gift = giftSources.get(String(entry?.type));
        return gift ? [{ ...gift.toObject(), count: entry.count }] : [];
      }),
    [gifts, giftSources],
  );
  return (
    <PagedList
      rows={rows}
      renderRow={renderRow}
      idOf={idOf}
      paging={paging}
      columns={4}
      windowSize={6}
      lineStyle={styles.line}
      footer={null}
      failedFooter={null}
      contentContainerStyle={listEnd}
    />
  );
});

function PetGiftCell({ item }: { item: GiftRow }) {
  const { gift_image, gift_name, count } = item;
  return (
    <Pressable accessibilityRole="button" onPress={() => openGiftDetail(item)} style={styles.cell}>
      <FastImage
        source={gift_image ? { uri: gift_image } : null}
        resizeMode="contain"
        showLoading={Boolean(gift_image)}
        showErrorImage={false}
        style={styles.picture}
      />
      <Text numberOfLines={1} style={styles.name}>
        {gift_name}
      </Text>
      {count ? (
        <View style={styles.badge}>
          <Text style={styles.count}>{count > MAX_COUNT ? `${MAX_COUNT}+` : `x${count}`}</Text>
        </View>
      ) : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  line: { width: scaleSizeW(640), alignSelf: 'center' },
  cell: {
    width: scaleSizeW(120),
    marginHorizontal: scaleSizeW(20),
    marginTop: scaleSizeW(24),
    paddingTop: 18,
    paddingBottom: scaleSizeW(12),
    borderRadius: radii.medium,
    alignItems: 'center',
    backgroundColor: colors.card,
  },
  picture: { width: 35, height: 35 },
  name: { ...textStyles.note, marginTop: scaleSizeW(6), color: colors.text },
  badge: {
    position: 'absolute',
    top: 3,
    right: 8,
    paddingHorizontal: 4,
    borderRadius: radii.round,
    backgroundColor: '#FCB900',
  },
  count: { ...textStyles.caption, fontWeight: '600', color: '#fff' },
});
