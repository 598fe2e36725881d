/** What the app uses of `XMLHttpRequest`; only the stand-in service is reached. */
export function makeNetwork(origin) {
  const underWay = new Set();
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
      const { method, url, headers } = this;
      const asked = url.startsWith(`${origin}/`) ? fetch(url, { method, headers, body }) : Promise.reject();
      const over = asked
        .then(async (answer) =>
          Object.assign(this, { status: answer.status, responseText: await answer.text() }),
        )
        .then(
          () => this.onload(),
          () => this.onerror(),
        )
        .finally(() => underWay.delete(over));
      underWay.add(over);
    }
  }
  async function settled() {
    while (underWay.size > 0) {
      await Promise.all(underWay);
      await new Promise((resolve) => setImmediate(resolve));
    }
  }
  return { XMLHttpRequest, settled };
}
