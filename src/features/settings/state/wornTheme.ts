import type { RootState } from '@/core/store/types';
import type { ThemeResourceKey } from './themeResourceKeys';

/** The worn theme's pictures (addresses) and colours. */
export type ThemeRecord = { readonly [Key in ThemeResourceKey]?: string };

export function wornTheme({ appTheme }: RootState): ThemeRecord | undefined {
  return appTheme.themeMapNew?.get(String(appTheme.currentTheme));
}
