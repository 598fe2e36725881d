/*
 * Draws a user as a row, either plain or with a tick box. `enableSelect` changes only the look and
 * the role, while `onPress` replaces what a tap does, so the two are set independently. The row
 * doesn't remember a selection: it shows `data.selected`, and as the cell is memoized, the owner
 * has to pass a new `data` object for a change to show.
 */
import { memo } from 'react';
import { StyleSheet, Text } from 'react-native';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { openProfile } from '@/features/profile/shared/openProfile';
import { useRemark } from '@/ui/hooks/useShownName';
import { useThrottle } from '@/ui/hooks/useThrottle';
import { useTouristGate } from '@/ui/hooks/useTouristGate';
import { PersonRow } from '@/ui/list/PersonRow';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';

export interface MentionedUser {
  id: string | null;
  image?: string | null;
  name?: string | null;
  selected?: boolean | null;
}

/**
 * `User` is kept as a parameter so that `onPress` hands back the caller's own type, with its extra
 * fields.
 */
interface AtUsersListCellProps<User> {
  data: User;
  index: number;
  enableSelect?: boolean;
  /** Without it a tap opens the profile, or for a tourist the login screen. */
  onPress?: (row: { item: User; index: number }) => void;
}

const HEIGHT = scaleSizeW(120);
/** With the line under it. */
export const AT_USER_ROW_HEIGHT = HEIGHT + StyleSheet.hairlineWidth;

function Cell<User extends MentionedUser>({
  data,
  index,
  enableSelect = false,
  onPress,
}: AtUsersListCellProps<User>) {
  // A user with a remark "b" and the name "a" is shown as "(b)a". Without a name the remark is
  // left out too.
  const remark = useRemark(data.id);
  const withAccount = useTouristGate();
  // The limit of one second keeps a double tap from opening the profile twice, and it applies to
  // choosing as well. `openProfile` gets "" for a user without an id.
  const tap = useThrottle(() => {
    if (onPress) onPress({ item: data, index });
    else withAccount(() => openProfile(data.id ?? '', { userInfo: data }));
  }, 1000);
  // Null and undefined count as not chosen, so `aria-checked` gets a real boolean.
  const isChosen = data.selected === true;
  return (
    <PersonRow
      image={data.image}
      diameter={80}
      height={HEIGHT}
      name={remark && data.name ? `(${remark})${data.name}` : data.name}
      accessibilityRole={enableSelect ? 'checkbox' : 'button'}
      aria-checked={enableSelect ? isChosen : undefined}
      onPress={tap}
      mark={
        enableSelect ? (
          <Text style={[styles.mark, isChosen && styles.chosen]}>
            {isChosen ? iconGlyphs.chosen : iconGlyphs.notChosen}
          </Text>
        ) : null
      }
    />
  );
}

/**
 * `memo` loses the type parameter of `Cell`; the cast brings it back for callers.
 */
export const AtUsersListCell = memo(Cell) as typeof Cell;

const styles = StyleSheet.create({
  mark: { fontFamily: 'iconfont', fontSize: setSpText(40), color: '#666' },
  chosen: { color: '#c875f8' },
});
