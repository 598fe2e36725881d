import type { Stop } from '../stop';

export default [{ route: 'HtmlView', params: { url: '/aggrement' }, faces: ['full'] }] satisfies Stop[];
