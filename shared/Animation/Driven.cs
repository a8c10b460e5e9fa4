namespace Harrowmint.Shared.Animation;

/// <summary>What the clips of an object change of a part. The rest stays free for others.</summary>
[Flags]
internal enum Driven { Position = 1, Angle = 2, Scale = 4, Alpha = 8 }
