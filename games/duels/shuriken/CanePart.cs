/*
 * Tells ShurikenArt.Cane which piece of a bamboo cane to picture.
 */
namespace Harrowmint.Doravix.Shuriken;

internal enum CanePart { Whole, Upper, Lower }
