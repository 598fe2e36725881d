import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import type { ScreenProps } from '@/core/routing/routes';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { avatarLook } from '../looks';
import { CreationPage } from './CreationPage';

declare global {
  interface RouteParams {
    /** `previewUrl`: an earlier photo to start from. */
    CreateAIAvatorHome: { previewUrl?: string } | undefined;
  }
}

export default function CreateAIAvatorHome({ route }: ScreenProps<'CreateAIAvatorHome'>) {
  const close = useCloseSelf();
  return (
    <CreationPage
      look={avatarLook}
      action="gen_avatar"
      buttonText="生成图像"
      confirmText={tranlationText('确定')}
      previewUrl={route.params?.previewUrl}
      onOrdered={({ message }) => {
        toast(message ?? '');
        close();
      }}
    />
  );
}
