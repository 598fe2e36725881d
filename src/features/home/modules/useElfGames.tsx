import { useState } from 'react';
import { ElfGamesModal } from '@/features/funGames/shared/ElfGamesModal';

/** The block-elf dialog of a screen, and the way to open it. */
export function useElfGames(tabName: string) {
  const [visible, setVisible] = useState(false);
  return {
    openElfGames: () => setVisible(true),
    elfGames: <ElfGamesModal visible={visible} tabName={tabName} cancelFunc={() => setVisible(false)} />,
  };
}
