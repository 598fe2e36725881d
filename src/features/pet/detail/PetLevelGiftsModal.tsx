import { useCallback } from 'react';
import { Image, ImageBackground, Pressable, StyleSheet, Text, View } from 'react-native';
import { apiPaths } from '@/constants/apiPaths';
import { useIsRunning } from '@/core/api/useIsRunning';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { moveMoney } from '@/socialData/state/moveMoney';
import { PillButton } from '@/ui/controls/PillButton';
import { useKeptState } from '@/ui/dialog/useKeptState';
import { useEvent } from '@/ui/hooks/useEvent';
import { useIsOpen } from '@/ui/hooks/useIsOpen';
import { PagedList } from '@/ui/list/PagedList';
import type { Paging } from '@/ui/list/usePaging';
import { GradientView } from '@/ui/pictures/GradientView';
import { centred, colors, gradients, radii, textStyles } from '@/ui/theme/theme';
import { DottedLine } from '../parts/DottedLine';
import { ListPanel, PetDialog } from '../parts/dialogFrames';
import type { PetLevelGiftInfo } from '../state/petItems';
import { loadIfLost, loadPetCards, loadPetPack } from '../state/petRequests';
import { boxPictures } from './InfoCard';
import { type Gifts, LevelGifts } from './LevelGifts';

declare global {
  interface Endpoints {
    [apiPaths.API_PET_DECOR_GET_LEVEL_GIFTS]: {
      body: { level: number; pet_id: string };
      data: { gifts?: Gifts } | null;
    };
  }
}

interface RewardsProps {
  petId: string;
  paging: Paging;
  onClose: () => void;
}

const claimTarget = (petId: string) => `pet:claim:${petId}`;

/** What each level earns; a level that is reached is claimed here. */
export function PetLevelGiftsModal({ visible, ...rewards }: RewardsProps & { visible: boolean }) {
  const isBusy = useIsRunning(claimTarget(rewards.petId));
  return (
    <PetDialog visible={visible} isBusy={isBusy} style={styles.window}>
      <Rewards {...rewards} />
    </PetDialog>
  );
}

const noRows: PetLevelGiftInfo[] = [];
const idOf = ({ level }: PetLevelGiftInfo) => level;

function Rewards({ petId, paging, onClose }: RewardsProps) {
  const dispatch = useAppDispatch();
  const isOpen = useIsOpen();
  const list = useAppSelector((state) => state.pet.get('petLevelGifts'));
  const [received, setReceived] = useKeptState<Gifts | null>('received', null);
  /** The list offers these until its reload has arrived. */
  const [claimed, setClaimed] = useKeptState<number[]>('claimed', []);

  const claim = useEvent(({ level, gifts }: PetLevelGiftInfo) =>
    dispatch(
      moveMoney(claimTarget(petId), {
        api: apiPaths.API_PET_DECOR_GET_LEVEL_GIFTS,
        body: { level, pet_id: petId },
        success({ data }) {
          dispatch(loadPetCards());
          dispatch(loadPetPack());
          setClaimed([...claimed, level]);
          setReceived(Array.isArray(data?.gifts) && data.gifts.length > 0 ? data.gifts : (gifts ?? []));
          // Another screen has covered the dialog meanwhile, and it may have been made anew without these.
          if (!isOpen()) paging.reload();
        },
        done: loadIfLost(dispatch, loadPetCards, loadPetPack),
      }),
    ),
  );
  const renderRow = useCallback(
    (row: PetLevelGiftInfo) => (
      <LevelRow row={claimed.includes(row.level) ? row.set('state', 'finished') : row} onClaim={claim} />
    ),
    [claimed],
  );
  const acknowledge = () => {
    paging.refresh();
    setReceived(null);
  };

  return (
    <>
      <ListPanel title="升级福利" onClose={onClose}>
        {/* Until this pet's answer, the store holds the levels of the pet before. */}
        <PagedList
          rows={paging.loaded ? list : noRows}
          renderRow={renderRow}
          idOf={idOf}
          paging={paging}
          footer={null}
          empty={null}
        />
      </ListPanel>
      {received ? <ReceiveSuccessView gifts={received} onConfirm={acknowledge} /> : null}
    </>
  );
}

function LevelRow({ row, onClaim }: { row: PetLevelGiftInfo; onClaim: (row: PetLevelGiftInfo) => void }) {
  const canClaim = row.state === 'complete';
  const isClaimed = row.state === 'finished';
  const otherwise = isClaimed ? '已领取' : '进行中';
  return (
    <View style={styles.row}>
      <DottedLine lineWidth={scaleSizeW(690)} container={styles.edge} />
      <Text style={styles.level}>{`LV.${row.level}`}</Text>
      <Image source={boxPictures[isClaimed ? 'open' : 'closed']} resizeMode="contain" style={styles.box} />
      <LevelGifts gifts={row.gifts} />
      <Pressable
        accessibilityRole="button"
        disabled={!canClaim}
        hitSlop={8}
        onPress={() => onClaim(row)}
        style={[styles.state, canClaim && styles.filled]}
      >
        <Text style={[textStyles.note, canClaim && styles.onFilled]}>
          {tranlationText(canClaim ? '领取' : otherwise)}
        </Text>
      </Pressable>
    </View>
  );
}

function ReceiveSuccessView({ gifts, onConfirm }: { gifts: Gifts; onConfirm: () => void }) {
  return (
    <View style={styles.veil}>
      <Image source={require('@assets/img/pet/reward_bg.png')} style={styles.rays} />
      <GradientView colorsArray={gradients.gold} gradientDirection="maindiagonal" style={styles.backing}>
        <View style={styles.panel}>
          <LevelGifts large gifts={gifts} />
          <PillButton text="确定" size="medium" style={styles.confirm} onPress={onConfirm} />
        </View>
      </GradientView>
      <ImageBackground source={require('@assets/img/pet/reward_ribbon.png')} style={styles.ribbon}>
        <Text style={styles.ribbonText}>{tranlationText('领取成功')}</Text>
      </ImageBackground>
    </View>
  );
}

const styles = StyleSheet.create({
  confirm: { width: scaleSizeW(260), alignSelf: 'center' },
  window: { ...StyleSheet.absoluteFill, ...centred },
  row: {
    height: scaleSizeW(130),
    paddingHorizontal: scaleSizeW(40),
    flexDirection: 'row',
    alignItems: 'center',
  },
  edge: { position: 'absolute', top: 0, left: 0 },
  level: { ...textStyles.body, minWidth: scaleSizeW(90), fontWeight: 'bold' },
  box: { width: scaleSizeW(90), height: scaleSizeW(80) },
  state: {
    ...centred,
    width: scaleSizeW(140),
    height: scaleSizeW(48),
    borderRadius: radii.round,
    borderWidth: 1,
    borderColor: colors.quiet,
  },
  filled: { borderColor: colors.main, backgroundColor: colors.main },
  onFilled: { fontWeight: '600', color: colors.onMain },
  veil: { ...StyleSheet.absoluteFill, ...centred, backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  rays: { position: 'absolute', width: scaleSizeW(750), height: scaleSizeW(914) },
  backing: { padding: scaleSizeW(10), borderRadius: radii.sheet },
  panel: {
    ...centred,
    width: scaleSizeW(623),
    height: scaleSizeW(424),
    gap: scaleSizeW(40),
    paddingTop: scaleSizeW(40),
    borderRadius: radii.card,
    backgroundColor: colors.card,
  },
  ribbon: {
    position: 'absolute',
    width: scaleSizeW(480),
    height: scaleSizeW(110),
    transform: [{ translateY: scaleSizeW(-212) }],
  },
  ribbonText: { ...textStyles.title, lineHeight: scaleSizeW(86), textAlign: 'center', color: colors.onMain },
});
