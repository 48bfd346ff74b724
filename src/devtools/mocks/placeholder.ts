/** Returns a grey picture that shows its own size. It needs no network. */
export const placeholderPicture = (width: number, height: number) =>
  `data:image/svg+xml;base64,${btoa(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">
    <rect width="100%" height="100%" fill="#DDD"/><text x="50%" y="55%" font-family="sans-serif"
    font-size="${Math.min(width, height) / 4}" text-anchor="middle" fill="#777">${width}x${height}</text></svg>`,
  )}`;
