/*
 * Draws a speech bubble with the picture and name of a planet's owner, and a line with the date
 * and the planet's name. It places itself relative to its parent and takes no part in the parent's
 * layout.
 */
import { StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { formatDate } from '@/core/utils/dateUtils';
import { updateImageWithLimit } from '@/core/utils/formatUtils';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { textOf } from '@/core/utils/values';
import { UserPicture } from '@/ui/pictures/UserPicture';
import { Backdrop } from '../../parts/pictures';
import { ownersOf, type Planet } from '../../state/Planet';
import { space } from '../look';

/** The bubble that tells who occupied a planet, and when. */
export function PlanetNotify({ planet }: { planet: Planet }) {
  // Only the first owner is named, even if there are several. A planet without owners gives
  // undefined here, and no bubble is drawn.
  const [owner] = ownersOf(planet);
  if (!owner) return null;
  return (
    <View style={styles.bubble}>
      <Backdrop source={require('@assets/img/universe/bubble.png')} />
      <UserPicture uri={updateImageWithLimit(owner.image, 150, 150)} size={66} showLoading />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {owner.name}
        </Text>
        <Text numberOfLines={1} style={styles.date}>
          {tranlationText(formatDate(planet.owner_time, 'yyyy年MM月dd日'))}
          <Text style={styles.deed}>{tranlationText(` 占领${textOf(planet.name)}`)}</Text>
        </Text>
      </View>
    </View>
  );
}

/**
 * The bubble's lower edge lies 33 units above the parent's top (130 - 97), and it reaches from 120
 * units left of the parent's left edge to 290 units right of it. The deed is nested in the date's
 * text, so both share one line and are cut off together.
 */
const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    left: -scaleSizeW(120),
    top: -scaleSizeW(130),
    width: scaleSizeW(410),
    height: scaleSizeW(97),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSizeW(10),
    paddingHorizontal: scaleSizeW(10),
    paddingBottom: scaleSizeW(13),
  },
  texts: { flex: 1 },
  name: { fontSize: setSpText(24), lineHeight: setSpText(34), fontWeight: '600', color: '#fff' },
  date: { fontSize: setSpText(19), lineHeight: setSpText(28), color: space.text },
  deed: { color: space.gold },
});
