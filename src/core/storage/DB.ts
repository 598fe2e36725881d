/*
 * Puts a JSON layer and sampled measurements on top of `orderedStore`. A write turns its value
 * into text and hands it on; a read parses the text and falls back to the text itself. Each
 * operation asks `begin` for a report function, which is undefined when the call isn't sampled,
 * hence the `report?.` everywhere. Store failures are reported and then raised again, so callers
 * have to handle the rejection.
 */
import { perfReporter } from '@/core/perf/perfReporter';
import type { StorageMeasurement } from '@/core/perf/perfReporter/measurements';
import { orderedStore } from './orderedStore';

type Operation = 'put' | 'get' | 'multiSet' | 'multiGet' | 'remove';
type Outcome = Pick<StorageMeasurement, 'value' | 'success' | 'errorType'>;
/**
 * Keeps the caller's key names and adds null to each value, since any key may be missing. The
 * value types are the caller's claim; nothing checks them at run time.
 */
type Entries<Stored> = { [Key in keyof Stored]: Stored[Key] | null };

const skipPatterns = ['core/storage'];

/**
 * The app's key-value store. Values are kept as JSON, texts as they are. So a text that happens to be JSON
 * comes back as its value: "true" as true, "3" as 3; a missing key reads as null.
 */
export const DB = {
  async put(key: string, value: unknown): Promise<void> {
    const report = begin('put', { key });
    // Declared outside the `try` so that the failure report can tell the two cases apart: it
    // carries the text when the store failed, and the value itself when the conversion did.
    let text: string | undefined;
    try {
      text = toText(value);
      await orderedStore.set(key, text);
    } catch (error) {
      report?.({ value: text ?? value, ...failed(error) });
      throw error;
    }
    report?.({ value: text, success: true });
  },

  /** With `raw`, the stored text itself. */
  async get<Value = unknown>(key: string, raw = false): Promise<Value | null> {
    const report = begin('get', { key });
    let text: string | null;
    try {
      text = await orderedStore.get(key);
    } catch (error) {
      report?.(failed(error));
      throw error;
    }
    // A raw read counts as JSON so that no fallback is reported for it. Otherwise a stored hello
    // comes back as "hello" and is reported as a success with 'json_parse_fallback'.
    const { value, isJson } = raw ? { value: text, isJson: true } : fromText(text);
    report?.({ value: text, success: true, errorType: isJson ? undefined : 'json_parse_fallback' });
    return value;
  },

  async multiSet(entries: readonly (readonly [key: string, value: unknown])[]): Promise<void> {
    // All values are converted before the store is touched, so one that can't be stored rejects
    // the whole call with nothing written.
    const texts = entries.map(([key, value]) => [key, toText(value)] as const);
    const report = begin('multiSet', { keyCount: entries.length });
    try {
      await orderedStore.setMany(texts);
    } catch (error) {
      report?.({ value: texts, ...failed(error) });
      throw error;
    }
    report?.({ value: texts, success: true });
  },

  /** Every key asked for is in the answer, with null where nothing is stored. */
  async multiGet<Stored = Record<string, unknown>>(keys: readonly string[]): Promise<Entries<Stored>> {
    const report = begin('multiGet', { keyCount: keys.length });
    try {
      const found = await orderedStore.getMany(keys);
      report?.({ value: found, success: true });
      // A key asked for twice gives one property. `fromText` falls back by itself, so one text
      // that isn't JSON doesn't fail the others.
      return Object.fromEntries(found.map(([key, text]) => [key, fromText(text).value])) as Entries<Stored>;
    } catch (error) {
      report?.(failed(error));
      throw error;
    }
  },

  async remove(key: string): Promise<void> {
    const report = begin('remove', { key });
    try {
      await orderedStore.remove(key);
    } catch (error) {
      report?.(failed(error));
      throw error;
    }
    report?.({ success: true });
  },
};

/** Starts measuring; gives nothing for the many operations that telemetry doesn't sample. */
function begin(operation: Operation, keys: Pick<StorageMeasurement, 'key' | 'keyCount'>) {
  const trace = perfReporter.beginTrace('storage', { skipPatterns });
  if (!trace.sampled) return undefined;
  const startedAt = perfReporter.now();
  const meta = buildPerfMeta(operation, keys, trace);
  return (outcome: Outcome) => {
    // The clock is read when the outcome is reported, so a `get` includes its parsing while a
    // `multiGet`, which reports first, doesn't.
    perfReporter.trackStorageOperation({ ...meta, ...outcome, durationMs: perfReporter.now() - startedAt });
  };
}

function buildPerfMeta(
  operation: Operation,
  keys: Pick<StorageMeasurement, 'key' | 'keyCount'>,
  trace: ReturnType<typeof perfReporter.beginTrace>,
): StorageMeasurement {
  return {
    operation,
    op: operation,
    traceId: trace.traceId,
    callSite: trace.callSite,
    perfSampled: trace.sampled,
    perfSampleValue: trace.sampleValue,
    perfConfigGeneration: trace.generation,
    category: 'async_storage',
    ...keys,
  };
}

function failed(error: unknown): Outcome {
  return { success: false, errorType: (error as Error | undefined)?.message };
}

function toText(value: unknown): string {
  if (typeof value === 'string') return value;
  // `JSON.stringify` gives undefined for undefined, a function or a symbol, though its type says
  // string; the annotation makes the check below possible. Null passes as the text "null", which
  // only a raw read can tell from a missing key.
  const text: string | undefined = JSON.stringify(value);
  if (text === undefined) throw new TypeError(`A value of type ${typeof value} can't be stored`);
  return text;
}

// biome-ignore lint/suspicious/noExplicitAny: here a stored value is taken for what its reader declares
function fromText(text: string | null): { value: any; isJson: boolean } {
  if (text === null) return { value: null, isJson: true };
  try {
    return { value: JSON.parse(text), isJson: true };
  } catch {
    return { value: text, isJson: false };
  }
}
