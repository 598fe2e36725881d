import { memo, useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import type { PetInfoFields } from '@/core/platform/hostTypes';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { ReactButton } from '@/ui/controls/ReactButton';
import { card, gradients, radii, textStyles } from '@/ui/theme/theme';
import { LivePet } from '../parts/LivePet';
import { PetInfoComponet } from '../parts/PetInfoComponet';
import { PictureButton } from '../parts/PictureButton';
import { isTreeOrBowl } from '../shared/petContainer';
import type { PetInfo } from '../state/PetInfo';

export const boxPictures = {
  closed: require('@assets/img/pet/box_closed.png'),
  open: require('@assets/img/pet/box_open.png'),
  ahead: require('@assets/img/pet/box_ahead.png'),
};

interface DetailProps {
  petInfo: PetInfo;
  petContainerId: string;
}

/** The large info block; the host draws a pet of the newer kind live, reaching out of its circle. */
const PetInfoDetailComponent = memo(function PetInfoDetailComponent({
  petInfo,
  petContainerId,
}: DetailProps) {
  const pet = useMemo(() => ({ ...(petInfo.toJS() as PetInfoFields), scale: 1 }), [petInfo]);
  const livePet = petInfo.is_new ? (
    <View style={styles.liveFrame}>
      <LivePet containerId={petContainerId} pet={pet} from="pet_detail" side={236} />
    </View>
  ) : null;
  return <PetInfoComponet large petInfo={petInfo} livePet={livePet} />;
});

export function InfoCard({
  onReward,
  onSendGift,
  ...detail
}: DetailProps & { onReward: () => void; onSendGift: () => void }) {
  const { type, level } = detail.petInfo;
  const havePetLevelGift = useAppSelector((state) => state.pet.get('havePetLevelGift'));
  const earned = havePetLevelGift ? 'closed' : 'open';
  const box = boxPictures[(level?.level ?? 0) > 1 ? earned : 'ahead'];
  return (
    <View style={styles.card}>
      <PetInfoDetailComponent {...detail} />
      {isTreeOrBowl(type) ? null : (
        <PictureButton picture={box} label="升级福利" size={96} onPress={onReward} style={styles.box} />
      )}
      <ReactButton noRepeatTime={0} colorsArray={gradients.pink} onPress={onSendGift} style={styles.send}>
        <Text style={styles.sendText}>{tranlationText('送礼')}</Text>
      </ReactButton>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    ...card,
    width: scaleSizeW(710),
    marginTop: scaleSizeW(40),
    marginBottom: scaleSizeW(10),
    alignSelf: 'center',
  },
  liveFrame: {
    position: 'absolute',
    left: scaleSizeW(-30),
    top: scaleSizeW(-45),
    width: scaleSizeW(236),
    height: scaleSizeW(266),
  },
  box: { position: 'absolute', top: scaleSizeW(14), right: scaleSizeW(20) },
  send: {
    position: 'absolute',
    top: scaleSizeW(260),
    right: scaleSizeW(30),
    width: scaleSizeW(130),
    height: scaleSizeW(56),
    borderRadius: radii.round,
    alignItems: 'center',
    justifyContent: 'center',
  },
  sendText: { ...textStyles.button, fontSize: setSpText(26) },
});
