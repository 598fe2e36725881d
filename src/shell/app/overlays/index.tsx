import { type ComponentType, useEffect } from 'react';
import { useAppStore } from '@/core/store/connect';
import { SectionGuard } from '@/ui/page/SectionGuard';
import { AddFriends } from './addFriends';
import { BirthdaySurprise } from './birthday';
import { closeAtSignOut } from './closeAtSignOut';
import { Crop } from './crop';
import { Loading } from './loading';
import { Banned } from './login/Banned';
import { TokenExpired } from './login/TokenExpired';
import { TouristLogin } from './login/TouristLogin';
import { MusicDisc, MusicHints } from './music';
import { OperationsPop } from './operationsPop';
import { RolePop } from './rolePop';
import { AppSearch } from './search';
import { ServerMessage } from './serverMessage';
import { SquareImageViewerModal } from './squareImageViewer';
import { NewbieTasks, ReturnRewards } from './taskPages';
import { Video } from './video';
import { VipExpired } from './vipExpired';
import { ZuvovereLogin } from './zuvovereLogin';

/**
 * What can lie over every screen, from bottom to top. Each reads its own part of the store and draws nothing
 * while it has nothing to show, so that none of them makes another draw again.
 */
const overlays: readonly ComponentType[] = [
  TokenExpired,
  TouristLogin,
  Loading,
  MusicDisc,
  SquareImageViewerModal,
  VipExpired,
  MusicHints,
  NewbieTasks,
  ReturnRewards,
  ZuvovereLogin,
  ServerMessage,
  Banned,
  Video,
  AddFriends,
  BirthdaySurprise,
  RolePop,
  OperationsPop,
  AppSearch,
  Crop,
];

export function Overlays() {
  const store = useAppStore();
  useEffect(() => closeAtSignOut(store), [store]);
  return overlays.map((Overlay, index) => (
    <SectionGuard key={index}>
      <Overlay />
    </SectionGuard>
  ));
}
