/** Filled for a favourite. */
export const Heart = ({ isOn }: { isOn: boolean }) => (
  <svg viewBox="0 0 24 24" aria-hidden="true">
    <path
      d="M12 20.500C5 15.800 2.500 12.400 2.500 8.800A5 5 0 0 1 12 6.600a5 5 0 0 1 9.500 2.200c0 3.600-2.500 7-9.500 11.700z"
      fill={isOn ? '#f8685d' : 'none'}
      stroke={isOn ? '#f8685d' : '#738498'}
      strokeWidth="1.800"
      strokeLinejoin="round"
    />
  </svg>
);
