namespace Doravix.Engine;

/// <summary>What moves a body: nothing, the game, or forces and contacts.</summary>
public enum BodyKind { Static, Kinematic, Dynamic }
