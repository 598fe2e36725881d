export interface HttpCall {
  url: string;
  method: string;
  headers: Record<string, string>;
  body: any;
}

/** `json` or `text`, with a status of 200 when left out; "offline" breaks the connection. */
export type HttpReply = { status?: number; json?: unknown; text?: string } | 'offline';

/** The service's answer to a request that it accepts. */
export const ok = (data: unknown = {}, more: object = {}): HttpReply => ({
  json: { code: 1000, data, ...more },
});

export const refusal = (code: number, message: string, data?: object): HttpReply => ({
  json: { code, message, data },
});

/** By path. They may be changed while the test runs. */
export type Answers = Record<string, HttpReply | ((call: HttpCall) => HttpReply | Promise<HttpReply>)>;

export const byPath =
  (answers: Answers, otherwise = ok()) =>
  (call: HttpCall) => {
    const answer = answers[new URL(call.url).pathname] ?? otherwise;
    return typeof answer === 'function' ? answer(call) : answer;
  };

/**
 * Puts a server in place of the network: `reply` answers each request, at once or later. Answers what was
 * asked, in order, JSON bodies decoded.
 */
export function installHttp(reply: (call: HttpCall) => HttpReply | Promise<HttpReply>): HttpCall[] {
  const calls: HttpCall[] = [];

  class TestRequest {
    status = 0;
    responseText = '';
    withCredentials = true;
    onload: (() => void) | null = null;
    onerror: (() => void) | null = null;
    onabort: (() => void) | null = null;
    private readonly call: HttpCall = { url: '', method: '', headers: {}, body: undefined };
    private isAborted = false;

    open(method: string, url: string) {
      Object.assign(this.call, { method, url });
    }
    setRequestHeader(name: string, value: string) {
      this.call.headers[name] = value;
    }
    async send(body?: string) {
      this.call.body = body === undefined ? undefined : JSON.parse(body);
      calls.push(this.call);
      const answer = await reply(this.call);
      if (this.isAborted) return;
      if (answer === 'offline') {
        this.onerror?.();
        return;
      }
      this.status = answer.status ?? 200;
      this.responseText = answer.text ?? JSON.stringify(answer.json);
      this.onload?.();
    }
    abort() {
      this.isAborted = true;
      this.onabort?.();
    }
  }
  globalThis.XMLHttpRequest = TestRequest as unknown as typeof XMLHttpRequest;
  return calls;
}

export const queryOf = ({ url }: { url: string }) => Object.fromEntries(new URL(url).searchParams);
