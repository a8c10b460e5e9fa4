using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Snake;

// What it sees ahead, and how the bot steers by that.
public sealed partial class Snake
{
    private const float Steering = .1f;
    private static readonly float[] turns = [.8f, -.8f, 1.6f, -1.6f];
    private readonly List<RayHit2D> hits = [];
    private float timerCambioDirezione, sogliaSecondiCambioDirezione = .01f;
    private Vector2 wantedDirezione;

    /// <summary>How far ahead the bot sees a body, from the weakest to the strongest.</summary>
    public required Vector2 botSight { get; init; }
    public required int bodyLayer { get; init; }

    /// <summary>Free way from the head in a direction, up to a distance. The own neck is no obstacle.</summary>
    public float GetRoom(Vector2 way, float distance)
    {
        World.Physics2D.CircleCastAll(Transform.Position2, .5f, way, distance, hits, bodyLayer);
        foreach (RayHit2D hit in hits)
            if (hit.Collider.GameObject != GameObject && !IsNeck(hit.Collider.GameObject)) return hit.Distance;
        return distance;
    }

    /// <summary>Of some ways around one, the one with the most room.</summary>
    public Vector2 Dodge(Vector2 way, float distance)
    {
        if (GetRoom(way, distance) >= distance) return way;
        (Vector2 best, float room) = (way, 0);
        foreach (float angle in turns)
        {
            Vector2 other = Vector2.Transform(Forward, Matrix3x2.CreateRotation(angle));
            float free = GetRoom(other, distance * 2);
            if (free > room) (best, room) = (other, free);
        }
        return best;
    }

    private void Guida(float seconds)
    {
        timerCambioDirezione += seconds;
        if (timerCambioDirezione > sogliaSecondiCambioDirezione)
        {
            timerCambioDirezione = 0;
            sogliaSecondiCambioDirezione = VelmaroFramework.Random(controllerLivello.GetActionThreshold());
            Snake red = controllerLivello.serpenteRosso;
            Vector2 noise = Chance.Direction(World.Random).AsVector2(), away = Transform.Position2 - red.Transform.Position2;
            wantedDirezione = controllerLivello.impostazioneDifficolta switch
            {
                Difficolta.Hard => -red.Forward,
                Difficolta.Easy => noise + (away == Vector2.Zero ? away : Vector2.Normalize(away)),
                _ => noise - red.Forward,
            };
            if (wantedDirezione != Vector2.Zero) wantedDirezione = Vector2.Normalize(wantedDirezione);
        }
        // The stronger it is, the earlier it sees what it would run into.
        float sight = VelmaroFramework.Lerpa(botSight, controllerLivello.difficoltaCalcolata);
        Vector2 safe = Dodge(Forward, sight);
        direzione = safe == Forward ? Vector2.Lerp(direzione, wantedDirezione, Steering) : safe;
        joystick.SetDirezione(direzione);
    }
}
