/*
 * Draws the tab bar of a post. The tabs come from tabsOf, so the kind of post decides which
 * appear, and detailTabs gives each its name and the field to count. The selection belongs to the
 * parent: a press only reports the tab's key, and the bar changes when the new key comes back as a
 * prop.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { formatSquareCount } from '@/core/utils/formatUtils';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { isSongPost } from '@/features/square/state/postKinds';
import type { Moment } from '@/features/square/state/records';
import { COLOR_AAAEBF, colors } from '@/ui/theme/theme';
import { detailTabs, type TabKey, tabsOf } from './detailTabs';

interface ReplyTitleViewProps {
  data: Moment;
  /**
   * Should be one of the keys that tabsOf returns for this post; with another key no tab is marked
   * as selected.
   */
  bottomSelectType: TabKey;
  /**
   * Also called for the tab that is already selected; the bar doesn't filter that press out.
   */
  onPressTitle: (tab: TabKey) => void;
}

/** The tabs under a post, each with its count. */
export function ReplyTitleView({ data, bottomSelectType, onPressTitle }: ReplyTitleViewProps) {
  // False for posts that aren't songs, and falsy when there is no popular value or it is 0; in
  // each case the flame badge stays away.
  const popular = isSongPost(data) && data.gifts?.popular;
  return (
    <View style={styles.bar}>
      {tabsOf(data).map((key) => {
        const { name, counts } = detailTabs[key];
        // `counts` names a field of the post, so 'headphone' with a views count of 12 shows 12
        // beside its name. 'production' has no such field and gets undefined. A count of 0 is
        // falsy too, so no number appears.
        const count = counts && data[counts]?.count;
        const isSelected = key === bottomSelectType;
        // Shared by the name and the count, so both change weight and colour together.
        const look = isSelected ? styles.selected : styles.other;
        return (
          <TouchableOpacity
            key={key}
            accessibilityRole="tab"
            aria-selected={isSelected}
            activeOpacity={0.6}
            hitSlop={{ left: 10, right: 10 }}
            onPress={() => onPressTitle(key)}
            style={styles.tab}
          >
            <View style={styles.namePlace}>
              <Text style={[styles.name, look]}>{tranlationText(name)}</Text>
              {isSelected ? <View style={styles.mark} /> : null}
            </View>
            {count ? <Text style={[styles.count, look]}>{formatSquareCount(count)}</Text> : null}
            {key === 'gift' && popular ? (
              <View style={styles.popular}>
                <Image
                  source={require('@assets/img/square/popular.png')}
                  resizeMode="contain"
                  style={styles.flame}
                />
                <Text style={styles.popularCount}>{formatSquareCount(popular)}</Text>
              </View>
            ) : null}
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

/**
 * The mark and the popular badge are positioned absolutely, so showing them doesn't move the names
 * or change the spacing between tabs. The badge is 160 wide and can reach over its neighbours,
 * hence pointerEvents 'none', which lets presses through to what lies beneath.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    height: scaleSizeW(70),
    paddingHorizontal: scaleSizeW(30),
  },
  tab: { flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(6) },
  namePlace: { alignItems: 'center' },
  name: { fontSize: setSpText(30), lineHeight: setSpText(42) },
  count: { fontSize: setSpText(24) },
  selected: { fontWeight: '600', color: colors.strong },
  other: { fontWeight: '400', color: COLOR_AAAEBF },
  mark: {
    position: 'absolute',
    bottom: -scaleSizeW(4),
    width: scaleSizeW(38),
    height: scaleSizeW(6),
    borderRadius: scaleSizeW(3),
    backgroundColor: 'rgba(132,100,255,0.49)',
  },
  popular: {
    position: 'absolute',
    top: -scaleSizeW(10),
    right: 0,
    width: scaleSizeW(160),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    pointerEvents: 'none',
  },
  flame: { width: scaleSizeW(24), height: scaleSizeW(28) },
  popularCount: { fontSize: setSpText(24), lineHeight: setSpText(28), fontWeight: '600', color: '#FF5850' },
});
