import type { ReactNode } from 'react';
import { useMayShow } from './useMayShow';
import { useModalMark } from './useModalMark';
import { useOnDemand } from './useOnDemand';

interface WaitingDialogProps {
  /** The dialog's name in the store's mark of the current one. */
  name: string;
  wanted: boolean;
  children: (visible: boolean) => ReactNode;
}

/** A dialog that waits while another is the current one, and is the current one itself while it shows. */
export function WaitingDialog(dialog: WaitingDialogProps) {
  const mayShow = useMayShow(dialog.name);
  // One that is closing stays, although the next has the mark by then: its choice acts when it has gone.
  return mayShow || !dialog.wanted ? <OnDemand {...dialog} /> : null;
}

function OnDemand({ name, wanted, children }: WaitingDialogProps) {
  useModalMark(name, wanted);
  const { mounted, visible } = useOnDemand(wanted);
  return mounted ? children(visible) : null;
}
