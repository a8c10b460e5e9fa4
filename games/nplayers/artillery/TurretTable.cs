using System.Numerics;

namespace Harrowmint.Doravix.Turret;

/// <summary>A difficulty: its turrets, and the wind from its strongest to the left to its strongest to the right.</summary>
public sealed record TurretTable(TurretData Turret, Vector2 Wind);
