/*
 * Holds a sphere's origin and radius, immutable and compared by value.
 */
using System.Numerics;

public readonly record struct Sfera(Vector3 origineSfera, float raggioSfera);
