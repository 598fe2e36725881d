import { useRef, useState } from 'react';
import { analyticsEvents } from '@/constants/analyticsEvents';
import { shushuReport } from '@/core/host/rnToNativeUtils';
import { useAppDispatch } from '@/core/store/connect';
import { useEvent } from '@/ui/hooks/useEvent';
import { useMount } from '@/ui/hooks/useMount';
import type { Planet, PlanetOwner } from '../state/Planet';
import {
  applyJoin,
  forgetPlanetInfo,
  getPlanetBox,
  getPlanetInfo,
  getPlanetJoinList,
} from '../state/universeRequests';
import { openOwner } from './openOwner';

/** Which planet the panel shows, and what its taps do. */
export function usePlanetPanel(guard: (action: () => void) => void) {
  const dispatch = useAppDispatch();
  const [planet, setPlanet] = useState<Planet | null>(null);
  const [visible, setVisible] = useState(false);
  /** For late answers; null while the panel is closed. */
  const shownId = useRef<string | null>(null);
  const isShown = (id: string) => () => shownId.current === id;

  const forget = () => {
    if (shownId.current !== null) dispatch(forgetPlanetInfo());
    shownId.current = null;
  };
  useMount(() => forget);

  const open = useEvent(({ planet: tapped }: { planet: Planet }) =>
    guard(() => {
      forget();
      shownId.current = tapped._id;
      setPlanet(tapped);
      setVisible(true);
      dispatch(getPlanetJoinList(tapped._id));
      dispatch(getPlanetInfo(tapped._id, isShown(tapped._id)));
      shushuReport(analyticsEvents.EVENT_CLICK_PLANET, { planet: tapped.name });
    }),
  );

  const taps = {
    onClose: () => {
      setVisible(false);
      forget();
    },
    onExplore: ({ _id }: Planet) => guard(() => dispatch(getPlanetBox(_id))),
    onApplyJoin: (id: string) => guard(() => dispatch(applyJoin(id, isShown(id)))),
    onOpenProfile: (user: PlanetOwner) => guard(() => openOwner(user)),
  };
  return { planet, visible, open, taps };
}
