import type { ReactNode } from 'react';
import { useMayShow } from '@/hooks/useMayShow';
import { useOnDemand } from '@/hooks/useOnDemand';

interface WaitingDialogProps {
  /** The dialog's name in the store's mark of the current one. */
  name: string;
  wanted: boolean;
  children: (visible: boolean) => ReactNode;
}

/** Mounts a dialog when it is first wanted, and not at all while another dialog is the current one. */
export function WaitingDialog({ name, ...dialog }: WaitingDialogProps) {
  return useMayShow(name) ? <OnDemand {...dialog} /> : null;
}

function OnDemand({ wanted, children }: Omit<WaitingDialogProps, 'name'>) {
  const { mounted, visible } = useOnDemand(wanted);
  return mounted ? children(visible) : null;
}
