export const webview = {
  title: {
    account: 'บัญชี',
    profile: 'โปรไฟล์',
    generateTMID: 'สมัครสมาชิกโทวัก',
    liveVideos: 'คลิปไลฟ์',
  },
};
