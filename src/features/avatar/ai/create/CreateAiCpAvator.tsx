import { useState } from 'react';
import type { ScreenProps } from '@/core/routing/routes';
import { TipsModal } from '@/ui/dialog/TipsModal';
import { useAfterClose } from '@/ui/dialog/useAfterClose';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { useDebounce } from '@/ui/hooks/useDebounce';
import { coupleLook } from '../looks';
import { CreationPage } from './CreationPage';

declare global {
  interface RouteParams {
    CreateAiCpAvator: { previewUrl?: string } | undefined;
  }
}

/** The loading overlay goes first. */
const NOTICE_DELAY = 200;

export default function CreateAiCpAvator({ route }: ScreenProps<'CreateAiCpAvator'>) {
  const close = useCloseSelf();
  const afterNotice = useAfterClose();
  const [showTipsModal, setShowTipsModal] = useState(false);
  const showNotice = useDebounce(() => setShowTipsModal(true), NOTICE_DELAY);
  return (
    <CreationPage
      look={coupleLook}
      action="create_cp_order"
      buttonText="邀请CP"
      previewUrl={route.params?.previewUrl}
      onOrdered={() => showNotice()}
    >
      <TipsModal
        visible={showTipsModal}
        title="邀请已发送给您的CP"
        message="他选择完头像图片后将生成合照,如果对方7天之内不完成生成，您的消费将原路退回"
        confirmMessage="我知道了"
        confirmFunc={() => {
          afterNotice.hold(close);
          setShowTipsModal(false);
        }}
        onAnimationEnd={afterNotice.onAnimationEnd}
      />
    </CreationPage>
  );
}
