import { actionType } from '@/constants/actionTypes';
import { buildConfig } from '@/constants/buildConfig';
import { perfReporter } from '@/core/perf/perfReporter';
import type { CallApiAction } from '@/core/store/types';
import type { AnyRequest, CallApiOptions } from './apiTypes';
import { checkApiOptions } from './checkApiOptions';

export type { ApiFailure, ApiResponse, CallApiOptions, RequestOptions, ResponseOf } from './apiTypes';
export { CoustomError } from './CoustomError';
export { requireGetParam, requireParam } from './queryText';

/** A trace names the screen that asked, not the action creators between it and the server. */
const skipPatterns = ['core/api/', 'core/store/state/appActions', 'core/store/logout'];

/**
 * The action that makes the store ask the server. Dispatching it returns nothing: the outcome goes to the
 * targets and callbacks named in the options.
 */
export const callApi: (options: CallApiOptions) => CallApiAction = callAnyApi;

/** `callApi` without the compiler's check: for code that wraps requests, and for an address from outside. */
export function callAnyApi(options: AnyRequest): CallApiAction {
  if (buildConfig.DEBUG) checkApiOptions(options.written ?? options);
  return { type: actionType.CALL_API, payload: { ...options, ...traceOf(options) } };
}

function traceOf(options: AnyRequest) {
  const { perfTraceId, perfCallSite, perfSampled, perfSampleValue, perfConfigGeneration } = options;
  if (perfTraceId || perfCallSite || perfSampled === true) {
    return { perfTraceId, perfCallSite, perfSampled: true, perfSampleValue, perfConfigGeneration };
  }
  const trace = perfReporter.beginTrace('api', { skipPatterns });
  return {
    perfTraceId: trace.traceId,
    perfCallSite: trace.callSite,
    perfSampled: trace.sampled,
    perfSampleValue: trace.sampleValue,
    perfConfigGeneration: trace.generation,
  };
}
