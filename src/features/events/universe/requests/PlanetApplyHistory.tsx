/*
 * A page that lists the requests to join the user's planets, loading them in portions. The paging
 * loader and the rows are separate: the loader works through dispatch, while the rows are read
 * from the store. A request changed there by a row's decision thus shows here without a callback.
 */
import { useCallback } from 'react';
import { View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { listEnd } from '@/core/utils/sizes';
import { useTapGuard } from '@/ui/hooks/useTapGuard';
import { EmptyFace } from '@/ui/list/faces';
import { PagedList } from '@/ui/list/PagedList';
import { usePaging } from '@/ui/list/usePaging';
import { PageHeader } from '@/ui/page/PageHeader';
import { pageStyles } from '../../parts/pageStyles';
import { Backdrop } from '../../parts/pictures';
import type { PlanetUser } from '../../state/Planet';
import { getJoinRequestsWithUsers } from '../../state/universeRequests';
import { defaultPlanet } from '../look';
import { JoinRequestRow } from './JoinRequestRow';

declare global {
  // Merges with the app's global route types: this page is opened without parameters.
  interface RouteParams {
    PlanetApplyHistory: undefined;
  }
}

/** Those who ask to settle on the user's planets. */
export default function PlanetApplyHistory() {
  const dispatch = useAppDispatch();
  // One guard for the whole list, handed to each row.
  const guard = useTapGuard();
  const requests = useAppSelector(({ eUniverse }) => eUniverse.joinRequestList);
  const paging = usePaging(getJoinRequestsWithUsers(dispatch));
  // Keeps its identity as long as the guard does, so a redraw of the page does not by itself hand
  // the list a new row renderer.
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
