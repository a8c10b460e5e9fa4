/*
 * Decides for the bot. ShootPerson calls ThinkKeeper once a person's ball has left, and
 * TurnoCambiato calls ThinkShooter when the turn is the bot's. Both roll Succeeds, then hand their
 * choice to Tuffo or Tira.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Rigori;

// The bot knows where to go as often as it is strong.
public sealed partial class ControllerRigori
{
    private const float ToTheRight = .3f, Half = .5f, Third = .33f, ShortestWait = 1, LongestWait = 3;

    /// <summary>
    /// Rolls anew at each reading, so one decision must read it only once.
    /// </summary>
    private bool Succeeds => World.Random.NextSingle() <= difficoltaCalcolata;

    private void ThinkKeeper(Transform shot)
    {
        // A failed roll guesses: right .3, left .7 * .5 = .35, middle .35. It may still hit on the
        // right place.
        PosizionePortiere place;
        if (Succeeds)
            place = IsNear(shot, traiettoriaTiroDestra) ? PosizionePortiere.Destra : IsNear(shot, traiettoriaTiroSinistra) ? PosizionePortiere.Sinistra : PosizionePortiere.Centro;
        else if (World.Random.NextSingle() < ToTheRight) place = PosizionePortiere.Destra;
        else place = World.Random.NextSingle() > Half ? PosizionePortiere.Sinistra : PosizionePortiere.Centro;
        Tuffo(place);
    }

    private void ThinkShooter()
    {
        float luck = World.Random.NextSingle();
        // A failed roll shoots wide, half to each side; a good one splits .33 right, .33 left and
        // .34 middle.
        Transform target = !Succeeds ? luck > Half ? traiettoriaTiroDestraFuori : traiettoriaTiroSinistraFuori
            : luck < Third ? traiettoriaTiroDestra
            : luck > 1 - Third ? traiettoriaTiroSinistra : traiettoriaTiroCentro;
        VelmaroTween.DelayedCall(GameObject, () => Tira(target), World.Random.Between(ShortestWait, LongestWait));
    }

    private static bool IsNear(Transform a, Transform b) => Vector2.Distance(a.Position2, b.Position2) < GoalReach;
}
