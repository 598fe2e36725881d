import { useCallback, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { apiPaths } from '@/constants/apiPaths';
import type { CallApiOptions } from '@/core/api/callApi';
import type { ScreenProps } from '@/core/routing/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import type { GiftFields } from '@/core/store/state/giftManifestReducer';
import { formatDate } from '@/core/utils/dateUtils';
import { scaleSizeW } from '@/core/utils/screen';
import { listEnd } from '@/core/utils/sizes';
import { useMount } from '@/ui/hooks/useMount';
import { EmptyFace } from '@/ui/list/faces';
import { PagedList } from '@/ui/list/PagedList';
import { usePaging } from '@/ui/list/usePaging';
import { UserPicture } from '@/ui/pictures/UserPicture';
import { colors, textStyles } from '@/ui/theme/theme';
import { PetPage } from '../parts/PetPage';
import { PetPicture } from '../parts/PetPicture';
import type { PetLog } from '../state/PetLog';
import { restPetGiftDetail } from '../state/petActions';
import { petActionTypes } from '../state/petActionTypes';
import { pagesOf } from '../state/petRequests';
import { selectedPet } from '../state/petSelectors';
import { openUserInfo } from './openUserInfo';

declare global {
  interface RouteParams {
    PetGiftDetail: { gift: GiftFields };
  }
}

const PAGE_SIZE = 10;

/** Who gave the selected pet one kind of gift. */
export default function PetGiftDetail({ route }: ScreenProps<'PetGiftDetail'>) {
  const [gift] = useState(route.params?.gift);
  const petId = useAppSelector((state) => selectedPet(state)._id);
  return (
    <PetPage title="礼物详情">
      {petId && gift?.type != null ? <History petId={petId} gift={gift} /> : <EmptyFace />}
    </PetPage>
  );
}

function History({ petId, gift }: { petId: string; gift: GiftFields }) {
  const dispatch = useAppDispatch();
  const rows = useAppSelector((state) => state.pet.get('petGiftDetailList'));
  const getPetOptGiftDetail = (page: number): CallApiOptions => ({
    api: apiPaths.API_PET_OPT_GIFT_DETAIL,
    body: { gift_type: gift.type, pet_id: petId, page, limit: PAGE_SIZE },
    success: petActionTypes.GET_PET_OPT_GIFT_DETAIL,
  });
  const paging = usePaging({ ...pagesOf('petGiftDetailList', getPetOptGiftDetail), key: petId });
  useMount(() => () => {
    dispatch(restPetGiftDetail());
  });
  const renderRow = useCallback((data: PetLog) => <GiftHisotyItem data={data} giftSource={gift} />, [gift]);
  return (
    <PagedList
      testID="pet-gift-history"
      rows={rows}
      renderRow={renderRow}
      paging={paging}
      footer={rows.size < PAGE_SIZE ? null : undefined}
      contentContainerStyle={listEnd}
    />
  );
}

function GiftHisotyItem({ data, giftSource }: { data: PetLog; giftSource: GiftFields }) {
  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="button"
        testID="gift-giver"
        onPress={() => openUserInfo(data.user_id)}
        style={styles.giver}
      >
        <UserPicture uri={data.user_image} size={72} showLoading />
        <Text numberOfLines={1} style={styles.name}>
          {data.user_name}
        </Text>
      </Pressable>
      <View style={styles.gift}>
        <PetPicture uri={giftSource.gift_image} width={60} thumbnail={null} />
        <Text style={textStyles.body}>{`${giftSource.gift_name ?? ''} x ${data.count}`}</Text>
      </View>
      <Text style={styles.time}>{formatDate(data.time, 'yyyy-MM-dd hh:mm')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    paddingHorizontal: scaleSizeW(30),
    paddingTop: scaleSizeW(24),
    paddingBottom: scaleSizeW(16),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    backgroundColor: colors.card,
  },
  giver: {
    maxWidth: '100%',
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSizeW(20),
  },
  name: { ...textStyles.name, flexShrink: 1 },
  gift: { marginLeft: scaleSizeW(92), flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(12) },
  time: { ...textStyles.note, textAlign: 'right' },
});
