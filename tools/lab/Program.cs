/*
 * Hands the command line to Lab.Run, whose result becomes the exit code.
 */
using Doravix.Lab;

return Lab.Run(args);
