using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.NPlayers.ZezidOror;

/// <summary>The course: bends, roadside, milestones and finish. Both players drive the same one.</summary>
public sealed class ZezidOrorPropsSimulator
{
    /// <summary>The last stretch belongs to the finish.</summary>
    private const float FreeStretch = 1000;
    private readonly ZezidOrorSettings settings;
    private readonly List<(float Position, float Amplitude)> curveInformation = [(0, 0)];
    private readonly List<PropsInformation> propsInformation = [];

    // Cars only drive forwards, so each search goes on where the last one ended.
    private readonly Dictionary<Player, int> playerCurveIndex = [], playerPropsIndex = [];

    public ZezidOrorPropsSimulator(ZezidOrorSettings settings, Random random)
    {
        this.settings = settings;
        CreateCurves(random);
        CreateProps(random);
        CreateMilestones();
        propsInformation.Sort(static (a, b) => a.spawnPosition != b.spawnPosition ? a.spawnPosition.CompareTo(b.spawnPosition) : a.ID.CompareTo(b.ID));
    }

    /// <summary>Points between which the road bends, each with its place and by how much.</summary>
    public IReadOnlyList<(float Position, float Amplitude)> Curves => curveInformation;

    /// <summary>In the order in which they are passed.</summary>
    public IReadOnlyList<PropsInformation> Props => propsInformation;

    /// <summary>Replaces a list by all props within the distance before or behind a car.</summary>
    public void GetClosestProps(float carPosition, Player player, float propsViewDistance, List<PropsInformation> found)
    {
        found.Clear();
        int first = playerPropsIndex.GetValueOrDefault(player);
        while (first < propsInformation.Count && carPosition - propsInformation[first].spawnPosition > propsViewDistance) first++;
        playerPropsIndex[player] = first;
        for (int i = first; i < propsInformation.Count && propsInformation[i].spawnPosition - carPosition <= propsViewDistance; i++) found.Add(propsInformation[i]);
    }

    /// <summary>The last point of the road behind a car, and the next one.</summary>
    public ((float Position, float Amplitude) Behind, (float Position, float Amplitude) Ahead) GetClosestCurves(float carPosition, Player player)
    {
        int next = playerCurveIndex.GetValueOrDefault(player);
        while (next < curveInformation.Count && curveInformation[next].Position < carPosition) next++;
        playerCurveIndex[player] = next;
        return (next > 0 ? curveInformation[next - 1] : default, curveInformation[Math.Min(next, curveInformation.Count - 1)]);
    }

    private void CreateCurves(Random random)
    {
        (float most, float step) = (settings.curveMaxAmplitude, settings.maxAdjacentAmplitudeDifference);
        for (float sum = 0, last = 0; sum < settings.roadLength;)
        {
            sum += Any(random, settings.distanceBetweenCurvesRange);
            float next = random.Between(MathF.Max(last - step, -most), MathF.Min(last + step, most));
            // It never swings from one side to the other without a straight part.
            if (last * next < 0) next = 0;
            curveInformation.Add((sum, last = next));
        }
        Straighten(^1, 0);
        Straighten(^2, 0);
        Straighten(^3, step);
        Straighten(^4, step, around: curveInformation[^3].Amplitude);
    }

    private void Straighten(Index at, float most, float around = 0)
    {
        (float position, float amplitude) = curveInformation[at];
        curveInformation[at] = (position, Math.Clamp(amplitude, around - most, around + most));
    }

    private void CreateProps(Random random)
    {
        Add(settings.startPointPosition, settings.startPointPrefab, isOnRight: false, isOnMiddle: true);
        for (float sum = 0; sum < settings.roadLength - FreeStretch;)
        {
            sum += Any(random, settings.distanceBetweenPropsRange);
            RoadProp prefab = settings.propsPrefabs[random.Next(settings.propsPrefabs.Count)];
            Add(sum, prefab, isOnRight: random.NextSingle() > .5f);
        }
        Add(settings.roadLength - settings.endPointPositionOffset, settings.endPointPrefab, isOnRight: true, isOnMiddle: true, isEndPoint: true);
    }

    private void CreateMilestones()
    {
        int count = settings.milestonesCount;
        if (count == 0) return;
        float step = (settings.roadLength - settings.roadLength / count) / count;
        for (int i = 1; i <= count; i++)
            foreach (bool isOnRight in (ReadOnlySpan<bool>)[true, false])
                Add(i * step, settings.milestonePrefabs[count - i], isOnRight, milestone: count + 1 - i);
    }

    private void Add(float position, RoadProp prefab, bool isOnRight, bool isOnMiddle = false, bool isEndPoint = false, int milestone = 0) =>
        propsInformation.Add(new(propsInformation.Count, position, prefab, isOnRight, isOnMiddle, isEndPoint, milestone));

    private static float Any(Random random, Vector2 range) => random.Between(range.X, range.Y);
}
