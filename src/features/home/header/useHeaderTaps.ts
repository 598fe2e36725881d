import { openServicePage } from '@/core/host/openServicePage';
import { push, showRemindTourist } from '@/core/routing/navigation';
import { useAppStore } from '@/core/store/connect';
import { openProfile } from '@/features/profile/shared/openProfile';
import type { SignedInUser } from '@/socialData/serverUser';
import { useEvent } from '@/ui/hooks/useEvent';
import { useTapGuard } from '@/ui/hooks/useTapGuard';
import type { OnPressModule } from '../modules/useDispatcher';
import { reportModule } from '../shared/reportModule';

export interface HeaderProps {
  /** The screen's dispatcher. */
  onPress: OnPressModule;
}

type OwnPages = Readonly<Record<string, ((user: SignedInUser) => void) | undefined>>;

const PAGE_FLAGS = 'hideBack=true&show_close=1&push=1';

const ownPages: OwnPages = {
  profile: (user) => openProfile(user.id, { userInfo: user, isCompleteInfo: true }),
  me: () => push('Me'),
  family: () => push('GroupList'),
  task: () => openServicePage(`/task?${PAGE_FLAGS}`),
  store: () => openServicePage(`/hl/app/shop?${PAGE_FLAGS}`),
  diamond: () => openServicePage(`/hl/app/shop?tab=1&${PAGE_FLAGS}`),
};

/** The header opens the user's own pages, and those of `morePages`, itself; every other id goes to the screen. */
export function useHeaderTaps(onPress: OnPressModule, morePages?: OwnPages): (id: string) => void {
  const { getState } = useAppStore();
  const guard = useTapGuard(1000);
  return useEvent((id) =>
    guard(() => {
      const open = ownPages[id] ?? morePages?.[id];
      if (!open) return onPress(id);
      reportModule(id);
      const { isTourist, data: user } = getState().userInfoReducer;
      if (isTourist) showRemindTourist();
      else if (user) open(user);
    }),
  );
}
