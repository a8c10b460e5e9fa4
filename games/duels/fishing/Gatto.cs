/*
 * Animates an angler: LateFrame redraws its rod, while Gioisci and Scossa play short reactions.
 * Started stores the hat's resting place, from which a shock lifts the hat and to which it
 * returns, so it must have run before the first Scossa.
 */
using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Fishing;

/// <summary>An angler that never takes its eyes off its hook. A shock makes its fur stand on end, and its hat hovers.</summary>
public sealed class Gatto : Component
{
    private const float FlickerSeconds = .07f, HatHeight = 1.1f, HatSeconds = .15f, JoySeconds = 1;
    private Vector3 hatPlace;

    public required Giocatore giocatore { get; init; }
    public required Figure figura { get; init; }
    public required Eyes occhi { get; init; }
    public required GameObject cappello { get; init; }

    /// <summary>The rod's handle in its paws, and the rod.</summary>
    public required Transform zampe { get; init; }
    public required LineRenderer[] asta { get; init; }
    public required Transform punta { get; init; }

    public void Gioisci()
    {
        occhi.Feel(Mood.Joy, JoySeconds);
        figura.Hop(figura.Sprite.Size * .15f);
        Sounds.Point.Play();
    }

    public void Scossa(float seconds) => Run(ScossaCo(seconds));

    protected override void Started() => hatPlace = cappello.Transform.LocalPosition;

    protected override void LateFrame()
    {
        // Done after the frame's movements, so the rod doesn't trail behind paws or tip.
        foreach (LineRenderer line in asta) line.SetPoints(zampe.Position2, punta.Position2);
    }

    private IEnumerator ScossaCo(float seconds)
    {
        occhi.Feel(Mood.Shocked, seconds);
        MuoviCappello(hatPlace + new Vector3(0, HatHeight, 0));
        // A shock of .2 seconds gives i = 0, 1 and 2 and lasts .21. Each pose is held for two
        // flickers, so it can't run out before the next replaces it.
        for (int i = 0; i * FlickerSeconds < seconds; i++)
        {
            figura.Strike(FishingArt.Shocked(giocatore, i % 2 == 0), FlickerSeconds * 2);
            cappello.Transform.LocalAngle = i % 2 == 0 ? 7 : -7;
            yield return Wait.Seconds(FlickerSeconds);
        }
        figura.Relax();
        figura.Squash();
        cappello.Transform.LocalAngle = 0;
        // Goes to the stored place and not down by HatHeight, so overlapping shocks can't shift
        // the hat for good.
        MuoviCappello(hatPlace);
    }

    private void MuoviCappello(Vector3 place) => VelmaroTween.Muovi(cappello, place, HatSeconds).SetLocalCoordinate(true).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
}
