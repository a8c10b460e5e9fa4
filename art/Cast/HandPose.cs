namespace Doravix.Art;

/// <summary>What a hand does.</summary>
public enum HandPose { Fist, Flat, Scissors, Grab }
