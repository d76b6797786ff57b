import { store } from '@/store/store';

const steeredId = () => store.getState().remote.current.id;

/**
 * For the answer to a question about the steered display: runs only if it is still the steered one, and not another
 * that the question wasn't about.
 */
export function whileSteered(run: () => void): () => void {
  const id = steeredId();
  return () => {
    if (id !== undefined && steeredId() === id) run();
  };
}
