namespace Harrowmint.NPlayers.ZezidOror;

/// <summary>A kind of thing at the roadside.</summary>
/// <param name="Size">Units of the view that 100 art units take beside the player's car.</param>
public sealed record RoadProp(ApproachingPicture Look, float Size);
