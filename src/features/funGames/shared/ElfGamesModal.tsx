/*
 * Offers to start the block-elf game or to see its ranking, and reports each step. `TwoTileDialog`
 * does the showing and closing and calls back here; a tile's report and action both run after the
 * dialog has gone, the cancel report at the tap.
 */
import { analyticsEvents as events } from '@/constants/analyticsEvents';
import { openServicePage } from '@/core/host/openServicePage';
import { sendMessage, shushuReport } from '@/core/host/rnToNativeUtils';
import { TwoTileDialog } from './TwoTileDialog';

interface ElfGamesModalProps {
  visible?: boolean;
  /** The tab that it was opened from, for the reports. */
  tabName?: string;
  /**
   * Called for a chosen tile as well as for cancel, so it should only hide the dialog.
   */
  cancelFunc?: () => void;
}

/**
 * Both the title and a field of every report, so a new wording changes the reports too.
 */
const GAME_NAME = '方块精灵';

/** Starts the block-elf game of the host, or opens its ranking. */
export function ElfGamesModal({ visible, tabName = '首页', cancelFunc }: ElfGamesModalProps) {
  const report = (event: string) =>
    shushuReport(event, { gameType: events.MODULE_BLOCK_ELF, tabName, app_function_module: GAME_NAME });
  const elfStart = () => {
    report(events.EVENT_CLICK_ELF_QUICK);
    sendMessage({ action: 'ACTION_ENTER_ELF_GAME', params: {} });
  };
  const elfRank = () => {
    report(events.EVENT_CLICK_ELF_RANK);
    openServicePage('/hl/hig_game/block_hero_rank?hideBack=true&&show_close=1&push=1');
  };
  return (
    <TwoTileDialog
      name="ElfGamesModal"
      visible={visible}
      title={GAME_NAME}
      tiles={[
        {
          picture: require('@assets/img/fun_games/dialog/elf_start.png'),
          label: '开始游戏',
          onChosen: elfStart,
        },
        { picture: require('@assets/img/fun_games/dialog/elf_rank.png'), label: '排行榜', onChosen: elfRank },
      ]}
      onShown={() => report(events.EVENT_CLICK_ELF_ENTRY)}
      onCancel={() => report(events.EVENT_CLICK_ELF_CANCEL)}
      cancelFunc={cancelFunc}
    />
  );
}
