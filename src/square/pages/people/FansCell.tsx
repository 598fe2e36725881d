/*
 * Draws one user as a row with name, signature, a time and a button for following. A tap on the
 * row opens the profile with the data already at hand, while the button leaves the request to the
 * list that renders the cell.
 */
import { memo } from 'react';
import { StyleSheet, Text } from 'react-native';
import { textStyles } from '@/components/theme';
import { useShownName } from '@/hooks/useShownName';
import { ConcernButton } from '@/square/shared/cells/ConcernButton';
import type { Fans } from '@/square/state/records';
import { updateImageWithLimit } from '@/utils/formatUtils';
import { scaleSizeW } from '@/utils/screen';
import { formatMomentCreatTime } from '@/utils/timeFormat';
import { PersonRow } from './PersonRow';
import { useOpenPerson } from './useOpenPerson';

interface FansCellProps {
  data: Fans;
  /** The row's user follows the reader. */
  isFans: boolean;
  /**
   * Gets the record wrapped as item, not the bare record.
   */
  onPressConcernButton: (row: { item: Fans }) => void;
}

/**
 * The memo helps only while the list passes the same record and the same handler; a handler made
 * anew at each render would redraw all the rows.
 */
export const FansCell = memo(function FansCell({ data, isFans, onPressConcernButton }: FansCellProps) {
  const name = useShownName(data.id, data.name);
  const open = useOpenPerson(data);
  // A row with is_friend set has no button. The time is followed_at or, where that is missing or
  // 0, last_time.
  return (
    <PersonRow
      image={updateImageWithLimit(data.image, 150, 150)}
      diameter={90}
      name={name}
      signature={data.signature}
      onPress={open}
      right={
        data.is_friend ? null : (
          <ConcernButton
            concerned={Boolean(data.concerned)}
            isFans={isFans}
            containerStyle={styles.button}
            onPress={() => onPressConcernButton({ item: data })}
          />
        )
      }
    >
      <Text numberOfLines={1} style={textStyles.caption}>
        {formatMomentCreatTime(data.followed_at || data.last_time)}
      </Text>
    </PersonRow>
  );
});

const styles = StyleSheet.create({ button: { width: scaleSizeW(80) } });
