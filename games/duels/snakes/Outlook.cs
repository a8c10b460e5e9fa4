using System.Numerics;
using System.Runtime.InteropServices;

namespace Harrowmint.Doravix.Snake;

/// <summary>
/// What a head would run into, and when. Bodies only lengthen at the head and leave at the tail, so each joint's place is taken until the tail has
/// passed it. The edges of the field meet.
/// </summary>
internal sealed class Outlook(Snake own)
{
    private const float Step = .05f, LegSeconds = .4f, RivalSeconds = .8f;
    private static readonly float[] bends = [0, 1.4f, -1.4f];
    private readonly List<Taken> taken = [];
    private Vector2 field;

    /// <summary>Of all ways around one, the nearest that still leaves room to live for some seconds, or else the longest.</summary>
    public Vector2 Choose(Vector2 way, float seconds)
    {
        Look();
        return Detour.Around(way, seconds, (other, until) => Live(own.Transform.Position2, own.Forward, other, 0, until), turnsBack: false);
    }

    /// <summary>Whether the head can go on straight for some seconds.</summary>
    public bool IsFree(float seconds)
    {
        Look();
        (Vector2 place, Vector2 heading) = (own.Transform.Position2, own.Forward);
        return Go(ref place, ref heading, heading, 0, seconds) >= seconds;
    }

    /// <summary>When the head hits something that turns a way now, and then as well as it can.</summary>
    private float Live(Vector2 place, Vector2 heading, Vector2 way, float from, float until)
    {
        float leg = MathF.Min(from + LegSeconds, until), longest = Go(ref place, ref heading, way, from, leg);
        if (longest < leg || leg >= until) return longest;
        foreach (float bend in bends)
        {
            longest = MathF.Max(longest, Live(place, heading, Detour.Turned(heading, bend), leg, until));
            if (longest >= until) break;
        }
        return longest;
    }

    private float Go(ref Vector2 place, ref Vector2 heading, Vector2 way, float from, float until)
    {
        for (float time = from; time < until; time += Step)
        {
            heading = own.Turn(heading, way, Step);
            place += heading * (own.modificatoreVelocita * Step);
            if (IsTaken(place, time + Step)) return time;
        }
        return until;
    }

    private bool IsTaken(Vector2 place, float time)
    {
        foreach (ref readonly Taken each in CollectionsMarshal.AsSpan(taken))
        {
            if (time < each.From || time > each.Until) continue;
            Vector2 way = place - each.Place;
            way -= field * new Vector2(MathF.Round(way.X / field.X), MathF.Round(way.Y / field.Y));
            if (way.LengthSquared() < own.touch * own.touch) return true;
        }
        return false;
    }

    private void Look()
    {
        taken.Clear();
        ControllerSnake game = own.controllerLivello;
        field = 2 * (new Vector2(game.limiteDestro.Position.X, game.limiteAlto.Position.Y) + new Vector2(game.larghezzaTeletrasporto));
        Snake rival = game.Di(own.giocatore.Inverso());
        AddBody(own, Snake.Neck);
        AddBody(rival, 0);
        for (float time = 0; time < RivalSeconds; time += own.jointSeconds)
            taken.Add(new(rival.Transform.Position2 + rival.Forward * (rival.modificatoreVelocita * time), time, float.MaxValue));
    }

    /// <param name="neck">Joints that do not count yet: the head has to come round to meet them.</param>
    private void AddBody(Snake snake, int neck)
    {
        // A growing tail leaves more slowly than the head moves on.
        float leaves = snake.jointSeconds / (1 - snake.jointSeconds / snake.sogliaSecondiNuovoPezzo);
        int n = snake.listaPezziAggiunti.Count;
        for (int i = 0; i < n; i++)
            taken.Add(new(snake.listaPezziAggiunti[i].Transform.Position2, MathF.Max(neck - i, 0) * snake.jointSeconds, (n - i) * leaves));
    }

    /// <param name="From">Seconds from now.</param>
    private readonly record struct Taken(Vector2 Place, float From, float Until);
}
