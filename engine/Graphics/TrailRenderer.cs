using System.Numerics;
using System.Runtime.InteropServices;

namespace Doravix.Engine;

/// <summary>A fading tail behind a moving object.</summary>
public sealed class TrailRenderer : Visual
{
    private readonly List<Mark> marks = [];

    /// <summary>Seconds until a point of the tail is gone.</summary>
    public float Time { get; set; } = .5f;
    public float StartWidth { get; set; } = .3f;
    public float EndWidth { get; set; }

    /// <summary>Both are multiplied by <see cref="Visual.Color"/>.</summary>
    public Color StartColor { get; set; } = Color.White;
    public Color EndColor { get; set; } = Color.Clear;

    /// <summary>Off, the object moves without leaving anything, and what it left fades.</summary>
    public bool IsEmitting { get; set; } = true;

    public override Bounds Bounds
    {
        get
        {
            Bounds all = Bounds.Empty.Include(Transform.Position2);
            foreach (Mark mark in marks) all = all.Include(mark.Place.AsVector2());
            return all.Grow(MathF.Max(StartWidth, EndWidth) / 2);
        }
    }

    /// <summary>Forgets the tail: before the object jumps to another place.</summary>
    public void Clear() => marks.Clear();

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        Clear();
    }

    protected internal override void LateFrame()
    {
        double now = World.Clock.Time;
        int gone = 0;
        while (gone < marks.Count && marks[gone].At + Time <= now) gone++;
        marks.RemoveRange(0, gone);
        Vector3 here = Transform.Position;
        bool follows = marks.Count > 0 && marks[^1].GoesOn;
        if (IsEmitting)
        {
            // A thing at rest renews its last mark instead of piling up new ones.
            if (follows && marks[^1].Place == here) marks[^1] = new(here, now, true);
            else marks.Add(new(here, now, true));
        }
        else if (follows) marks[^1] = marks[^1] with { GoesOn = false };
    }

    internal override void Draw(Painter painter)
    {
        double now = World.Clock.Time;
        painter.Ribbon.Begin(painter.Sight);
        ReadOnlySpan<Mark> all = CollectionsMarshal.AsSpan(marks);
        for (int i = 0; i < all.Length; i++)
        {
            float age = Math.Clamp((float)(now - all[i].At) / Time, 0, 1);
            Color color = Color.Lerp(StartColor, EndColor, age) * Color;
            painter.Ribbon.Add(all[i].Place, StartWidth + (EndWidth - StartWidth) * age, color);
            if (all[i].GoesOn && i < all.Length - 1) continue;
            painter.Ribbon.Draw(painter);
            painter.Ribbon.Begin(painter.Sight);
        }
    }

    /// <param name="GoesOn">The tail runs on from here to the next mark.</param>
    private readonly record struct Mark(Vector3 Place, double At, bool GoesOn);
}
