/*
 * Takes a penguin through its fall and its return. The trigger in the main part calls Cadi, which
 * runs FallCo, and that hands over to RespawnCo. From the first step until the end canTap is
 * false, so neither stick nor bot can steer, while isCadendo and then isRinascendo tell the rest
 * of the class which half is running. Tweens move the penguin meanwhile, so the body's kind
 * changes and becomes dynamic again only at the end.
 */
using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Pinguini;

// Into the hole, and back from the edge.
public sealed partial class Pinguino
{
    private const float HangSeconds = .2f, HangHeight = 1.1f, Pause = .4f, DropSeconds = .75f, PaddleSeconds = .08f, Away = 15, WalkSeconds = 2;
    private const int Paddles = 5;
    private Vector3 posizionePartenza;

    public void Cadi()
    {
        if (!isCadendo && !isRinascendo) Run(FallCo());
    }

    /// <summary>It hangs in the air until it looks down.</summary>
    private IEnumerator FallCo()
    {
        (isCadendo, canTap) = (true, false);
        myRigid.Velocity = Vector2.Zero;
        // Takes the body out of the play of forces, so that the tweens alone decide where it goes.
        myRigid.Kind = BodyKind.Kinematic;
        SetStato(Stato.Scivolata);
        Vector3 hole = controller.spruzzoBuco.Transform.Position;
        VelmaroTween.Muovi(GameObject, hole + new Vector3(0, HangHeight, 0), HangSeconds).SetCurvaAnimazione(CurvaAnimazione.Logaritmica());
        VelmaroTween.Punch(figure.GameObject.Parent!, 1.2f, 1, Pause);
        // Five strokes of .08 seconds make .4, twice as long as the lift, so it hangs for a moment
        // before it drops.
        for (int i = 0; i < Paddles; i++)
        {
            figure.Strike(PenguinsArt.Paddle(giocatore, i % 2 == 0));
            yield return Wait.Seconds(PaddleSeconds);
        }

        collisore.Enabled = false;
        PenguinsSounds.Fall.Play();
        VelmaroTween.Muovi(GameObject, hole, DropSeconds);
        VelmaroTween.Scala(GameObject, 0, DropSeconds).SetCurvaAnimazione(CurvaAnimazione.Esponenziale());
        // The splash comes .4 seconds into the drop. The second pause brings the wait to .8, just
        // past the .75 of the drop, before the penguin is moved away.
        yield return Wait.Seconds(Pause);
        Sounds.Splash.Play();
        controller.spruzzoBuco.Play();
        yield return Wait.Seconds(Pause);
        isCadendo = false;
        Run(RespawnCo());
    }

    /// <summary>On foot, and in no mood to talk about it.</summary>
    private IEnumerator RespawnCo()
    {
        isRinascendo = true;
        VelmaroTween.Cancella(GameObject);
        float forward = giocatore.ToForward();
        // Fifteen behind its start: from y = -6.8 to -21.8, well outside a field that ends at -10.
        Transform.Position = posizionePartenza - new Vector3(0, forward * Away, 0);
        Transform.LocalScale = Vector3.One;
        pernoRotazione.LocalAngle = forward > 0 ? 0 : 180;
        scia.Clear();
        figure.Relax();
        figure.Mood = Mood.Sad;
        yield return null;
        myRigid.Kind = BodyKind.Static;
        SetStato(Stato.Camminata);
        yield return Wait.Seconds(WalkSeconds);
        collisore.Enabled = true;
        VelmaroTween.Muovi(GameObject, posizionePartenza, WalkSeconds);
        yield return Wait.Seconds(WalkSeconds);
        myRigid.Kind = BodyKind.Dynamic;
        isRinascendo = false;
        // Once the match is decided it stays sad and can't be steered.
        if (controller.vinto) yield break;
        figure.Mood = Mood.Happy;
        canTap = true;
        // Has to follow the clearing of isRinascendo, or it would return before resetting state
        // and speed.
        if (CPU) TogliBersaglio();
    }
}
