/** Stands before the address of a file on the content server, in what a service of the hosted apps answers. */
export const fileMark = 'content-file:';
