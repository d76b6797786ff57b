/**
 * Describes how an upload meant for portrait is turned. Each text names the edge that is the top
 * and the rotation that brings it upright.
 */
export const artworkPortraitSubmodes = {
  portrait: 'Portrait orientation upload',
  landscapeRightAsTop: 'Landscape upload - Right as Top (to be rotated 90° counterclockwise for Portrait)',
  landscapeLeftAsTop: 'Landscape upload - Left as Top (to be rotated 90° clockwise for Portrait)',
  reversePortrait: 'Reverse Portrait orientation upload - Bottom as Top (to be rotated 180°)',
};
