export type SectionProps<Data> = {
  data: Data;
  title?: string | null;
  loading?: boolean;
  /** The section's index in its page. */
  positionOnPage: number;
};
