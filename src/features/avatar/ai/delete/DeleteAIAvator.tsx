import { avatarLook } from '../looks';
import { DeletionPage } from './DeletionPage';

declare global {
  interface RouteParams {
    DeleteAIAvator: undefined;
  }
}

export default function DeleteAIAvator() {
  return <DeletionPage look={avatarLook} />;
}
