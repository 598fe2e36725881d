import { memo } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { scaleSizeW } from '@/core/utils/screen';
import { rowAndWords } from '@/ui/controls/rowAndWords';
import { FastImage } from '@/ui/pictures/FastImage';
import { ActiveCard } from './ActiveCard';
import { tagOf } from './cardRules';
import { FeedCard } from './FeedCard';
import type { GroupCellProps } from './types';

/** A family in the directory's lists. */
export const GroupCell = memo(function GroupCell({ onPress, active = false, ...card }: GroupCellProps) {
  const tag = tagOf(card.itemData);
  return (
    <Pressable
      // Long news can be unfolded.
      {...rowAndWords(!active).row}
      testID="family-card"
      onPress={onPress}
      style={({ pressed }) => [styles.cell, pressed && styles.pressed]}
    >
      {active ? <ActiveCard {...card} /> : <FeedCard {...card} />}
      {tag ? (
        <FastImage
          source={{ uri: tag }}
          resizeMode="contain"
          showErrorImage={false}
          style={[styles.tag, active && styles.activeTag]}
        />
      ) : null}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  cell: { marginBottom: scaleSizeW(16) },
  pressed: { opacity: 0.8 },
  tag: { position: 'absolute', top: 0, right: 0, width: scaleSizeW(170), height: scaleSizeW(60) },
  activeTag: { top: scaleSizeW(14), right: scaleSizeW(90) },
});
