/*
 * Shows one detail card in a dialog, picked by `type` from a table that pairs each card's content
 * with its background picture and size. Content gets two ways to act: `onClick` runs at once with
 * the dialog still open, while `leaveFor` closes first and holds the action until the closing
 * animation ends.
 */
import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import type { ServerRecord } from '@/core/platform/hostTypes';
import { scaleSizeW } from '@/core/utils/screen';
import { TcModal } from '@/ui/dialog/TcModal';
import { useAfterClose } from '@/ui/dialog/useAfterClose';
import { Plate } from '../parts/Plate';
import type { FellowStatus } from '../state/requests';
import { CityCard, RewardCard } from './battleCards';
import type { CardProps } from './cardParts';
import { AchievementsCard, FellowCard } from './playerCards';
import { ArtifactCard, TechniqueCard } from './thingCards';

const card = (Content: ComponentType<CardProps>, source: number, ...size: [number, number]) => ({
  Content,
  source,
  size,
});

/**
 * The keys are the values callers pass as `type`. `DetailType` is derived from them, so a new
 * entry here is enough to make a new card known.
 */
const cards = {
  chengjiu: card(AchievementsCard, require('@assets/img/xiuxian/chengjiu_bg.png'), 700, 609),
  xianyou: card(FellowCard, require('@assets/img/xiuxian/xianyou_bg.png'), 516, 396),
  gongfa_info: card(TechniqueCard, require('@assets/img/xiuxian/gongfa_bg.png'), 516, 709),
  refiner_info: card(ArtifactCard, require('@assets/img/xiuxian/faqi_bg.png'), 516, 625),
  reward_description: card(RewardCard, require('@assets/img/xiuxian/faqi_bg.png'), 516, 625),
  war_city_detail: card(CityCard, require('@assets/img/xiuxian/city_bg.png'), 416, 196),
};

export type DetailType = keyof typeof cards;

export interface Detail {
  /**
   * Empty when no card is chosen; the dialog then has no content.
   */
  type: DetailType | '';
  data?: ServerRecord | null;
  /**
   * Handed to whichever card is shown, but read by `FellowCard` alone.
   */
  extraData?: FellowStatus | null;
}

interface XiuXianActionModalProps extends Detail {
  visible: boolean;
  onClose: () => void;
  onClick: CardProps['onClick'];
  onAnimationEnd?: (shown: boolean) => void;
}

/** One of six cards. A button that leads elsewhere acts only when the dialog has gone. */
export function XiuXianActionModal(props: XiuXianActionModalProps) {
  const { visible, type, data, extraData, onClose, onClick } = props;
  const afterClose = useAfterClose();
  // The held action is released through `onAnimationEnd` below, so that handler must keep passing
  // the event to `afterClose`.
  const leaveFor: CardProps['leaveFor'] = (action, actionData) => {
    onClose();
    afterClose.hold(() => onClick(action, actionData));
  };
  const shown = type ? cards[type] : undefined;
  // The city card is small and has no close button, so it gets the mask instead; the other cards
  // have the button and no mask.
  const closesByMask = type === 'war_city_detail';
  return (
    <TcModal
      visible={visible}
      haveMask={closesByMask}
      onClose={onClose}
      onAnimationEnd={(isShown) => {
        // The caller hears of the end first, and then the held action may run.
        props.onAnimationEnd?.(isShown);
        afterClose.onAnimationEnd(isShown);
      }}
      wrapStyle={styles.backdrop}
    >
      {shown && (
        <Plate source={shown.source} size={shown.size}>
          <shown.Content data={data ?? {}} extraData={extraData} onClick={onClick} leaveFor={leaveFor} />
          {closesByMask ? null : (
            <Plate
              source={require('@assets/img/xiuxian/close.png')}
              size={[49]}
              label="关闭"
              onPress={onClose}
              style={styles.close}
            />
          )}
        </Plate>
      )}
    </TcModal>
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  close: { position: 'absolute', top: scaleSizeW(16), right: scaleSizeW(16) },
});
