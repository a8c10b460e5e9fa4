using Doravix.Engine;

namespace Harrowmint.Shared.Animation;

/// <summary>
/// A short animation of an object's parts, made by code. Curves run from 0 to 1 over the clip's length, and what they give counts from the
/// pose that the template made: units to move, degrees to turn, factors of size and opacity. A part is a path below the object, such as
/// "Body/Arm"; the empty path is the object itself. A clip belongs to nobody: many objects can play it at once.
/// </summary>
/// <param name="length">Seconds.</param>
public sealed class Clip(string name, float length, bool loops = false)
{
    private readonly List<Track> tracks = [];
    private readonly List<ClipCall> calls = [];

    public string Name => name;
    public float Length => length;
    public bool Loops => loops;

    internal IReadOnlyList<Track> Tracks => tracks;
    internal IReadOnlyList<ClipCall> Calls => calls;

    public Clip Move(string part, Curve? x = null, Curve? y = null, Curve? z = null) =>
        Add(part, Driven.Position, x, static (ref pose, value) => pose.Move.X = value)
            .Add(part, Driven.Position, y, static (ref pose, value) => pose.Move.Y = value)
            .Add(part, Driven.Position, z, static (ref pose, value) => pose.Move.Z = value);

    /// <summary>Counter-clockwise.</summary>
    public Clip Turn(string part, Curve degrees) => Add(part, Driven.Angle, degrees, static (ref pose, value) => pose.Turn = value);

    /// <param name="y">The same as x without it.</param>
    public Clip Scale(string part, Curve x, Curve? y = null) =>
        Add(part, Driven.Scale, x, static (ref pose, value) => pose.Scale.X = value)
            .Add(part, Driven.Scale, y ?? x, static (ref pose, value) => pose.Scale.Y = value);

    /// <summary>Fades the part and everything below it.</summary>
    public Clip Fade(string part, Curve alpha) => Add(part, Driven.Alpha, alpha, static (ref pose, value) => pose.Alpha = value);

    /// <summary>Calls something at a moment, from 0 to 1, with the object that plays: a foot that lands, a blow that strikes.</summary>
    public Clip Call(float at, Action<GameObject> act)
    {
        calls.Add(new(at, act));
        return this;
    }

    private Clip Add(string part, Driven what, Curve? curve, Setter set)
    {
        if (curve is not null) tracks.Add(new(part, what, curve, set));
        return this;
    }

    internal delegate void Setter(ref Pose pose, float value);

    internal sealed record Track(string Part, Driven What, Curve Curve, Setter Set);
    internal sealed record ClipCall(float At, Action<GameObject> Act);
}
