import type { ShareDescription } from '@/core/platform/hostTypes';
import { push } from '../events';
import { showSheet } from '../ui/dialog';
import { element } from '../ui/element';
import { showToast } from '../ui/toast';

const channels: Record<string, string> = {
  weixin: '微信好友',
  weixin_circle: '朋友圈',
  qq: 'QQ',
  facebook: 'Facebook',
  line: 'Line',
  whatsapp: 'WhatsApp',
};

/** Shows what would leave the device, and where it would go. */
export function openShare(share: Partial<ShareDescription> & { share_type?: string }): void {
  const { title = '分享', message = '', image, url, share_channel = '' } = share;
  const preview = element(
    'div',
    { className: 'preview' },
    image ? element('img', { src: image, alt: '' }) : null,
    element('div', {}, element('b', {}, title), element('p', {}, message), element('p', {}, url ?? '')),
  );
  const confirm = () => {
    showToast('分享成功', 1200);
    push('ACTION_SHARE_SUCCESS', { share_channel });
  };
  showSheet(
    `分享到${channels[share_channel] ?? '好友'}`,
    [preview],
    [{ label: '分享', main: true, run: confirm }, { label: '取消' }],
  );
}
