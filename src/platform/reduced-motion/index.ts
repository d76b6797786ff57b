/** Whether the system is set to reduced motion; then nothing animates by itself. */
export const useReducedMotion = () => matchMedia('(prefers-reduced-motion: reduce)').matches;
