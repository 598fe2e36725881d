import { memo, useCallback, useMemo } from 'react';
import { pictureByLanguage } from '@/core/language/pictureByLanguage';
import { useAppSelector } from '@/core/store/connect';
import { type HeaderPages, useHeaderList } from '@/ui/list/collapsing/useCollapsingHeader';
import { PagedList } from '@/ui/list/PagedList';
import { NOVICE, shownPlays } from '../../state/boards';
import type { CreateBoard } from '../../state/catalogue';
import { LobbyTile, TileSection } from './LobbyTile';
import { RecommendsWolf } from './RecommendsWolf';
import type { EnterMode } from './useModeEntry';

type BoardEntry = [key: string, board: CreateBoard];

const keyOf = ([key]: BoardEntry) => key;
const experts = <RecommendsWolf />;

/** A tile for each board, one for each play of the beginners' board, and the experts who are online. */
export const QuickGamePage = memo(function QuickGamePage(props: { pages: HeaderPages; onEnter: EnterMode }) {
  const { pages, onEnter } = props;
  const boards = useAppSelector((state) => state.zuvovereReducer.wolfCreateBoard);
  const rows = useMemo(() => [...boards].filter(([, board]) => shownPlays(board).length > 0), [boards]);

  const renderBoard = useCallback(
    ([key, board]: BoardEntry) => {
      const { title } = board;
      const plays = shownPlays(board);
      return (
        <TileSection title={pictureByLanguage(board.title_img, board.title_img_tw)}>
          {key === NOVICE ? (
            plays.map((play, place) => (
              <LobbyTile
                key={place}
                isHalf
                pictures={play}
                mode={{ key: play.type, title, name: play.name }}
                onEnter={onEnter}
              />
            ))
          ) : (
            <LobbyTile
              pictures={board}
              mode={{ key, count: plays.length, title, name: '' }}
              onEnter={onEnter}
            />
          )}
        </TileSection>
      );
    },
    [onEnter],
  );

  return (
    <PagedList
      {...useHeaderList(pages, 'quick_game')}
      testID="lobby-quick-game"
      rows={rows}
      idOf={keyOf}
      renderRow={renderBoard}
      footer={experts}
      showsVerticalScrollIndicator={false}
    />
  );
});
