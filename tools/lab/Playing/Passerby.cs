/*
 * Disturbs a world with random input, drawn from a seed of its own. Act first moves the fingers
 * and lifts fingers and keys whose time is up, then at random moments starts one new thing. The
 * two lists remember what is down, so whatever lifts input must also take it off them; StepBack
 * and LoseFocus do so for everything at once.
 */
using System.Numerics;
using Doravix.Engine;

namespace Doravix.Lab.Playing;

/// <summary>Somebody who presses anything, anywhere, at any moment: several fingers, keys, the back key, another window in front.</summary>
internal sealed class Passerby(World world, int seed)
{
    private const int MostFingers = 4;
    private static readonly Key[] keys = Enum.GetValues<Key>();
    private readonly Random random = new(seed);
    private readonly List<(Finger Finger, Vector2 Way, double Until)> fingers = [];
    private readonly List<(Key Key, double Until)> held = [];
    private double next;

    /// <summary>Does what is due; call before each frame.</summary>
    public void Act()
    {
        double now = world.Clock.UnscaledTime;
        // Backwards, so that removing an entry does not skip another.
        for (int i = fingers.Count - 1; i >= 0; i--)
        {
            (Finger finger, Vector2 way, double until) = fingers[i];
            // The way is a step per call, not per second.
            world.Input.Move(finger, finger.Position + way);
            if (now < until) continue;
            world.Input.Release(finger);
            fingers.RemoveAt(i);
        }
        for (int i = held.Count - 1; i >= 0; i--)
        {
            if (now < held[i].Until) continue;
            world.Input.Release(held[i].Key);
            held.RemoveAt(i);
        }
        if (now < next) return;
        next = now + random.NextDouble() * .5;
        // Of 100 draws, on average 60 put a finger down, 36 press any key, 2 press Escape, 1 turns
        // the wheel and 1 loses the focus.
        switch (random.Next(100))
        {
            case < 60: PutFinger(now); break;
            case < 96: PressKey(keys[random.Next(keys.Length)], now); break;
            case < 98: PressKey(Key.Escape, now); break;
            case 98: world.Input.TurnWheel(new(0, random.Next(-3, 4))); break;
            default: LoseFocus(); break;
        }
    }

    /// <summary>Takes both hands away.</summary>
    public void StepBack()
    {
        foreach ((Finger finger, _, _) in fingers) world.Input.Release(finger);
        foreach ((Key key, _) in held) world.Input.Release(key);
        fingers.Clear();
        held.Clear();
    }

    private void PutFinger(double now)
    {
        if (fingers.Count == MostFingers) return;
        Vector2 place = new Vector2(random.NextSingle(), random.NextSingle()) * world.Screen.Size;
        // Most people aim at something.
        List<IPointerTarget> targets = random.Next(3) == 0 ? [] : world.FindAll<IPointerTarget>();
        // A target without a UiBox leaves the random place as it is.
        if (targets.Count > 0 && ((Component)targets[random.Next(targets.Count)]).Get<UiBox>() is { } box) place = box.ToScreen(Vector2.Zero);
        // One finger in three slides, by up to 30 on each axis; the others stay where they were
        // put.
        Vector2 way = random.Next(3) == 0 ? new(random.Next(-30, 31), random.Next(-30, 31)) : Vector2.Zero;
        fingers.Add((world.Input.Press(place, random.Next(2) == 0 ? FingerSource.Touch : FingerSource.Mouse), way, now + random.NextDouble() * .4));
    }

    private void PressKey(Key key, double now)
    {
        world.Input.Press(key);
        // A long press leaves a game.
        held.Add((key, now + random.NextDouble() * (key == Key.Escape ? 1.5 : .8)));
    }

    private void LoseFocus()
    {
        // LetGo stands in for the single releases, so the lists are only cleared. No frame runs
        // between the two calls of Pause.
        world.Input.LetGo();
        world.Pause(true);
        world.Pause(false);
        fingers.Clear();
        held.Clear();
    }
}
