import { coupleLook } from '../looks';
import { DeletionPage } from './DeletionPage';

declare global {
  interface RouteParams {
    DeleteAiCpAvator: undefined;
  }
}

export default function DeleteAiCpAvator() {
  return <DeletionPage look={coupleLook} />;
}
