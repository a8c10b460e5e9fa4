using System.Numerics;

namespace Doravix.Engine;

/// <summary>
/// A window onto a larger <see cref="Content"/>, its child. People drag and throw the content, turn the wheel or use keys; a drag that
/// began on an element inside is followed too. Runs on unscaled time.
/// </summary>
public sealed class ScrollView : Component, IPointerTarget
{
    /// <summary>Units of the interface for one notch of the wheel.</summary>
    private const float Notch = 160;

    private const float KeptAfterSecond = .135f, StandsStill = 4, Spring = .18f, Stretch = .55f;
    private const float GlideShare = .22f, NewSpeedShare = .4f;
    private Finger? finger;
    private Vector2 grip, glide;

    /// <summary>The box that moves; its size decides how far.</summary>
    public required UiBox Content { get; set; }
    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;

    /// <summary>Whether the content goes on by itself after a throw.</summary>
    public bool Inertia { get; set; } = true;

    /// <summary>Units of the interface per second.</summary>
    public Vector2 Velocity { get; set; }
    public bool IsDragged => finger is not null;

    /// <summary>What is shown: 0,0 is the lower left end of the content and 1,1 the upper right one.</summary>
    public Vector2 NormalizedPosition
    {
        get
        {
            (Bounds view, Bounds content) = (Window, Inside);
            Vector2 room = content.Size - view.Size, hidden = view.Min - content.Min;
            return new(room.X > 0 ? hidden.X / room.X : 0, room.Y > 0 ? hidden.Y / room.Y : 1);
        }
        set
        {
            (Bounds view, Bounds content) = (Window, Inside);
            StopMovement();
            Shift(Allowed(view.Min - content.Min - Vector2.Max(content.Size - view.Size, Vector2.Zero) * value));
        }
    }

    /// <summary>How much of the content is visible at once, at most 1.</summary>
    public Vector2 VisibleShare => Vector2.Min(Window.Size / Vector2.Max(Inside.Size, Vector2.One), Vector2.One);

    private Bounds Window => Box.Area;
    private UiBox Box => field ??= GameObject.Need<UiBox>();

    private Bounds Inside
    {
        get
        {
            (Bounds area, Vector2 at) = (Content.Area, Content.Transform.LocalPosition.AsVector2());
            return new(area.Min + at, area.Max + at);
        }
    }

    public void StopMovement() => Velocity = glide = Vector2.Zero;

    /// <summary>Follows a finger that went down on something inside.</summary>
    public void TakeOver(Finger follows)
    {
        if (finger == follows) return;
        StopMovement();
        finger = follows;
        grip = Content.Transform.LocalPosition.AsVector2() - (Box.ToLocal(follows.Position - follows.Delta) ?? Vector2.Zero);
    }

    protected internal override void Frame()
    {
        if (finger is not null) Drag();
        else if (glide != Vector2.Zero) Glide();
        else Drift(World.Clock.UnscaledDeltaTime);
    }

    protected internal override void OnDisabled()
    {
        finger = null;
        StopMovement();
    }

    /// <summary>A finger came down inside: what moved stands still under it.</summary>
    internal void Hold() => StopMovement();

    /// <summary>Moves the content smoothly, by units of the screen.</summary>
    internal void Raise(float up)
    {
        glide = Vector2.Zero;
        GlideBy(new(0, up));
    }

    /// <summary>Is at once where it is gliding to.</summary>
    internal void Arrive()
    {
        Shift(Allowed(glide));
        glide = Vector2.Zero;
    }

    internal void TurnWheel(Vector2 notches) => GlideBy(new Vector2(notches.X, -notches.Y) * Notch);

    internal void FollowKeys(InputStream input, bool arrows)
    {
        float page = Window.Height * .9f;
        if (input.KeyDown(Key.PageDown)) GlideBy(new(0, page));
        if (input.KeyDown(Key.PageUp)) GlideBy(new(0, -page));
        if (input.KeyDown(Key.End)) GlideBy(new(0, Inside.Height));
        if (input.KeyDown(Key.Home)) GlideBy(new(0, -Inside.Height));
        if (arrows) GlideBy(input.Direction(Key.Up, Key.Left, Key.Down, Key.Right) * -Notch / 8);
    }

    /// <summary>The nearest scroll view around an element; with a direction, the nearest that scrolls that way.</summary>
    internal static ScrollView? At(UiBox? element, Vector2? towards = null)
    {
        for (GameObject? o = element?.GameObject; o is not null; o = o.Parent)
            if (o.Get<ScrollView>() is { IsRunning: true } view && (towards is not { } way || (MathF.Abs(way.X) > MathF.Abs(way.Y) ? view.Horizontal : view.Vertical))) return view;
        return null;
    }

    private void Drag()
    {
        Finger f = finger!;
        if (!f.IsDown) finger = null;
        if (Box.ToLocal(f.Position) is not { } at) return;
        Vector2 now = Content.Transform.LocalPosition.AsVector2(), move = Free(at + grip - now);
        Vector2 beyond = move - Allowed(move);
        // Past its end the content follows ever more slowly.
        Vector2 give = Window.Size * Stretch;
        move -= beyond - beyond * give / (give + Vector2.Abs(beyond));
        if (f.IsDown || move != Vector2.Zero) Velocity = Vector2.Lerp(Velocity, move / World.Clock.UnscaledDeltaTime, NewSpeedShare);
        Shift(move);
        if (finger is null && (!Inertia || f.Phase == FingerPhase.Cancelled)) Velocity = Vector2.Zero;
    }

    private void Glide()
    {
        Vector2 move = Allowed(glide * GlideShare);
        glide *= 1 - GlideShare;
        if (move.LengthSquared() < .01f) glide = Vector2.Zero;
        Shift(move);
    }

    /// <summary>Runs out after a throw and springs back from beyond an end.</summary>
    private void Drift(float seconds)
    {
        Vector2 back = Allowed(Vector2.Zero);
        if (Velocity == Vector2.Zero && back == Vector2.Zero) return;
        Vector2 move = Velocity * seconds + (back.LengthSquared() < .25f ? back : back * Spring);
        Velocity = new(Slow(Velocity.X, back.X), Slow(Velocity.Y, back.Y));
        Shift(move);

        float Slow(float speed, float back)
        {
            speed *= back == 0 ? MathF.Pow(KeptAfterSecond, seconds) : .7f;
            return !Inertia || MathF.Abs(speed) < StandsStill ? 0 : speed;
        }
    }

    private void GlideBy(Vector2 way)
    {
        Velocity = Vector2.Zero;
        // A turn back takes effect at once.
        if (Vector2.Dot(glide, way) < 0) glide = Vector2.Zero;
        glide += Free(way);
    }

    private Vector2 Free(Vector2 move) => new(Horizontal ? move.X : 0, Vertical ? move.Y : 0);

    /// <summary>The part of a move that leaves no gap at either end. Content that is too small stays at the upper left.</summary>
    private Vector2 Allowed(Vector2 move)
    {
        (Bounds view, Bounds content) = (Window, Inside);
        return Free(new(
            content.Width <= view.Width ? view.Min.X - content.Min.X : Math.Clamp(move.X, view.Max.X - content.Max.X, view.Min.X - content.Min.X),
            content.Height <= view.Height ? view.Max.Y - content.Max.Y : Math.Clamp(move.Y, view.Max.Y - content.Max.Y, view.Min.Y - content.Min.Y)));
    }

    private void Shift(Vector2 move)
    {
        if (move != Vector2.Zero) Content.Transform.LocalPosition += new Vector3(move, 0);
    }
}
