/*
 * Draws a grid of participants' avatars that unfolds line by line and folds back to one line. The
 * number of lines belongs to the parent: the arrows only report the wanted number, and the `lines`
 * prop that comes back decides how many avatars are cut from the list.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { RadiusImage } from '@/ui/pictures/RadiusImage';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors } from '@/ui/theme/theme';
import { AVATARS_IN_LINE } from './shortCard';

export interface Participant {
  image?: string;
  user_id?: string;
}

interface ParticipantsProps {
  participants: readonly Participant[];
  lines: number;
  /**
   * Gets the wanted total, not a difference: `lines + 1` to unfold, 1 to fold up.
   */
  onLines: (lines: number) => void;
  onPressAvator?: (participant: Participant) => void;
}

/** So many lines of avatars; the last slot unfolds another line. */
export function Participants({ participants, lines, onLines, onPressAvator }: ParticipantsProps) {
  // One slot is kept for the arrow: one line shows 5 - 1 = 4 avatars, two lines show 9. The bound
  // of 0 matters for zero lines, where a slice to -1 would show all but the last.
  const shown = participants.slice(0, Math.max(0, AVATARS_IN_LINE * lines - 1));
  const arrow = (label: string, toLines: number, rotate: string) => (
    <Pressable
      role="button"
      aria-label={tranlationText(label)}
      onPress={() => onLines(toLines)}
      style={styles.slot}
    >
      <Text style={[styles.arrow, { transform: [{ rotate }] }]}>{iconGlyphs.arrow}</Text>
    </Pressable>
  );
  return (
    <>
      <View style={styles.avatars}>
        {shown.map((participant, place) => (
          <View key={place} testID="participant" style={styles.slot}>
            <RadiusImage
              source={{ uri: participant.image }}
              imageWidth={scaleSizeW(40)}
              radiusWidth={0}
              disabled={false}
              clickFunc={() => onPressAvator?.(participant)}
            />
          </View>
        ))}
        {participants.length > shown.length && arrow('展开', lines + 1, '0deg')}
      </View>
      {lines > 1 && arrow('收起', 1, '-90deg')}
    </>
  );
}

const SLOT = scaleSizeW(48);

const styles = StyleSheet.create({
  avatars: { width: AVATARS_IN_LINE * SLOT + 1, flexDirection: 'row', flexWrap: 'wrap' },
  slot: { width: SLOT, height: SLOT, alignItems: 'center', justifyContent: 'center' },
  arrow: { fontFamily: 'iconfont', fontSize: setSpText(30), color: colors.onMain },
});
