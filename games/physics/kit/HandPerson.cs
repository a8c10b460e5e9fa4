using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Shots;

/// <summary>Somebody whose finger never leaves the table: it slides to wherever <see cref="goal"/> is.</summary>
public abstract class HandPerson : ScriptedPerson
{
    private Finger? finger;

    /// <summary>Where the hand is, and where it wants to be, in the game's own plane.</summary>
    protected Vector2 place, goal;

    /// <summary>Towards the own end of the table.</summary>
    protected float Side => Seat == Seat.Red ? -1 : 1;

    /// <summary>How far from the middle the hand waits.</summary>
    protected abstract float Home { get; }

    /// <summary>Units a second.</summary>
    protected abstract float Speed { get; }

    protected virtual Vector2 OnScreen(Camera eye) => eye.ToScreen(place);

    protected override void OnDisabled()
    {
        if (finger is not null) World.Input.Release(finger);
    }

    protected override void Frame()
    {
        base.Frame();
        Camera eye = Camera.Main(World)!;
        if (finger is not { IsDown: true })
        {
            place = goal = new(0, Side * Home);
            finger = World.Input.Press(OnScreen(eye), FingerSource.Bot, Seat);
        }
        Vector2 way = goal - place;
        float step = Speed * World.Clock.DeltaTime;
        place = way.Length() <= step ? goal : place + Vector2.Normalize(way) * step;
        World.Input.Move(finger, OnScreen(eye));
    }
}
