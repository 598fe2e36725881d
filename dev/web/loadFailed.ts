/** Says that the app's files did not arrive, over whatever the page shows. It needs none of them. */
export function showLoadFailure(error: unknown): void {
  console.error(error);
  const notice = document.createElement('button');
  notice.textContent = '加载失败，请检查网络后点击重试';
  notice.style.cssText =
    'position:fixed;inset:0;z-index:1;width:100%;height:100%;border:0;background:#fff;color:#6f63d9;font:16px sans-serif';
  notice.onclick = () => location.reload();
  document.body.append(notice);
}
