/*
 * Animates the cat and draws the rod between its paws and the tip, anew each frame after the
 * others have moved. Rejoice answers a point and Scossa starts a coroutine that flickers the fur
 * and rocks the hat. The hat goes up from the place stored in Started and comes back to that same
 * place, so a shock leaves no drift.
 */
using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Fishing;

/// <summary>An angler that never takes its eyes off its hook. A shock makes its fur stand on end, and its hat hovers.</summary>
public sealed class Cat : Component
{
    private const float FlickerSeconds = .07f, HatHeight = 1.1f, HatSeconds = .15f, JoySeconds = 1;
    private Vector3 hatPlace;

    public required Giocatore giocatore { get; init; }
    public required Figure figure { get; init; }
    public required Eyes eyes { get; init; }
    public required GameObject hat { get; init; }

    /// <summary>The rod's handle in its paws, and the rod.</summary>
    public required Transform zampe { get; init; }
    public required LineRenderer[] rod { get; init; }
    public required Transform tip { get; init; }

    public void Rejoice()
    {
        eyes.Feel(Mood.Joy, JoySeconds);
        figure.Hop(figure.Sprite.Size * .15f);
        Sounds.Point.Play();
    }

    public void Scossa(float seconds) => Run(ShakeCo(seconds));

    /// <summary>
    /// Kept in local coordinates, as MoveHat tweens in them.
    /// </summary>
    protected override void Started() => hatPlace = hat.Transform.LocalPosition;

    protected override void LateFrame()
    {
        foreach (LineRenderer line in rod) line.SetPoints(zampe.Position2, tip.Position2);
    }

    private IEnumerator ShakeCo(float seconds)
    {
        eyes.Feel(Mood.Shocked, seconds);
        MoveHat(hatPlace + new Vector3(0, HatHeight, 0));
        // A shock of 1 second gives 15 flickers, as 14 * .07 = .98 is still below it and 15 * .07
        // is not.
        for (int i = 0; i * FlickerSeconds < seconds; i++)
        {
            // Asked for twice as long as the wait below, so that each picture overlaps the next.
            figure.Strike(FishingArt.Shocked(giocatore, i % 2 == 0), FlickerSeconds * 2);
            hat.Transform.LocalAngle = i % 2 == 0 ? 7 : -7;
            yield return Wait.Seconds(FlickerSeconds);
        }
        figure.Relax();
        figure.Squash();
        hat.Transform.LocalAngle = 0;
        MoveHat(hatPlace);
    }

    private void MoveHat(Vector3 place) => VelmaroTween.Muovi(hat, place, HatSeconds).SetLocalCoordinate(true).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
}
