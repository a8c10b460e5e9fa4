using System.Numerics;
using System.Runtime.InteropServices;
using Doravix.Engine;

namespace Harrowmint.NPlayers.ZezidOror;

/// <summary>Rubber that tyres leave on the road, and that falls behind with it.</summary>
public sealed class ZezidOrorTireLineManager : Component
{
    private readonly List<TrailInfo> trails = [];
    private readonly List<TrailInfo> idle = [];
    private int lastID;

    public required ZezidOrorSettings settings { get; init; }

    /// <summary>Below this height nobody sees them any more.</summary>
    public required float yBound { get; init; }

    /// <summary>Adds a line to an object.</summary>
    public required Func<GameObject, LineRenderer> lineRendererPrefab { get; init; }

    /// <summary>Begins a mark below both tyres of a car, unless it is too slow. Returns what it is known by.</summary>
    public int CreateTrail(ZezidOrorEntity car)
    {
        if (car.velocity < settings.minumumVelocityForSkidMark) return 0;
        TrailInfo? trail = idle.Find(known => known.car == car);
        if (trail is null) trail = new(car, NewLine(), NewLine());
        else idle.Remove(trail);
        trail.Begin(++lastID);
        trails.Add(trail);
        return lastID;

        LineRenderer NewLine() => lineRendererPrefab(car.myRoad.GameObject.Child("Tyre"));
    }

    public void StopTrail(int ID)
    {
        foreach (TrailInfo trail in trails)
            if (trail.ID == ID) trail.isEmitting = false;
    }

    /// <summary>Units of the view by which marks fall behind in a second.</summary>
    public float GetDeltaY(float carVelocity) => ZezidOrorMath.Remap(carVelocity, 0, settings.carSettings.maxVelocity, 0, settings.deltaYForCarMaxVelocity);

    protected override void Frame()
    {
        for (int i = trails.Count - 1; i >= 0; i--)
        {
            TrailInfo trail = trails[i];
            trail.Fall(GetDeltaY(trail.car.velocity) * World.Clock.DeltaTime);
            if (trail.isEmitting) trail.Extend();
            else if (trail.End < yBound)
            {
                trail.Clear();
                idle.Add(trail);
                trails.RemoveAt(i);
            }
        }
    }

    private sealed class TrailInfo(ZezidOrorEntity owner, LineRenderer left, LineRenderer right)
    {
        public int ID { get; private set; }
        public ZezidOrorEntity car => owner;
        public bool isEmitting { get; set; }

        /// <summary>The height of the last point.</summary>
        public float End => left.Points[^1].Y;

        public void Begin(int id)
        {
            (ID, isEmitting) = (id, true);
            Extend();
        }

        public void Extend()
        {
            left.Points.Add(car.leftTire.Position);
            right.Points.Add(car.rightTire.Position);
        }

        public void Clear()
        {
            left.Points.Clear();
            right.Points.Clear();
        }

        /// <summary>Lets both lines run towards the viewer, and apart like everything on the road.</summary>
        public void Fall(float way)
        {
            ZezidOrorRoad road = car.myRoad;
            float horizon = road.roadEnd.Y, middle = road.Transform.Position.X;
            foreach (LineRenderer line in (ReadOnlySpan<LineRenderer>)[left, right])
                foreach (ref Vector3 point in CollectionsMarshal.AsSpan(line.Points))
                {
                    float wider = 1 + way / (horizon - point.Y);
                    point = new(middle + (point.X - middle) * wider, point.Y - way, point.Z);
                }
        }
    }
}
