export interface Size {
  width: number;
  height: number;
}

/** The size of a picture before its rotation by 90 degrees, so that it fits the frame afterwards. */
export function fitQuarterTurned(frame: Size, picture: Size): Size {
  const isTall = picture.height > picture.width;
  const [width, height] = isTall ? [frame.width, frame.height] : [frame.height, frame.width];
  const ratio = picture.width / picture.height;
  return width / ratio > height ? { width: height * ratio, height } : { width, height: width / ratio };
}
