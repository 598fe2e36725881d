/** What the app uses of `XMLHttpRequest`; only the stand-in service is reached. */
export function makeNetwork(origin) {
  const unsent = [];
  class XMLHttpRequest {
    headers = {};
    open(method, url) {
      Object.assign(this, { method, url });
    }
    setRequestHeader(name, value) {
      this.headers[name] = encodeURI(value);
    }
    abort() {}
    send(body) {
      unsent.push([this, body]);
    }
  }
  async function ask([request, body]) {
    const { method, url, headers } = request;
    try {
      if (!url.startsWith(`${origin}/`)) throw new Error(`${url} is out of reach`);
      const answer = await fetch(url, { method, headers, body });
      Object.assign(request, { status: answer.status, responseText: await answer.text() });
    } catch {
      return request.onerror();
    }
    request.onload();
  }
  /** Requests leave only here, so that neither the service's work nor an answer falls into a time taken before. */
  async function settled() {
    while (unsent.length > 0) {
      await Promise.all(unsent.splice(0).map(ask));
      await new Promise((resolve) => setImmediate(resolve));
    }
  }
  return { XMLHttpRequest, settled };
}
