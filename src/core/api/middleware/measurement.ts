import { perfReporter } from '@/core/perf/perfReporter';
import type { ApiMeasurement } from '@/core/perf/perfReporter/measurements';
import { NETWORK_FAILURE } from '@/core/platform/http';
import { TIMEOUT_MESSAGE } from './exchange';
import type { ApiRequest } from './request';

const text = (value: unknown) => (typeof value === 'string' && value !== '' ? value : undefined);

/** What telemetry hears of a request, as far as it is known before it is sent. */
export function measure({ options, url, state }: ApiRequest, hasCache: boolean): ApiMeasurement {
  const { props, app } = state;
  const { update } = app;
  const { success, fail = options.fail } = options.written ?? options;
  return {
    appVersion: props.get('v') || props.get('version') || props.get('appVersion'),
    buildNumber: props.get('sv') || props.get('buildNumber'),
    rnBundleVersion: update?.currentVersion || update?.version || update?.label || update?.packageHash,
    traceId:
      options.perfTraceId || (options.perfSampled === false ? undefined : perfReporter.createTraceId('api')),
    requestName: options.perfName || text(success) || options.api,
    actionType: text(success),
    failAction: text(fail),
    callSite: options.perfCallSite,
    category: options.perfCategory,
    scene: options.perfScene,
    method: options.method,
    url,
    originalPath: options.api,
    timeoutMs: options.timeout,
    cachePolicy: options.cache,
    hasCache,
    requestBody: options.body,
    perfSampled: options.perfSampled,
    perfSampleValue: options.perfSampleValue,
    perfConfigGeneration: options.perfConfigGeneration,
    success: false,
  };
}

export function measureFailure(measured: ApiMeasurement, raised: unknown): void {
  const failure = raised as { name?: string; code?: number; message?: string } | null | undefined;
  const message = failure?.message;
  measured.errorType = String(failure?.name || failure?.code || message || 'unknown');
  measured.errorStage ??=
    message === TIMEOUT_MESSAGE ? 'timeout' : message === NETWORK_FAILURE ? 'network' : 'request';
}
