import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { rowAndWords } from '@/ui/controls/rowAndWords';
import { GradientView } from '@/ui/pictures/GradientView';
import { SafeText } from '@/ui/text/SafeText';
import { customSpring } from '@/ui/theme/customSpring';
import { radii, textStyles } from '@/ui/theme/theme';
import { night } from '../../parts/NightPage';
import { FamilyAvatar, FamilyLevelBadge } from '../../shared/FamilyAvatar';
import { newsOf, stringJudgeFold, tagOf } from './cardRules';
import type { GroupCellProps } from './types';

const FOLDED_LINES = 3;
const ownGround = ['#FFE48F', '#FFA94D'];
const otherGround = [night.card];

/** A family with its latest news. */
export function FeedCard({ ref, itemData: family, mySlefGroup: isOwn = false }: GroupCellProps) {
  const [isFolded, setFolded] = useState(true);
  const { text, poster } = newsOf(family);
  const brown = isOwn && styles.brown;
  const toggle = () => {
    customSpring();
    setFolded(!isFolded);
  };
  return (
    <GradientView colorsArray={isOwn ? ownGround : otherGround} style={styles.card}>
      {isOwn ? (
        <View style={[styles.label, tagOf(family) ? styles.beforeTag : null]}>
          <Text style={styles.labelText}>{tranlationText('我的家族')}</Text>
        </View>
      ) : null}
      <View {...rowAndWords(true).words}>
        <View style={styles.head}>
          <FamilyAvatar
            ref={ref}
            image={family.image}
            decor={family.group_decor}
            frameLeft={16}
            ringed={isOwn}
          />
          <View style={styles.names}>
            <View style={[styles.nameLine, tagOf(family) ? styles.besideTag : null]}>
              <SafeText numberOfLines={1} style={[styles.name, brown]}>
                {family.name}
              </SafeText>
              <FamilyLevelBadge level={family.level} />
            </View>
            {poster ? (
              <SafeText numberOfLines={1} style={[styles.poster, brown]}>
                {poster}
              </SafeText>
            ) : null}
          </View>
        </View>
        <SafeText numberOfLines={isFolded ? FOLDED_LINES : 30} style={[styles.news, brown]}>
          {text}
        </SafeText>
      </View>
      {stringJudgeFold(text, FOLDED_LINES, 28, 690) ? (
        <Pressable accessibilityRole="button" hitSlop={12} onPress={toggle} style={styles.toggle}>
          <SafeText style={[styles.toggleText, isOwn && styles.white]}>
            {tranlationText(isFolded ? '全部' : ' 收起 ')}
          </SafeText>
        </Pressable>
      ) : null}
    </GradientView>
  );
}

const styles = StyleSheet.create({
  card: { minHeight: scaleSizeW(199), padding: scaleSizeW(30), paddingBottom: scaleSizeW(26) },
  label: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingHorizontal: scaleSizeW(20),
    paddingVertical: scaleSizeW(4),
    borderBottomLeftRadius: radii.small,
    backgroundColor: '#E8642C',
  },
  beforeTag: { right: scaleSizeW(182), borderBottomRightRadius: radii.small },
  labelText: { ...textStyles.caption, fontWeight: '600', color: night.text },
  head: { flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(18), marginBottom: scaleSizeW(18) },
  names: { flex: 1, gap: scaleSizeW(6) },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(14) },
  besideTag: { marginRight: scaleSizeW(152) },
  name: {
    ...textStyles.name,
    flexShrink: 1,
    maxWidth: scaleSizeW(420),
    fontWeight: '600',
    color: night.text,
  },
  poster: { ...textStyles.note, maxWidth: scaleSizeW(413), color: night.lilac },
  news: { ...textStyles.body, color: '#EDE9FF' },
  toggle: { alignSelf: 'flex-end', marginTop: scaleSizeW(6) },
  toggleText: { ...textStyles.body, color: night.gold },
  brown: { color: '#5E3508' },
  white: { color: night.text },
});
