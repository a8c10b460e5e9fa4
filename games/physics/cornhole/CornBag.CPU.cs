/*
 * Moves a bag without a finger: the bot's routine and the public Swing both take the bag, tween it
 * forwards and let it fly when the tween ends. Take must come first and LetFly last, as in a drag.
 */
using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Cornhole;

// Throws by code: the bot's, and those of keys.
public sealed partial class CornBag
{
    private const float ThinkSeconds = .4f, SwingSeconds = .5f, QuickSwing = .22f;

    /// <summary>Swings the bag forwards and lets it fly with this speed.</summary>
    public void Swing(Vector2 velocity)
    {
        if (!IsReady) return;
        // Raises the cap so that a speed above maxBagSpeed is not cut.
        limitSpeed.velocitaMassima = MathF.Max(controller.maxBagSpeed, velocity.Length());
        (touchable.tocchiMassimiConsentiti, draggable.vincoliMassimiSuOggetto) = (0, 0);
        // Clears IsReady, so a second call during the swing does nothing.
        Take();
        Swing(controller.aiThrowPosition, velocity, QuickSwing, 0);
    }

    private IEnumerator AIRoutine()
    {
        // With the delay and the swing below, the bot lets go about .4 + .4 + .5 = 1.3 seconds
        // after this starts.
        yield return Wait.Seconds(ThinkSeconds);
        Take();
        Vector2 error = controller.GetAIOffset();
        bool isWeak = controller.difficultyCalculated < controller.difficultyInvervalHard.X;
        Swing(controller.aiThrowPosition + new Vector2(0, isWeak ? error.Y * controller.aiReachError : 0),
            new(error.X, controller.maxBagSpeed + error.Y), SwingSeconds, ThinkSeconds);
    }

    private void Swing(Vector2 way, Vector2 velocity, float seconds, float delay) =>
        VelmaroTween.Muovi(GameObject, new Vector3(Position + way, 0), seconds).SetDelay(delay).SetCurvaAnimazione(CurvaAnimazione.BackIn()).SetOnComplete(() =>
        {
            // Must precede LetFly, because Launch works out the climb from this velocity.
            rigid.Velocity = velocity;
            LetFly();
        });
}
