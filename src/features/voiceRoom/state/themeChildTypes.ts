import { Map as ImmutableMap } from 'immutable';
import { settings } from '@/constants/settings';

/** The scene in which people play in a theme room. */
export interface ThemeChildType {
  cover: string;
  name: string;
}

export type ThemesAnswer = { [theme: string]: ThemeChildType };

const theme = (name: string, folder: string, file = 'list_cover'): ThemeChildType => ({
  name,
  cover: `${settings.cdnHost}/anonymous/${folder}/${file}.png?imageslim`,
});

/** The themes until a list of rooms brings the server's. */
export const builtInThemes = ImmutableMap<string, ThemeChildType>({
  school: theme('开心学校', 'school'),
  yedian: theme('夜店派对', 'yedian'),
  wedding: theme(' 婚礼礼堂', 'wedding'),
  fight_world: theme('动漫世界', 'fight_world'),
  office: theme('Lunvale办公室', 'office', 'list_cover1'),
  palace: theme('宮鬥傳', 'palace'),
});
