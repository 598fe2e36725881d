import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { formatDate } from '@/core/utils/dateUtils';
import { updateImageWithLimit } from '@/core/utils/formatUtils';
import { scaleSizeW, setSpText, sized } from '@/core/utils/screen';
import { getDaysDifference } from '@/core/utils/timeFormat';
import { textOf } from '@/core/utils/values';
import { GradientView } from '@/ui/pictures/GradientView';
import { textStyles } from '@/ui/theme/theme';
import { SentPicture } from '../../parts/pictures';
import { ownersOf, type Planet, type PlanetOwner } from '../../state/Planet';
import type { RecordListName } from '../../state/universeRequests';
import { FramedAvatar } from '../FramedAvatar';
import { GlowText } from '../GlowText';
import { defaultPlanet, space } from '../look';

interface RecordProps {
  record: Planet;
  index: number;
}

/** In design units. */
export const rowHeights = { myRecord: 280, universeRecord: 350 };

const daysOf = ({ owner_time, expire_time }: Planet) => getDaysDifference(owner_time, expire_time) || 1;

export function MyRecordItem({ record, index }: RecordProps) {
  return (
    <TimeLineRow {...{ record, index }} list="myRecord" height={rowHeights.myRecord} dateTop={100}>
      <View style={[styles.beside, styles.ownDeed]}>
        <PlanetPicture record={record} size={126} />
        <GlowText text={tranlationText(`占领${textOf(record.name)}${daysOf(record)}天`)} size={30} />
      </View>
    </TimeLineRow>
  );
}

export function UniverseRecordItem({
  record,
  index,
  onPressOwner,
}: RecordProps & { onPressOwner: (owner: PlanetOwner) => void }) {
  return (
    <TimeLineRow
      {...{ record, index }}
      list="universeRecord"
      height={rowHeights.universeRecord}
      dateTop={145}
    >
      <View style={[styles.beside, styles.occupiers]}>
        {ownersOf(record)
          .slice(0, 2)
          .map((owner, place) => (
            <Pressable
              key={place}
              accessibilityRole="button"
              onPress={() => onPressOwner(owner)}
              style={styles.owner}
            >
              <FramedAvatar url={owner.image} decoration={owner.avatar_box} size={112} />
              <Text numberOfLines={1} style={styles.ownerName}>
                {owner.name}
              </Text>
            </Pressable>
          ))}
        <PlanetPicture record={record} size={146} />
      </View>
      <View style={styles.caption}>
        <Text style={styles.captionText}>{tranlationText('占领  ')}</Text>
        <GlowText text={tranlationText(`${textOf(record.name)}  ${daysOf(record)}`)} size={31} />
        <Text style={styles.captionText}>{tranlationText('天')}</Text>
      </View>
    </TimeLineRow>
  );
}

function PlanetPicture({ record, size }: { record: Planet; size: number }) {
  return (
    <SentPicture
      url={updateImageWithLimit(record.url, 200, 200, false)}
      standIn={defaultPlanet}
      size={size}
    />
  );
}

interface TimeLineRowProps extends RecordProps {
  list: RecordListName;
  /** Both in design units. */
  height: number;
  dateTop: number;
  children: ReactNode;
}

const lineColors = ['#C9A4FF', 'rgba(143, 232, 255, 0.25)'];

function TimeLineRow({ record, index, list, height, dateTop, children }: TimeLineRowProps) {
  const { owner_time, showYear, showDate } = record;
  const isLast = useAppSelector(({ eUniverse }) => eUniverse[list].size === index + 1);
  const date = showDate || showYear ? formatDate(owner_time || null, 'MM月dd日') : '';
  return (
    <View style={[styles.row, { height: scaleSizeW(height) }]}>
      <View style={[styles.dateColumn, { marginTop: scaleSizeW(dateTop) }]}>
        <View style={styles.date}>
          <GlowText text={tranlationText(date)} size={28} />
        </View>
        <View>
          {isLast ? null : (
            <GradientView
              testID="time-line"
              colorsArray={lineColors}
              gradientDirection="column"
              style={[styles.line, { height: scaleSizeW(height - DOT) }]}
            />
          )}
          <Image source={require('@assets/img/universe/dot.png')} style={sized(DOT)} />
        </View>
      </View>
      <View style={styles.content}>{children}</View>
      {showYear && owner_time ? <Text style={styles.year}>{formatDate(owner_time, 'yyyy')}</Text> : null}
    </View>
  );
}

const DOT = 40;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', paddingLeft: scaleSizeW(30) },
  year: {
    position: 'absolute',
    left: scaleSizeW(30),
    top: scaleSizeW(20),
    fontSize: setSpText(48),
    fontWeight: 'bold',
    color: '#fff',
  },
  dateColumn: { flexDirection: 'row', alignItems: 'center' },
  date: { width: scaleSizeW(133) },
  line: { position: 'absolute', top: scaleSizeW(DOT), left: scaleSizeW(DOT / 2 - 2), width: scaleSizeW(4) },
  content: { flex: 1, paddingLeft: scaleSizeW(24) },
  beside: { flexDirection: 'row', gap: scaleSizeW(16) },
  ownDeed: { alignItems: 'center', marginTop: scaleSizeW(57) },
  occupiers: { marginTop: scaleSizeW(86) },
  owner: { width: scaleSizeW(150), alignItems: 'center', gap: scaleSizeW(12), paddingTop: scaleSizeW(10) },
  ownerName: { ...textStyles.note, maxWidth: '100%', color: '#fff' },
  caption: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: scaleSizeW(14),
    marginLeft: scaleSizeW(12),
  },
  captionText: { ...textStyles.body, color: space.text },
});
