/*
 * Shows the requests to join the user's planets as a paged list on a night sky. Paging runs the
 * request, while the rows are read from the store, so a change to the stored list redraws the page
 * without a new request.
 */
import { useCallback } from 'react';
import { View } from 'react-native';
import { EmptyFace } from '@/components/list/faces';
import { PagedList } from '@/components/list/PagedList';
import { PageHeader } from '@/components/PageHeader';
import { usePaging } from '@/hooks/usePaging';
import { useTapGuard } from '@/hooks/useTapGuard';
import { useAppDispatch, useAppSelector } from '@/store/connect';
import { listEnd } from '@/utils/styleConstants';
import { tranlationText } from '@/utils/tranlation';
import { pageStyles } from '../../parts/pageStyles';
import { Backdrop } from '../../parts/pictures';
import type { PlanetUser } from '../../state/Planet';
import { getJoinRequestsWithUsers } from '../../state/universeRequests';
import { defaultPlanet } from '../look';
import { JoinRequestRow } from './JoinRequestRow';

declare global {
  interface RouteParams {
    /**
     * The route takes no parameters.
     */
    PlanetApplyHistory: undefined;
  }
}

/** Those who ask to settle on the user's planets. */
export default function PlanetApplyHistory() {
  const dispatch = useAppDispatch();
  // One guard is made for the whole page and handed to each row, rather than one per row.
  const guard = useTapGuard();
  const requests = useAppSelector(({ eUniverse }) => eUniverse.joinRequestList);
  const paging = usePaging(getJoinRequestsWithUsers(dispatch));
  // Keeps the same function from one render to the next while the guard stays the same, so the
  // list sees no new row renderer each time the page redraws.
  const renderRow = useCallback(
    (request: PlanetUser) => <JoinRequestRow request={request} guard={guard} />,
    [guard],
  );
  return (
    <View style={pageStyles.night}>
      <Backdrop covers source={require('@assets/img/universe/sky.jpg')} />
      <PageHeader title={tranlationText('入驻申请')} containerStyle={pageStyles.clearHeader} />
      <PagedList
        onDark
        testID="join-requests"
        rows={requests}
        {...{ paging, renderRow }}
        pullColor="#fff"
        footer={null}
        empty={<EmptyFace onDark picture={defaultPlanet} text="暂无申请记录" />}
        contentContainerStyle={listEnd}
      />
    </View>
  );
}
