export const banner = {
  label: {
    title: 'Exclusive Tovak Qor point offers',
  },
};
