/** Lets the user take or choose a picture; null when there is none. */
export function pickPicture({ camera = false }: { camera?: boolean } = {}): Promise<File | null> {
  return new Promise((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = 'image/*';
    if (camera) input.capture = 'environment';
    input.hidden = true;
    const finish = () => {
      input.remove();
      resolve(input.files?.[0] ?? null);
    };
    input.addEventListener('change', finish);
    input.addEventListener('cancel', finish);
    // Some browsers forget an input that is on no page.
    document.body.append(input);
    input.click();
  });
}

interface Size {
  width: number;
  height: number;
}

/** Makes a picture fit into a box, keeping its proportions; smaller ones stay as they are. */
export async function resizePicture(
  file: Blob,
  { width, height, quality, type = 'image/jpeg' }: Size & { quality: number; type?: 'image/jpeg' | 'image/png' },
): Promise<Blob> {
  const picture = await createImageBitmap(file);
  const scale = Math.min(1, width / picture.width, height / picture.height);
  const canvas = document.createElement('canvas');
  canvas.width = Math.max(1, Math.round(picture.width * scale));
  canvas.height = Math.max(1, Math.round(picture.height * scale));
  const context = canvas.getContext('2d');
  if (!context) throw new Error('The picture can’t be drawn.');
  if (type === 'image/jpeg') {
    context.fillStyle = 'white';
    context.fillRect(0, 0, canvas.width, canvas.height);
  }
  context.imageSmoothingQuality = 'high';
  context.drawImage(picture, 0, 0, canvas.width, canvas.height);
  picture.close();
  return new Promise((resolve, reject) => {
    canvas.toBlob((blob) => (blob ? resolve(blob) : reject(new Error('The picture can’t be written.'))), type, quality);
  });
}

/** The natural size of a picture. */
export function pictureSize(url: string, timeout = 10_000): Promise<Size> {
  return new Promise((resolve, reject) => {
    const picture = new Image();
    const timer = setTimeout(() => {
      picture.src = '';
      reject(new Error('Request timed out'));
    }, timeout);
    picture.onload = () => {
      clearTimeout(timer);
      resolve({ width: picture.naturalWidth, height: picture.naturalHeight });
    };
    picture.onerror = () => {
      clearTimeout(timer);
      reject(new Error('The picture can’t be loaded.'));
    };
    picture.src = url;
  });
}
