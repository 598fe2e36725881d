/*
 * Draws one user's row with a time under the signature, and a follow button only when neither
 * is_friend nor concerned is set. The row holds no follow state: a press hands the record to the
 * parent, and the button goes away when a record with one of those flags comes back as data.
 */
import { memo } from 'react';
import { StyleSheet, Text } from 'react-native';
import { updateImageWithLimit } from '@/core/utils/formatUtils';
import { scaleSizeW } from '@/core/utils/screen';
import { formatMomentCreatTime } from '@/core/utils/timeFormat';
import { ConcernButton } from '@/features/square/shared/cell/ConcernButton';
import type { Fans } from '@/features/square/state/records';
import { useShownName } from '@/ui/hooks/useShownName';
import { PersonRow } from '@/ui/list/PersonRow';
import { textStyles } from '@/ui/theme/theme';
import { useOpenPerson } from './useOpenPerson';

interface FansCellProps {
  data: Fans;
  /** The row's user follows the reader. */
  isFans: boolean;
  /**
   * Takes the record wrapped as { item }, which is how PeopleList's follow handler unpacks it.
   */
  onPressConcernButton: (row: { item: Fans }) => void;
}

/**
 * The time shown is followed_at, or last_time when followed_at is missing or zero.
 */
export const FansCell = memo(function FansCell({ data, isFans, onPressConcernButton }: FansCellProps) {
  const name = useShownName(data.id, data.name);
  const open = useOpenPerson(data);
  return (
    <PersonRow
      image={updateImageWithLimit(data.image, 150, 150)}
      diameter={90}
      name={name}
      signature={data.signature}
      onPress={open}
      button={
        data.is_friend || data.concerned ? null : (
          <ConcernButton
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
