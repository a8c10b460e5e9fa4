using System.Numerics;
using Doravix.Engine;

namespace Doravix.Games.Tabletop;

/// <summary>A die that rolls on the table. It always shows its value to whoever looks from above.</summary>
public sealed class Die : Component
{
    private const float RollSeconds = .7f, Corner = .2f, Contour = .035f, Turns = 1.6f, WaitSeconds = 1.5f, HopSeconds = .3f, HopHeight = .16f;

    // Opposite sides make seven. In the order of the box's picture: right, up, back, left, down, front.
    private static readonly int[] sides = [3, 5, 6, 4, 2, 1];

    // What turns each side towards the eye, which looks along z; a little of the next side stays in sight.
    private static readonly Vector3 lean = new(-14, 0, 0);
    private static readonly Picture skin = new("tabletop/die", 300, 200, Paint);
    private static readonly Color spent = Palette.Slate;
    private static readonly Mesh cube = Mesh.Box(Vector3.One, Corner);
    private float progress = 1;
    private Quaternion goal;
    private Vector3 axis, from, to;
    private float waited;
    private Action? stopped;

    public int Value { get; private set; }
    public bool IsRolling => progress < 1;

    /// <summary>Somebody has to throw it: until then it hops now and then where it lies.</summary>
    public bool IsWaiting
    {
        get;
        set => (field, waited, to) = (value, 0, Transform.LocalPosition);
    }

    /// <summary>It has been played, and lies in the dark.</summary>
    public bool IsSpent { set => GameObject.Need<MeshRenderer>().Color = value ? spent : Color.White; }

    /// <param name="side">Length of an edge.</param>
    public static Die Add(GameObject table, float side, Vector3 place, int value = 6, int order = 50)
    {
        GameObject thing = table.Child("Die");
        thing.Transform.LocalPosition = place;
        thing.Transform.LocalScale = new(side);
        thing.Add(new MeshRenderer { Mesh = cube, Picture = skin, Contour = Contour * side, Order = order, LightFrom = Vector3.Normalize(new(0, .45f, -1)) });
        Die die = thing.Add(new Die());
        die.Show(value);
        return die;
    }

    /// <summary>Lies still with this value above.</summary>
    public void Show(int value)
    {
        (Value, goal, progress) = (value, Above(value), 1);
        Transform.LocalRotation = goal;
    }

    /// <summary>Rolls to a value that is already decided, where it lies or from one place to another.</summary>
    public void Roll(int value, Action? done = null, Vector3? start = null, Vector3? end = null)
    {
        (Value, goal, progress, stopped) = (value, Above(value), 0, done);
        Vector3 place = IsWaiting ? to : Transform.LocalPosition;
        IsWaiting = false;
        (from, to) = (start ?? place, end ?? start ?? place);
        Vector3 way = to - from;
        // It rolls the way it goes; on the spot it tumbles towards the lower right.
        axis = Vector3.Normalize(Vector3.Cross(way.LengthSquared() > .01f ? way : new(1, -.6f, 0), Vector3.UnitZ));
        // A whole cup of dice is one sound.
        Sounds.DiceRoll.Knock(1);
    }

    protected override void Frame()
    {
        if (IsWaiting) Hop();
        if (!IsRolling) return;
        progress = MathF.Min(progress + World.Clock.DeltaTime / RollSeconds, 1);
        float left = (1 - progress) * (1 - progress);
        Transform.LocalRotation = Quaternion.CreateFromAxisAngle(axis, -left * Turns * MathF.Tau) * goal;
        float bounce = MathF.Abs(MathF.Cos(MathF.PI * 2.5f * progress)) * left;
        Transform.LocalPosition = Vector3.Lerp(to, from, left) + new Vector3(0, bounce * Transform.LocalScale.X, 0);
        if (IsRolling) return;
        Action? done = stopped;
        stopped = null;
        done?.Invoke();
    }

    private void Hop()
    {
        waited = (waited + World.Clock.DeltaTime) % WaitSeconds;
        float rest = WaitSeconds - HopSeconds, arc = waited < rest ? 0 : MathF.Sin((waited - rest) / HopSeconds * MathF.PI);
        Transform.LocalPosition = to + new Vector3(0, arc * HopHeight * Transform.LocalScale.X, 0);
    }

    private static Quaternion Above(int value) => Rotations.FromEuler(lean) * (Array.IndexOf(sides, value) switch
    {
        0 => Rotations.FromTo(Vector3.UnitX, -Vector3.UnitZ),
        1 => Rotations.FromTo(Vector3.UnitY, -Vector3.UnitZ),
        2 => Rotations.FromEuler(new(0, 180, 0)),
        3 => Rotations.FromTo(-Vector3.UnitX, -Vector3.UnitZ),
        4 => Rotations.FromTo(-Vector3.UnitY, -Vector3.UnitZ),
        _ => Quaternion.Identity,
    });

    private static void Paint(ArtKit k)
    {
        k.Fill(Shape.Box(0, 0, 300, 200, 0), Palette.Cream);
        for (int i = 0; i < sides.Length; i++) k.Pips(sides[i], i % 3 * 100 - 100, i / 3 * 100 - 50);
    }
}
