import { OrderedMap } from 'immutable';
import { analyticsEvents } from '@/constants/analyticsEvents';

export interface HomeStyleEntry {
  /** not translated */
  title: string;
  image: number;
  preview_image: number;
  type: string;
  /** The pictures come with the app. */
  isLocal: true;
}

const style = (type: string, title: string, image: number): [string, HomeStyleEntry] => [
  type,
  { title, image, preview_image: image, type, isLocal: true },
];

/** The homes that the user can choose from. */
export const homeStyles = OrderedMap<string, HomeStyleEntry>([
  style(analyticsEvents.APP_TAB_STYLE_V3, 'vu纯享版', require('@assets/img/home_style_v3.png')),
  style(analyticsEvents.APP_TAB_STYLE_V1, 'vu怀旧版', require('@assets/img/home_style_v1.png')),
  style(analyticsEvents.APP_TAB_STYLE_V2, 'vu经典版', require('@assets/img/home_style_v2.png')),
]);
