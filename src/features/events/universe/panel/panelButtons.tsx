/*
 * Holds the two buttons of the planet panel and the measures that the panel shares with them. Both
 * buttons take their state from the store and pass only the tap to their parent. They are
 * positioned absolutely inside a layer that is drawn at PANEL_SCALE, so distances that must hold
 * on the screen are divided by that scale.
 */
import { StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { BOTTOM_PADDING, WINDOW_HEIGHT } from '@/core/utils/sizes';
import { PillButton } from '@/ui/controls/PillButton';
import { textStyles } from '@/ui/theme/theme';
import { joinStatus } from '../../state/universeActions';
import { space } from '../look';
import { HoldsTaps } from './HoldsTaps';
import { treasureText } from './panelTexts';

/**
 * 384.8 design units. The join button needs it too, to centre itself under the card.
 */
export const CARD_WIDTH = scaleSizeW(481 * 0.8);

/**
 * The gap below the explore area: 30 units, or the window's bottom padding where that is larger.
 */
const FOOT = Math.max(scaleSizeW(30), BOTTOM_PADDING);
/**
 * One below the other, the two buttons need 612 design units between the window's middle and its foot. Tablets and
 * some small phones have less: there the whole panel is drawn smaller.
 */
export const PANEL_SCALE = Math.min(1, (WINDOW_HEIGHT / 2 - FOOT) / scaleSizeW(612));

export function JoinButton({ onPress }: { onPress: () => void }) {
  const status = useAppSelector(({ eUniverse }) => eUniverse.canJoinStatus);
  // Any other status, including one that is not known yet, leaves the button out.
  if (status !== joinStatus.mayApply && status !== joinStatus.applied) return null;
  // After applying, the button remains as a label: disabled, in quiet colours, but at full
  // opacity.
  const hasApplied = status === joinStatus.applied;
  return (
    <HoldsTaps style={styles.joinPlace}>
      <PillButton
        text={hasApplied ? '已申请' : '申请入驻'}
        colors={hasApplied ? space.quietButton : space.button}
        disabled={hasApplied}
        disabledOpacity={1}
        onPress={onPress}
        style={styles.join}
        textStyle={styles.joinText}
      />
    </HoldsTaps>
  );
}

export function ExploreArea({ planetId, onPress }: { planetId: string; onPress: () => void }) {
  const info = useAppSelector(({ eUniverse }) => eUniverse.onTapPlanetInfo);
  const left = useAppSelector(({ eUniverse }) => eUniverse.remainderExploreCount);
  const refillTime = useAppSelector(({ eUniverse }) => eUniverse.exploreRefreshTime);
  // The stored details may still belong to a planet tapped earlier, so they count only if the id
  // matches.
  const isExplored = info?._id === planetId && !!info.is_explore;
  return (
    <View style={styles.exploreArea}>
      <HoldsTaps>
        <PillButton
          text={isExplored && left > 0 ? '已探索' : '探索宝藏'}
          colors={space.button}
          disabled={isExplored || left === 0}
          disabledOpacity={0.4}
          onPress={onPress}
          style={styles.explore}
        />
      </HoldsTaps>
      <Text style={styles.treasures}>
        {tranlationText(treasureText(left, refillTime - (info?.system_time || Date.now())))}
      </Text>
    </View>
  );
}

/**
 * The card touches the right edge, so half of the width left over, (384.8 - 193) / 2 = 95.9 units,
 * puts the join button in its middle. Dividing FOOT by the scale makes the gap come out as FOOT
 * once the layer is shrunk.
 */
const styles = StyleSheet.create({
  joinPlace: {
    position: 'absolute',
    top: '50%',
    right: (CARD_WIDTH - scaleSizeW(193)) / 2,
    marginTop: scaleSizeW(395),
  },
  join: { width: scaleSizeW(193), height: scaleSizeW(65) },
  joinText: { fontSize: setSpText(26) },
  exploreArea: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: FOOT / PANEL_SCALE,
    alignItems: 'center',
    gap: scaleSizeW(14),
  },
  explore: { width: scaleSizeW(276), boxShadow: '0px 0px 18px rgba(170, 120, 255, 0.7)' },
  treasures: { ...textStyles.note, color: space.text },
});
