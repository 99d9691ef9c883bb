export interface Size {
  width: number;
  height: number;
}

/**
 * The size at which a picture fills its box without losing its proportions: a landscape picture takes the box's
 * whole width, an upright or square one its whole height. `byWidth` makes every picture take the width.
 */
export function fitPicture(picture: Size, box: Size, byWidth = false): Size {
  return byWidth || picture.width > picture.height
    ? { width: box.width, height: (box.width * picture.height) / picture.width }
    : { width: (box.height * picture.width) / picture.height, height: box.height };
}
