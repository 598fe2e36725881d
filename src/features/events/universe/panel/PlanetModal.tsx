/*
 * Draws the panel about one planet: a card at the right edge, the planet's picture beside it and
 * the buttons below. It stays mounted and follows visible through the slide style, so the caller
 * has to keep passing a planet while it is closed. What the card shows hangs on whether the planet
 * has owners; residents, join status and treasure count are read from the store by the child
 * components themselves. Taps travel up through the callbacks, and the full-size Pressable around
 * everything turns a press that reaches it into onClose.
 */
import type { RefObject } from 'react';
import { Animated, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { formatDate } from '@/core/utils/dateUtils';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { WINDOW_WIDTH } from '@/core/utils/sizes';
import { useBackKey } from '@/ui/hooks/useBackKey';
import { textStyles } from '@/ui/theme/theme';
import { Backdrop, SentPicture } from '../../parts/pictures';
import { hasOwners, ownersOf, type Planet, type PlanetOwner } from '../../state/Planet';
import { GlowText } from '../GlowText';
import { defaultPlanet, ownPictureOf, space } from '../look';
import { useSlide } from '../useSlide';
import { HoldsTaps } from './HoldsTaps';
import { OwnerCards } from './OwnerCards';
import { PlanetModalBlur } from './PlanetModalBlur';
import { CARD_WIDTH, ExploreArea, JoinButton, PANEL_SCALE } from './panelButtons';
import { titleOf } from './panelTexts';
import { Residents } from './Residents';

interface PlanetModalProps {
  /**
   * While false, the panel is still rendered, but it is hidden from screen readers and lets
   * touches through to the page.
   */
  visible: boolean;
  /** Keep it after closing: the panel shows it while it slides out. */
  planet: Planet;
  /** The page behind the card. */
  bulrRefView: RefObject<View | null>;
  /**
   * Reached from the back key, from the accessibility escape gesture and from a press on the
   * surrounding layer.
   */
  onClose: () => void;
  /**
   * Shared by the owner cards and the list of residents. From a resident whose record is not in
   * the store yet, the user carries a user_id and nothing more.
   */
  onOpenProfile: (user: PlanetOwner) => void;
  onExplore: (planet: Planet) => void;
  /**
   * Receives the _id of the planet shown.
   */
  onApplyJoin: (galaxy_id: string) => void;
}

/** Who occupies a planet and who lives there, with the ways to explore it and to settle on it. */
export function PlanetModal({
  visible,
  planet,
  bulrRefView,
  onClose,
  onOpenProfile,
  ...taps
}: PlanetModalProps) {
  const slide = useSlide(visible, WINDOW_WIDTH, 0);
  // The handler answers true just while the panel is open. The panel is mounted even when closed,
  // so a constant true would claim back presses that are not meant for it.
  useBackKey(() => {
    if (visible) onClose();
    return visible;
  });
  // Picks the card's content and decides whether there is an explore area. The join button is
  // drawn either way, since it makes its own choice from the join status.
  const isOccupied = hasOwners(planet);
  return (
    <Animated.View
      aria-hidden={!visible}
      style={[StyleSheet.absoluteFill, !visible && styles.untouchable, slide]}
    >
      <Pressable
        testID="planet-panel"
        accessible={false}
        onAccessibilityEscape={onClose}
        onPress={onClose}
        style={styles.layer}
      >
        <View style={styles.card}>
          <PlanetModalBlur page={bulrRefView} />
          <Backdrop source={require('@assets/img/universe/panel.png')} />
          {isOccupied ? (
            <Occupation key={planet._id} planet={planet} onOpenProfile={onOpenProfile} />
          ) : (
            <Text style={styles.free}>{tranlationText('星球未被占领')}</Text>
          )}
        </View>
        <View style={[styles.planet, styles.untouchable]}>
          <SentPicture url={ownPictureOf(planet)} standIn={defaultPlanet} size={360} />
        </View>
        <JoinButton onPress={() => taps.onApplyJoin(planet._id)} />
        {isOccupied ? <ExploreArea planetId={planet._id} onPress={() => taps.onExplore(planet)} /> : null}
      </Pressable>
    </Animated.View>
  );
}

/**
 * Its key is the planet's id, so another planet mounts it afresh, and the story starts from the
 * top instead of keeping the old scroll position.
 */
function Occupation({ planet, onOpenProfile }: Pick<PlanetModalProps, 'planet' | 'onOpenProfile'>) {
  // The number of owners also sets the height of the story: 7 lines for a single owner, otherwise
  // 6. The residents get the height that remains.
  const owners = ownersOf(planet);
  const { shown, suffix } = titleOf(planet.name);
  return (
    <View style={styles.occupation}>
      <OwnerCards owners={owners} onOpenProfile={onOpenProfile} />
      <View style={styles.title}>
        <GlowText text={tranlationText(shown)} size={38} />
        <Text style={styles.suffix}>{tranlationText(suffix)}</Text>
      </View>
      <ScrollView style={[styles.story, { height: (owners.length === 1 ? 7 : 6) * LINE }]}>
        <HoldsTaps>
          <Text style={[styles.line, styles.date]}>
            {tranlationText(formatDate(planet.owner_time, 'yyyy年M月d日占领'))}
          </Text>
          <Text style={styles.line}>{planet.describe}</Text>
        </HoldsTaps>
      </ScrollView>
      <Residents planetId={planet._id} onOpenProfile={onOpenProfile} />
    </View>
  );
}

/**
 * Both the line height of the story and the unit of its height, so the window fits whole lines. It
 * must stay above the styles, which read it as soon as the module loads.
 */
const LINE = setSpText(42);

/**
 * The layer is enlarged by as much as it is then shrunk from its top left corner: at a scale of
 * 0.8 it is laid out at 125% and still covers exactly the window. The planet's left offset follows
 * the same widening, from 90 units at scale 1 to 277.5 at 0.8.
 */
const styles = StyleSheet.create({
  layer: {
    width: `${100 / PANEL_SCALE}%`,
    height: `${100 / PANEL_SCALE}%`,
    transform: [{ scale: PANEL_SCALE }],
    transformOrigin: 'top left',
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
  untouchable: { pointerEvents: 'none' },
  card: {
    width: CARD_WIDTH,
    height: scaleSizeW(900),
    marginBottom: scaleSizeW(180),
    justifyContent: 'center',
    overflow: 'hidden',
    borderTopLeftRadius: scaleSizeW(80),
    borderBottomLeftRadius: scaleSizeW(120),
  },
  free: { ...textStyles.title, textAlign: 'center', color: space.text },
  planet: {
    position: 'absolute',
    // Beside the card, whatever the scale.
    left: scaleSizeW(750 / PANEL_SCALE - 660),
    top: '50%',
    marginTop: scaleSizeW(100),
  },
  occupation: {
    flex: 1,
    paddingVertical: scaleSizeW(26),
    paddingLeft: scaleSizeW(34),
    paddingRight: scaleSizeW(16),
  },
  title: { flexDirection: 'row', alignItems: 'flex-end', gap: scaleSizeW(6), marginVertical: scaleSizeW(10) },
  suffix: { ...textStyles.note, color: space.text },
  story: { flexGrow: 0, flexShrink: 0 },
  line: { fontSize: setSpText(24), lineHeight: LINE, color: '#fff' },
  date: { color: space.gold },
});
