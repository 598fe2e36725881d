import { settings } from '@/constants/settings';

/** The API servers that the app knows; the developer screen offers them. */
export const apiHosts = settings.apiHosts;
