namespace Harrowmint.NPlayers.Mill;

/// <summary>One whole turn. <see cref="From"/> is -1 when a stone is placed, <see cref="Remove"/> is -1 when none is taken.</summary>
public readonly record struct MillMove(sbyte To, sbyte From = -1, sbyte Remove = -1);
