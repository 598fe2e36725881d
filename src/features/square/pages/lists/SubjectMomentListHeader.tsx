/*
 * Draws the head of a topic: picture, name, counts, follow button and, if there is one, the
 * description. It holds no state and sends nothing. The button hands the subject to the owner, who
 * decides what a tap means, and the result comes back as a new `data`.
 */
import { memo, type Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { formatSquareCount, updateImageWithLimit } from '@/core/utils/formatUtils';
import { onPress } from '@/core/utils/press';
import { scaleSizeW } from '@/core/utils/screen';
import { ConcernButton } from '@/features/square/shared/cell/ConcernButton';
import type { Subject } from '@/features/square/state/records';
import { testIds, testProps } from '@/ui/controls/testIds';
import { FastImage } from '@/ui/pictures/FastImage';
import { GradientView } from '@/ui/pictures/GradientView';
import { colors, radii, THEME_COLOR, textStyles } from '@/ui/theme/theme';

interface SubjectMomentListHeaderProps {
  /**
   * Leads to the outermost view. Android may drop a view that only lays out its children from the
   * native tree; `collapsable={false}` keeps this one there, so the ref points at something real.
   */
  ref?: Ref<View>;
  data: Subject;
  /**
   * Called with `data` for following and for leaving alike. The `onPress` that wraps the call in
   * the button is the helper from `@/core/utils/press`, not a prop of this component.
   */
  onPressConcern: (subject: Subject) => void;
}

/**
 * Serves twice: as the picture of a topic that has no `img1_url`, and as the placeholder of one
 * that has.
 */
const builtInPicture = require('@assets/img/feedpages/topic_default.png');
/** Goes on from the page header's colour. */
const ground = [THEME_COLOR, colors.deep];

/**
 * `memo` skips a redraw while the props are the same. The owner should therefore pass a callback
 * that keeps its identity, and a changed topic must be a new object, since one altered in place
 * would not show.
 */
export const SubjectMomentListHeader = memo(function SubjectMomentListHeader({
  ref,
  data,
  onPressConcern,
}: SubjectMomentListHeaderProps) {
  return (
    <View ref={ref} collapsable={false}>
      <GradientView colorsArray={ground} gradientDirection="column" style={styles.head}>
        <View style={styles.row}>
          <FastImage
            source={data.img1_url ? { uri: updateImageWithLimit(data.img1_url, 200, 200) } : builtInPicture}
            defaultSource={builtInPicture}
            style={styles.picture}
          />
          <View style={styles.texts}>
            <Text {...testProps(testIds.ID_BUTTON_TOPIC_HEADER_TITLE)} numberOfLines={1} style={styles.name}>
              {data.name}
            </Text>
            <View style={styles.row}>
              <Count count={data.posts?.count} unit="条动态" />
              <Count count={data.subscribeCount} unit="人关注" />
            </View>
          </View>
          <ConcernButton
            showOld
            concerned={data.isSubscribe}
            normalColor="#F7B500"
            concernedColor="#fff"
            backgroundColor="transparent"
            containerStyle={styles.touch}
            onPress={() => onPress(() => onPressConcern(data))}
          />
        </View>
        {data.desc ? (
          <View style={styles.box}>
            <Text numberOfLines={3} style={styles.note}>
              {data.desc}
            </Text>
          </View>
        ) : null}
      </GradientView>
    </View>
  );
});

/**
 * Draws nothing for zero or for a missing count, as `Number(undefined)` is NaN and NaN is not
 * above 0. One follower gives "1人关注"; when the last one leaves, the text goes away instead of
 * showing a zero.
 */
function Count({ count, unit }: { count?: number; unit: string }) {
  return Number(count) > 0 ? (
    <Text style={styles.note}>{formatSquareCount(count) + tranlationText(unit)}</Text>
  ) : null;
}

/**
 * The head has a fixed height, with or without a description. Top padding 16, picture 120, gap 22
 * and box 126 take 284 of its 310, so a larger picture or box soon needs a larger `height`.
 * `texts` takes the width that is left in the row, which pushes the follow button to the right and
 * makes a long name end in dots.
 */
const styles = StyleSheet.create({
  head: {
    height: scaleSizeW(310),
    paddingHorizontal: scaleSizeW(30),
    paddingTop: scaleSizeW(16),
    gap: scaleSizeW(22),
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(22) },
  picture: { width: scaleSizeW(120), height: scaleSizeW(120), borderRadius: radii.card },
  texts: { flex: 1, gap: scaleSizeW(10) },
  name: { ...textStyles.title, color: colors.onMain },
  note: { ...textStyles.note, color: colors.onMain },
  touch: { paddingVertical: scaleSizeW(20) },
  box: {
    height: scaleSizeW(126),
    justifyContent: 'center',
    paddingHorizontal: scaleSizeW(24),
    borderRadius: radii.medium,
    backgroundColor: 'rgba(255, 255, 255, 0.12)',
  },
});
