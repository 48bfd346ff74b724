/** Loads a picture before a view shows it. Returns whether the picture was loaded. */
export const prefetch = (uri: string) =>
  new Promise<boolean>((resolve) => {
    const picture = new Image();
    picture.onload = () => resolve(true);
    picture.onerror = () => resolve(false);
    picture.src = uri;
  });
