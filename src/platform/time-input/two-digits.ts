/**
 * Pads a part of a time: 7 and "07" both give "07".
 */
export const twoDigits = (part: number | string) => String(Number(part)).padStart(2, '0');
