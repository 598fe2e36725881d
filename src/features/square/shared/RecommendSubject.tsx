/*
 * Shows one recommendation card as a strip of topics that can be opened or dismissed. The entries
 * of the card that are topics become tiles, and a tile hands its own topic back to the two
 * handlers of the card. Both handlers pass through `withAccount` before anything happens.
 * Dismissing changes nothing here: the owner gets the topic with its card and has to supply new
 * data.
 */
import { memo, useMemo } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { updateImageWithLimit } from '@/core/utils/formatUtils';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { listOf } from '@/features/square/state/postKinds';
import { isSubject, type SquareRecommend, type Subject } from '@/features/square/state/records';
import { useEvent } from '@/ui/hooks/useEvent';
import { useThrottle } from '@/ui/hooks/useThrottle';
import { useTouristGate } from '@/ui/hooks/useTouristGate';
import { TcImage } from '@/ui/pictures/TcImage';
import { colors, radii } from '@/ui/theme/theme';
import { RecommendStrip, RecommendTile } from './RecommendStrip';
import { openSubject } from './topics/openSubject';

interface RecommendSubjectProps {
  data: SquareRecommend;
  onPressDeleteItem?: (topic: Subject, card: SquareRecommend) => void;
}

/** A card of recommended topics between the posts of the square. */
export const RecommendSubject = memo(function RecommendSubject({
  data,
  onPressDeleteItem,
}: RecommendSubjectProps) {
  // Filters again only when the entries change, so other renders pass the strip the same list. A
  // card without entries gives null, which hides the strip.
  const topics = useMemo(() => data.data?.filter(isSubject) ?? null, [data.data]);
  const withAccount = useTouristGate();
  const openOnce = useThrottle(openSubject, 1000);
  // The throttle sits inside the gate: `openOnce` is reached only from the callback given to
  // `withAccount`, so a tap whose callback isn't run doesn't use up the throttle.
  const open = useEvent((topic: Subject) => withAccount(() => openOnce(topic)));
  // The card goes along because a topic alone doesn't tell its owner which card to take it from.
  const remove = useEvent((topic: Subject) => withAccount(() => onPressDeleteItem?.(topic, data)));
  return (
    <RecommendStrip
      title={data.title}
      data={topics}
      keyOf={({ _id }, index) => _id ?? String(index)}
      renderTile={(topic) => (
        <RecommendSubjectItem data={topic} onPressItem={open} onPressDeleteItem={remove} />
      )}
    />
  );
});

interface RecommendSubjectItemProps {
  data: Subject;
  onPressItem: (topic: Subject) => void;
  onPressDeleteItem: (topic: Subject) => void;
}

/**
 * The handlers take the topic as an argument, so one pair serves all tiles. Binding them per tile
 * in the strip would create new functions on each render and defeat this `memo`.
 */
const RecommendSubjectItem = memo(function RecommendSubjectItem({
  data,
  onPressItem,
  onPressDeleteItem,
}: RecommendSubjectItemProps) {
  // At most four pictures are drawn. Entries may be null, hence the optional `url` below; they
  // keep their place in the grid.
  const pictures = listOf<{ url?: string } | null>(data.image_list).slice(0, 4);
  return (
    <RecommendTile onClose={() => onPressDeleteItem(data)}>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.7}
        onPress={() => onPressItem(data)}
        style={styles.tile}
      >
        <View style={styles.pictures}>
          {pictures.map((picture, place) => (
            <TcImage
              key={place}
              source={{ uri: updateImageWithLimit(picture?.url ?? '', 200, 200) }}
              resizeMode="cover"
              style={styles.picture}
            />
          ))}
        </View>
        <Text numberOfLines={1} style={styles.name}>
          {data.name}
        </Text>
      </TouchableOpacity>
    </RecommendTile>
  );
});

/**
 * Before scaling, two pictures and their gap take 190 + 2 + 190 = 382 of the tile's 400, so a
 * third wraps and four form a square of two by two.
 */
const styles = StyleSheet.create({
  tile: { width: scaleSizeW(400), height: scaleSizeW(469), justifyContent: 'center' },
  pictures: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: scaleSizeW(2),
    marginTop: scaleSizeW(10),
    pointerEvents: 'none',
  },
  picture: { width: scaleSizeW(190), height: scaleSizeW(190), borderRadius: radii.small },
  name: {
    maxWidth: '80%',
    marginLeft: scaleSizeW(15),
    fontSize: setSpText(30),
    lineHeight: scaleSizeW(80),
    color: colors.strong,
  },
});
