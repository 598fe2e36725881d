/** The cache of launch pictures, for the page that tests it. */
export { LauncherTool } from '../launcher/LauncherTool';
export {
  cleanLauncherCache,
  clearAllLauncherCache,
  getLauncherCacheStats,
} from '../launcher/launcherCacheCleaner';
