/*
 * Lists the users that the route brings, without a request of its own. The rows get no `onPress`,
 * so a tap opens the profile.
 */
import { useState } from 'react';
import type { ScreenProps } from '@/core/routing/routes';
import { PagedList } from '@/ui/list/PagedList';
import { Page } from '@/ui/page/Page';
import { EmptyNotice, Hairline } from '../frame';
import { AtUsersListCell, type MentionedUser } from './AtUsersListCell';

declare global {
  interface RouteParams {
    MomentRemind: { users?: readonly (MentionedUser | null)[] | null };
  }
}

/**
 * Outside the component, so the list gets the same function on each render.
 */
const renderUser = (user: MentionedUser, index: number) => <AtUsersListCell data={user} index={index} />;

/** The users whom a post mentions. */
export default function MomentRemind({ route }: ScreenProps<'MomentRemind'>) {
  const given = route.params?.users;
  // Filtered once, so the rows stay the same array. Anything but an array counts as empty, and
  // null entries go because a row reads `data.id`.
  const [users] = useState<MentionedUser[]>(() => (Array.isArray(given) ? given.filter(Boolean) : []));
  return (
    <Page title="@">
      <PagedList
        rows={users}
        renderRow={renderUser}
        ItemSeparatorComponent={Hairline}
        empty={<EmptyNotice text="没有@好友哦~" />}
      />
    </Page>
  );
}
