/*
 * Keeps two matching rows of hoops going, one for each ball, and reuses hoops that have faded out.
 * SpawnHoopBatch lengthens both rows from one shared position, and SpawnHoop takes a hoop from the
 * pool or builds one. Each Hoop reports back from its LateFrame when it is missed or far enough
 * behind; DespawnHoop then takes it off its ball's list and orders the next batch when that list
 * runs short.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.DunkShots;

/// <summary>Hangs up the same hoops for both balls, and takes down what lies behind them.</summary>
public sealed class HoopsManager : Component
{
    private readonly Queue<Hoop> hoopsPool = new();
    private readonly Dictionary<BallController, List<Hoop>> spawnedHoops = [];
    /// <summary>
    /// Shared by both balls and only ever moved on by the batches. It starts at -1, so the first
    /// hoop hangs one unit before hoopSpawnPosition.
    /// </summary>
    private float lastPosition = -1;

    public required Func<GameObject, HoopsManager, Hoop> hoopPrefab { get; init; }

    /// <summary>From easy to hard.</summary>
    public required IReadOnlyList<float> distanceBetweenHoops { get; init; }

    /// <summary>Of the first one.</summary>
    public required float hoopSpawnPosition { get; init; }

    /// <summary>Negative: so far behind its ball it is taken down.</summary>
    public required float HoopDespawnPosition { get; init; }
    public required float hoopMinY { get; init; }
    public required float hoopMaxY { get; init; }
    public required float minRotation { get; init; }
    public required float maxRotation { get; init; }
    public required int hoopBatchSize { get; init; }
    public ControllerDunkShots controller => field ??= GameObject.NeedInParents<ControllerDunkShots>();

    public event Action<Hoop>? OnHoopSpawned, OnHoopDespawned, OnHoopMissed;

    /// <summary>
    /// This is the live list, not a copy: a foreach over it must not spawn or take down hoops of
    /// that ball.
    /// </summary>
    public IReadOnlyList<Hoop> HoopsOf(BallController ball) => spawnedHoops.TryGetValue(ball, out List<Hoop>? hoops) ? hoops : [];

    public void SpawnHoopBatch()
    {
        for (int i = 0; i < hoopBatchSize; i++)
        {
            var place = new Vector2(hoopSpawnPosition + lastPosition, World.Random.Between(hoopMinY, hoopMaxY));
            // Place and rotation are drawn once for each pair, so that neither ball gets the
            // harder course.
            float rotation = World.Random.Between(minRotation, maxRotation);
            SpawnHoop(controller.Player1, place, rotation);
            SpawnHoop(controller.Player2, place, rotation);
            lastPosition += distanceBetweenHoops[controller.Row];
        }
    }

    public void DespawnHoop(Hoop hoop)
    {
        // It fades for a while, in which it must not go a second time.
        if (!hoop.IsUp) return;
        hoop.Despawn();
        List<Hoop> left = spawnedHoops[hoop.Target];
        left.Remove(hoop);
        OnHoopDespawned?.Invoke(hoop);
        // Checked after the removal. With batches of 5, a list that drops from 6 to 5 grows to 10,
        // and the other ball's list gets 5 more too.
        if (left.Count <= hoopBatchSize) SpawnHoopBatch();
    }

    public void AddHoopToPool(Hoop hoop) => hoopsPool.Enqueue(hoop);
    public void HoopMissed(Hoop hoop) => OnHoopMissed?.Invoke(hoop);

    private void SpawnHoop(BallController target, Vector2 place, float rotation)
    {
        if (!hoopsPool.TryDequeue(out Hoop? hoop)) hoop = hoopPrefab(GameObject.Child("Hoop", active: false), this);
        // A pooled hoop may have hung for the other ball, so parent, place and angle are all set
        // anew; the place counts from the ball's own parent.
        hoop.Transform.SetParent(target.Transform.Parent, keepWorldPose: false);
        hoop.Transform.LocalPosition = new(place, 0);
        hoop.Transform.LocalAngle = rotation;
        hoop.GameObject.SetActive(true);
        hoop.Spawn(target, controller.HoopsSize);
        if (!spawnedHoops.TryGetValue(target, out List<Hoop>? hoops)) spawnedHoops[target] = hoops = [];
        hoops.Add(hoop);
        OnHoopSpawned?.Invoke(hoop);
    }
}
