/*
 * Steers a penguin without a stick. Frame calls Think, which waits out a delay, picks the nearest
 * edible fish and lets InseguiBersaglio either sidestep the hole or slide. With a target set,
 * Think repeats the sidestep and watches for a standstill, upon which TogliBersaglio drops the
 * target and the delay starts over. The higher the difficulty, the shorter the delay and the truer
 * the aim.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Pinguini;

// The bot: it chooses the nearest fish, steps aside if the hole lies in the way, and slides.
public sealed partial class Pinguino
{
    private const float HoleMargin = 2, Sight = 20, Noise = 20, LeastWait = .5f, GreatestWait = 1.3f, Patience = 2, StillSeconds = .25f, Trembling = .15f;
    private float timerAzioneCPU, sogliaAzioneCPU, stillFor, turn = 1;
    private Vector2 lastPlace;

    public PescePinguni? bersaglioCPU { get; private set; }

    /// <summary>It goes round the hole.</summary>
    public bool isAggiustandoPosizione { get; private set; }

    private float Weakness => 1 - controller.difficoltaCalcolata;

    public void TogliBersaglio()
    {
        bersaglioCPU = null;
        (isAggiustandoPosizione, timerAzioneCPU, stillFor) = (false, 0, 0);
        // During a fall or a return the coroutines own state and speed, so only the bot's own
        // notes are reset.
        if (isCadendo || isRinascendo) return;
        SetStato(Stato.Camminata);
        if (myRigid.Kind == BodyKind.Dynamic) myRigid.Velocity = Vector2.Zero;
    }

    /// <summary>
    /// At a difficulty of .8 the weakness is .2, and the wait lies between .2 and .52 seconds. At 1
    /// there is none.
    /// </summary>
    private void CalcolaSogliaAzioneCPU() => sogliaAzioneCPU = Weakness * World.Random.Between(LeastWait, GreatestWait) * Patience;

    private void Think()
    {
        if (!canTap) return;
        if (bersaglioCPU is not null)
        {
            if (isAggiustandoPosizione) InseguiBersaglio();
            // A slide that missed, or a wall beside it: it looks again.
            if (Vector2.Distance(lastPlace, Transform.Position2) > Trembling) (lastPlace, stillFor) = (Transform.Position2, 0);
            stillFor += World.Clock.DeltaTime;
            // Gives up after more than .25 seconds within .15 of the last noted place.
            if (stillFor <= StillSeconds) return;
            // Round the hole the other way.
            if (isAggiustandoPosizione) turn = -turn;
            TogliBersaglio();
            return;
        }
        timerAzioneCPU += World.Clock.DeltaTime;
        if (timerAzioneCPU <= sogliaAzioneCPU) return;
        CalcolaSogliaAzioneCPU();
        timerAzioneCPU = 0;
        bersaglioCPU = controller.PrendiPesceEdibilePiuVicino(Transform.Position);
        if (bersaglioCPU is not null) InseguiBersaglio();
    }

    private void InseguiBersaglio()
    {
        Vector2 way = bersaglioCPU!.Transform.Position2 - Transform.Position2;
        if (way == Vector2.Zero) return;
        way = Vector2.Normalize(way);
        // Scans a band 2 to either side of the line. It reaches 20 far, whether or not the fish is
        // nearer than the hole.
        isAggiustandoPosizione = World.Physics2D.CircleCast(Transform.Position2, HoleMargin, way, Sight, layerBuco) is not null;
        if (isAggiustandoPosizione)
        {
            // At right angles to the way: heading up, it steps left, or right when turn is -1.
            myRigid.Velocity = new Vector2(-way.Y, way.X) * (turn * velocitaCamminataCPU);
            return;
        }
        (float sin, float cos) = MathF.SinCos(World.Random.Between(0, MathF.Tau));
        // A random point in a disc, where the square root spreads the points evenly instead of
        // crowding the middle. Slide then limits the speed, so the scatter mostly changes the
        // direction.
        Slide(way * velocitaScivolata + new Vector2(cos, sin) * (MathF.Sqrt(World.Random.NextSingle()) * Weakness * Noise));
    }
}
