/*
 * Lets a bow play by itself. ImpostaCPU switches the touch area off and sets the flag by which
 * Frame calls ThinkCPU. That turns the bow to the first active target, counts the pause down and
 * shoots through the same LanciaFreccia as a finger does.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Archery;

// The bot's bow.
public sealed partial class ArcoArchery
{
    private const float LeastPause = 1, LongestPause = 4, LargestError = 6, Sight = 20;
    private float timerCooldownCPU, incertezza;

    /// <summary>Seconds between two shots of the strongest bot.</summary>
    public required float tempoCooldownCPU { get; init; }
    public bool CPU { get; private set; }

    public void ImpostaCPU()
    {
        CPU = true;
        triggerTouchable.GameObject.SetActive(false);
    }

    private void ThinkCPU()
    {
        if (!controller.canTap || controller.schemaAttivo?.PrendiBersaglioAttivo() is not { } target) return;
        if (timerCooldownCPU > 0) timerCooldownCPU -= World.Clock.DeltaTime;
        // The error moves the aim sideways and is kept between shots, so the bow settles on one
        // point instead of trembling.
        Vector2 aim = target.Position2 - arco.Position2 + new Vector2(incertezza, 0);
        if (munizioni > 0) Turn(aim, velocitaLerpRotazione);
        if (frecciaIncoccata is null || timerCooldownCPU > 0) return;
        float weakness = controller.difficultyCalculatedInverse;
        // Nobody shoots past the whole field. It thinks again, or it would wait for ever.
        if (World.Physics2D.Raycast(arco.Position2, aim, Sight, ignoreInside: true) is null)
        {
            // The pause is already over here, so the next frame tries again with this new error.
            incertezza = weakness * World.Random.Between(0, LargestError);
            return;
        }
        LanciaFreccia();
        // A weakness of 0 leaves the bare cooldown and no error; .5 adds .5 to 2 seconds.
        timerCooldownCPU = tempoCooldownCPU + weakness * World.Random.Between(LeastPause, LongestPause);
        incertezza = weakness * World.Random.Between(0, LargestError);
    }
}
