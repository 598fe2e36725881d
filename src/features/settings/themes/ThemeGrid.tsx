import { useCallback, useMemo, useState } from 'react';
import { useAppSelector } from '@/core/store/connect';
import { PagedList } from '@/ui/list/PagedList';
import type { Paging } from '@/ui/list/usePaging';
import type { AppThemeEntry } from '../state/appThemeReducer';
import { PreviewThemeModal } from './PreviewThemeModal';
import { ThemeTile } from './ThemeTile';

interface ThemeGridProps {
  /** Gets none when the worn theme is to be taken off. */
  onWear: (theme?: AppThemeEntry) => void;
  /** Of a screen that loads the list itself. */
  paging?: Paging;
}

const typeOf = ({ type }: AppThemeEntry) => type;

/** The server's themes, with the preview of a tapped one. */
export function ThemeGrid({ onWear, paging }: ThemeGridProps) {
  const byType = useAppSelector(({ appTheme }) => appTheme.themeMapNew);
  const worn = useAppSelector(({ appTheme }) => String(appTheme.currentTheme));
  const themes = useMemo(() => byType.toList(), [byType]);
  const [previewed, setPreviewed] = useState<AppThemeEntry>();
  const close = () => setPreviewed(undefined);

  const renderRow = useCallback(
    (theme: AppThemeEntry) => (
      <ThemeTile
        look={theme}
        title={theme.title}
        isInUse={String(theme.type) === worn}
        onPress={() => setPreviewed(theme)}
      />
    ),
    [worn],
  );
  return (
    <>
      <PagedList
        rows={themes}
        idOf={typeOf}
        renderRow={renderRow}
        columns={2}
        paging={paging}
        canPull={false}
        footer={null}
      />
      <PreviewThemeModal
        visible={previewed !== undefined}
        theme={previewed}
        localTheme={worn}
        onClose={close}
        onPress={(kind) => {
          close();
          onWear(kind === 'dress' ? previewed : undefined);
        }}
      />
    </>
  );
}
