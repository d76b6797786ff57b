export interface Size {
  width: number;
  height: number;
}

/** The box of a picture before its quarter turn, as large as the frame has room for it afterwards. */
export function fitQuarterTurned(frame: Size, picture: Size): Size {
  const isTall = picture.height > picture.width;
  const [width, height] = isTall ? [frame.width, frame.height] : [frame.height, frame.width];
  const ratio = picture.width / picture.height;
  return width / ratio > height ? { width: height * ratio, height } : { width, height: width / ratio };
}
