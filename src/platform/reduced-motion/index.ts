/** Whether people asked their system for less motion: then nothing moves by itself. */
export const useReducedMotion = () => matchMedia('(prefers-reduced-motion: reduce)').matches;
