import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { isIOS } from '@/core/platform/system';
import { push } from '@/core/routing/navigation';
import { useAppSelector, useAppStore } from '@/core/store/connect';
import { pressInPlace } from '@/core/utils/press';
import { scaleSizeW } from '@/core/utils/screen';
import { useMount } from '@/ui/hooks/useMount';
import { PagedTabView } from '@/ui/tabs/PagedTabView';
import { PetCareDialogs } from '../care/PetCareDialogs';
import { openPrompt } from '../care/prompts';
import { usePetStatus } from '../parts/LivePet';
import { NoPetPage, PetPage } from '../parts/PetPage';
import { PetDetailTabs } from '../parts/PetTabBar';
import { PictureButton } from '../parts/PictureButton';
import { newPetContainerId, sendPetStatus } from '../shared/petContainer';
import type { PetInfo } from '../state/PetInfo';
import { setPetFeedVisible } from '../state/petActions';
import { loadPetPack } from '../state/petRequests';
import { getPetActive } from '../state/petRules';
import { selectedPet } from '../state/petSelectors';
import { GiftsPage } from './GiftsPage';
import { InfoCard } from './InfoCard';
import { LogPage } from './LogPage';
import { PetLevelGiftsModal } from './PetLevelGiftsModal';
import { UserListModal } from './UserListModal';
import { usePetRecords } from './usePetRecords';

declare global {
  interface RouteParams {
    PetDetail: undefined;
  }
}

const TITLE = '宠物信息';
const cover = { picture: require('@assets/img/pet/header_cover.png'), height: 440 };

/** The selected pet: its figures, what has happened to it and the gifts it got. */
export default function PetDetail() {
  const petInfo = useAppSelector(selectedPet);
  return petInfo._id ? <Details key={petInfo._id} petInfo={petInfo} /> : <NoPetPage title={TITLE} />;
}

function Details({ petInfo }: { petInfo: PetInfo }) {
  const store = useAppStore();
  const records = usePetRecords(petInfo._id);
  const [dialog, setDialog] = useState<'reward' | 'sendGift' | null>(null);
  const [titles] = useState(() => ['行动记录', '成长日记', '礼物列表'].map((title) => tranlationText(title)));

  const [petContainerId] = useState(newPetContainerId);
  usePetStatus(petContainerId, { byScreen: petInfo.is_new });
  useMount(() => () => {
    store.dispatch(loadPetPack());
    if (isIOS() && selectedPet(store.getState()).is_new) sendPetStatus(petContainerId, 2);
  });

  const openRewards = () => {
    setDialog('reward');
    records.levelGifts.refresh();
  };
  /** A pet needs some stamina to carry a gift. */
  const startGift = () => {
    const { count, isWeak } = getPetActive(petInfo);
    if (count <= 0) openPrompt(store.dispatch, 'save');
    else if (isWeak) store.dispatch(setPetFeedVisible({ visible: true }));
    else setDialog('sendGift');
  };
  const closeGift = (petSendGiftSuccess: boolean) => {
    setDialog(null);
    if (petSendGiftSuccess) records.onGiftSent();
  };

  const renderPage = (index: number) => {
    if (index === 2) return <GiftsPage gifts={petInfo.gifts} paging={records.gift} />;
    const kind = index === 0 ? 'action' : 'grow';
    return <LogPage kind={kind} paging={records[kind]} petPaging={records.gift} />;
  };

  return (
    <PetPage title={TITLE} cover={cover} rightComponent={editButton}>
      <InfoCard
        petInfo={petInfo}
        petContainerId={petContainerId}
        onReward={openRewards}
        onSendGift={startGift}
      />
      <PagedTabView
        lazy
        tabs={titles}
        renderTabBar={PetDetailTabs}
        renderPage={renderPage}
        onChangeTab={records.onChangeTab}
      />
      <PetLevelGiftsModal
        visible={dialog === 'reward'}
        petId={petInfo._id}
        paging={records.levelGifts}
        onClose={() => setDialog(null)}
      />
      <UserListModal visible={dialog === 'sendGift'} petId={petInfo._id} onClose={closeGift} />
      <PetCareDialogs pet={petInfo} />
    </PetPage>
  );
}

const editButton = () => (
  <PictureButton
    picture={require('@assets/img/pet/edit.png')}
    label="编辑宠物信息"
    size={44}
    onPress={() => pressInPlace(() => push('PetEdit'))}
    style={styles.edit}
  />
);

const styles = StyleSheet.create({
  edit: { paddingVertical: scaleSizeW(20), paddingHorizontal: scaleSizeW(30) },
});
