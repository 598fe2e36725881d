/**
 * Answers configuration requests with fixed values; the one handler that reads its request reports
 * how many performance events it was sent, or 0 without any.
 */
export default {
	'GET /config': () => ({
		display: { theme: 'normal', theme_lv: 0 },
		feedback_type: 'self',
		guest_mode: true,
		perf_reporting: perfReporting,
	}),
	'GET /config/audio': () => ({ room_price: 5000, room_reset_duration: 30 }),
	'GET /config/home': () => ({}),
	'GET /config/square': () => ({}),
	'GET /config/launcherImg': () => ({ launcher_id: 'default', urls: [], show_at: 1500 }),
	'GET /app/theme/config': () => ({ list: [], style_v2: [], style_v3: [] }),
	'GET /app_style_operator/getAppStyle': () => ({ style: 'appStyleV3' }),
	'GET /task/info': () => ({ complete: 2, total: 6 }),
	'GET /api/perf/config': () => ({ perf_reporting: perfReporting }),
	'POST /api/perf/events': ({ body }) => ({ accepted: body.events?.length ?? 0 }),
};

/**
 * The handlers above may name this constant before its declaration because they read it only when
 * called, after the module has finished loading.
 */
const perfReporting = {
	enabled: true, sample_rate: 0.1, direct_submit_enabled: true, analytics_submit_enabled: false, config_version: 1, ttl_seconds: 600,
};
