/*
 * Sets up the shared creation page for avatars; once an order is accepted it shows the answer's
 * message and closes the screen.
 */
import type { ScreenProps } from '@/actions/routes';
import { useCloseSelf } from '@/hooks/useCloseSelf';
import { toast } from '@/support/common/toast';
import { tranlationText } from '@/utils/tranlation';
import { avatarLook } from '../looks';
import { CreationPage } from './CreationPage';

/**
 * Merges into the app-wide route table. The params may be undefined, so the screen reads them with
 * optional chaining.
 */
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
        // An answer without a message passes an empty text to the toast.
        toast(message ?? '');
        close();
      }}
    />
  );
}
