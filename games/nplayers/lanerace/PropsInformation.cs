namespace Harrowmint.NPlayers.ZezidOror;

/// <summary>Something that stands at the road, or on it.</summary>
/// <param name="milestone">The number on a sign that counts down to the finish; 0 for everything else.</param>
public sealed record PropsInformation(
    int ID, float spawnPosition, RoadProp prefab, bool isSpawnedOnRightSide, bool isSpawnedOnMiddle = false, bool isEndPoint = false, int milestone = 0)
{
    public bool isMilestoneSign => milestone > 0;
}
