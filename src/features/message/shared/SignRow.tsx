import { Image } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { MessageRow, type MessageRowProps, PICTURE_SIZE } from './MessageRow';

interface SignRowProps extends Omit<MessageRowProps, 'picture'> {
  sign?: number;
  signSize?: number;
}

/** A row that stands for notices: a sign in place of a face, and a title of the app's own. */
export function SignRow({ sign, signSize = PICTURE_SIZE, title, ...row }: SignRowProps) {
  return (
    <MessageRow
      {...row}
      title={tranlationText(title)}
      picture={sign ? <Image source={sign} style={{ width: signSize, height: signSize }} /> : null}
    />
  );
}
