import { lazyPart } from '@/core/lazyPart';

export const VideoStrip = lazyPart(
  async () => (await import('@/features/webView/video/WebViewVideoGallery')).WebViewVideoGallery,
);
