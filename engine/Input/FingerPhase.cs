namespace Doravix.Engine;

/// <summary>What a finger did since the last look at it. Whatever is at least <see cref="Ended"/> is over.</summary>
public enum FingerPhase { Began, Moved, Held, Ended, Cancelled }
