/*
 * Gives rows that show a person their common parts: the tap that opens a profile, a small round
 * picture and the text styles for name and note.
 */
import { StyleSheet } from 'react-native';
import { CachedImage } from '@/components/CachedImage';
import { colors } from '@/components/theme';
import { useTapGuard } from '@/hooks/useTapGuard';
import { useTouristGate } from '@/hooks/useTouristGate';
import { openProfile } from '@/profile/shared/openProfile';
import { updateImageWithLimit } from '@/utils/formatUtils';
import { scaleSizeW, setSpText } from '@/utils/screen';

/** Opens a user's profile from a row: not for tourists, and once a second. */
export function useOpenProfile(): (userId: string | null | undefined) => void {
  const withAccount = useTouristGate();
  const guard = useTapGuard();
  // The tourist gate comes first. A missing or empty id stops before the guard, so such a tap
  // doesn't count towards its interval.
  return (userId) => withAccount(() => userId && guard(() => openProfile(userId)));
}

/** A picture that can't be loaded leaves the empty circle. */
export function SmallAvatar({ image }: { image?: string | null }) {
  return (
    <CachedImage source={{ uri: updateImageWithLimit(image ?? '', 60, 60) }} style={personStyles.avatar} />
  );
}

/**
 * The avatar's radius is half its side, 20 to 40, which makes the circle; the background colour is
 * what remains without a picture. The name may shrink, so a long one gives way to its neighbours
 * in the row.
 */
export const personStyles = StyleSheet.create({
  avatar: {
    width: scaleSizeW(40),
    height: scaleSizeW(40),
    borderRadius: scaleSizeW(20),
    backgroundColor: colors.placeholder,
  },
  name: {
    flexShrink: 1,
    fontSize: setSpText(26),
    lineHeight: scaleSizeW(40),
    fontWeight: '600',
    color: colors.strong,
  },
  note: { fontSize: setSpText(22), lineHeight: setSpText(32), color: colors.quiet },
});
