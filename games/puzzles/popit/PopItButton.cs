using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.PopIt;

/// <summary>A bubble of the mat. The last one left has eyes, and knows what is coming.</summary>
public sealed class PopItButton : Component, IChangesPictures
{
    private const float ShakeSeconds = .2f, ShakeSize = .09f, DimSeconds = .15f, Dimmed = .45f, Tremble = .03f;
    private readonly Deformation form = new();
    private double shakenUntil;

    /// <summary>Its number in the line, from 0 on the left.</summary>
    public required int index { get; init; }
    public required SpriteRenderer Body { get; init; }
    public required Picture ButtonUp { get; init; }
    public required Picture ButtonDown { get; init; }

    /// <summary>Lies round those popped in this turn.</summary>
    public required SpriteRenderer FrameSelected { get; init; }
    public required SpriteRenderer Face { get; init; }

    public bool IsPopped { get; private set; }

    /// <summary>It was popped in an earlier turn.</summary>
    public bool IsSpent { get; private set; }

    IEnumerable<(SpriteRenderer Sprite, Picture Picture)> IChangesPictures.PicturesToCome => [(Body, ButtonDown), (Face, PopItArt.Face(-1)), (Face, PopItArt.Face(1))];

    /// <summary>Pops it, or takes that back.</summary>
    public void Flip()
    {
        IsPopped = !IsPopped;
        Body.Picture = IsPopped ? ButtonDown : ButtonUp;
        FrameSelected.GameObject.SetActive(IsPopped);
        Face.GameObject.SetActive(false);
        form.Hit(IsPopped ? 1 : -1);
    }

    /// <summary>Shakes its head.</summary>
    public void Refuse()
    {
        if (World.Clock.Time < shakenUntil) return;
        shakenUntil = World.Clock.Time + ShakeSeconds;
        VelmaroTween.Shake(Body.GameObject, ShakeSeconds, ShakeSize, Vector3.Zero);
    }

    public void Spend()
    {
        IsSpent = true;
        FrameSelected.GameObject.SetActive(false);
    }

    public void Dim(bool isDimmed)
    {
        if (!IsSpent) VelmaroTween.Alpha(Body, isDimmed ? Dimmed : 1, DimSeconds).SetCancellaTweenSimili(true);
    }

    /// <summary>It is the only one left, and looks at whoever has to pop it.</summary>
    public void Fear(Player player)
    {
        Face.Picture = PopItArt.Face(-(int)player.ToForward());
        Face.GameObject.SetActive(true);
    }

    protected override void Frame()
    {
        Transform.LocalScale = new(form.Step(World.Clock.DeltaTime), 1);
        if (!Face.GameObject.ActiveSelf) return;
        float now = (float)World.Clock.Time;
        Body.Transform.LocalPosition = Face.Transform.LocalPosition = new(MathF.Sin(now * 47) * Tremble, MathF.Cos(now * 39) * Tremble, 0);
    }
}
