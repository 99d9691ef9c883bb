// The ports of one run. PORT moves all of them equally, so that several runs stand side by side.
export const port = Number(process.env.PORT ?? 3000);
const moved = port - 3000;

export const ports = { app: port, content: 8585 + moved, control: 8600 + moved };

/** Moves the local addresses of the shipped settings to this run's ports. */
export const moveAddresses = (text) =>
  text.replace(/(localhost:)(8[56]\d\d)\b/g, (_, host, number) => host + (Number(number) + moved));
