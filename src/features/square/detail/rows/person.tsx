import { StyleSheet } from 'react-native';
import { updateImageWithLimit } from '@/core/utils/formatUtils';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { openProfile } from '@/features/profile/shared/openProfile';
import { useTapGuard } from '@/ui/hooks/useTapGuard';
import { useTouristGate } from '@/ui/hooks/useTouristGate';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { colors } from '@/ui/theme/theme';

/** Opens a user's profile from a row: not for tourists, and once a second. */
export function useOpenProfile(): (userId: string | null | undefined) => void {
  const withAccount = useTouristGate();
  const guard = useTapGuard();
  return (userId) => withAccount(() => userId && guard(() => openProfile(userId)));
}

/** A picture that can't be loaded leaves the empty circle. */
export function SmallAvatar({ image }: { image?: string | null }) {
  return (
    <CachedImage source={{ uri: updateImageWithLimit(image ?? '', 60, 60) }} style={personStyles.avatar} />
  );
}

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
