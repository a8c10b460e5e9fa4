using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Hands;

namespace Harrowmint.Doravix.RockPaperScissors;

/// <summary>One side: its arm, what it has chosen, and the buttons for that.</summary>
public sealed class RPSHand : Component
{
    private const float FlinchSeconds = .09f, Recoil = .6f, RecoilSeconds = .22f;
    private Vector3 origin;

    public required Giocatore side { get; init; }
    public required Arm arm { get; init; }

    /// <summary>In the order of the figures.</summary>
    public required IReadOnlyList<RPSButton> buttons { get; init; }

    /// <summary>Shown over a hand that has chosen nothing.</summary>
    public required GameObject noPress { get; init; }
    public required float noPressSwingTime { get; init; }

    /// <summary>The hand's size at the end of that, and how it gets there.</summary>
    public required float noPressHandScale { get; init; }
    public required Curve noPressScaleCurve { get; init; }

    /// <summary>Degrees by which it turns meanwhile.</summary>
    public required Curve noPressAngle { get; init; }

    /// <summary>Light over the winning hand.</summary>
    public required ParticleEmitter shine { get; init; }

    /// <summary>The fingers of a paper hand, once they are cut off.</summary>
    public required ParticleEmitter cutting { get; init; }

    public RPSType choice { get; private set; } = RPSType.NONE;

    private float RestAngle => side == Giocatore.ROSSO ? 0 : 180;

    /// <summary>Back to its place as a fist; nothing is chosen.</summary>
    public void Reset()
    {
        VelmaroTween.Cancella(arm.GameObject);
        Transform.Position = origin;
        arm.Transform.LocalPosition = Vector3.Zero;
        Transform.LocalScale = Vector3.One;
        Turn(0);
        noPress.SetActive(false);
        choice = RPSType.NONE;
        ShowFigure();
        Highlight();
    }

    public void Choose(RPSType figure)
    {
        choice = figure;
        Highlight();
        buttons[(int)figure].Press();
    }

    /// <summary>The bot needs no buttons.</summary>
    public void ChooseBlindly(RPSType figure) => choice = figure;

    public void AllowChoosing()
    {
        foreach (RPSButton button in buttons) button.SetColored(true);
    }

    /// <summary>Only the button that counts keeps its colours.</summary>
    public void LockChoice()
    {
        for (int i = 0; i < buttons.Count; i++) buttons[i].SetColored(i == (int)choice);
    }

    public void ShowFigure()
    {
        arm.Shape = Vector2.One;
        arm.Take(RockPaperScissorsArt.PoseOf(choice));
    }

    /// <summary>Degrees away from pointing straight at the other.</summary>
    public void Turn(float angle) => Transform.LocalAngle = RestAngle + angle;

    /// <summary>Draws back before it strikes.</summary>
    public void Gather(float distance, float seconds) => Lean(-distance, seconds).SetCurvaAnimazione(CurvaAnimazione.Logaritmica());

    /// <summary>Sees what is coming, and trembles.</summary>
    public void Flinch(float distance, float seconds)
    {
        Lean(-distance, FlinchSeconds);
        VelmaroTween.DelayedCall(arm.GameObject, () => VelmaroTween.Shake(arm.GameObject, seconds - FlinchSeconds, .12f), FlinchSeconds);
    }

    /// <summary>Flies at the other hand, from where it has drawn back to.</summary>
    public IEnumerator Strike(float distance, float seconds)
    {
        Lean(0, seconds);
        Vector3 target = origin + new Vector3(0, side.ToForward() * distance, 0);
        for (float t = 0; t < 1; t += World.Clock.DeltaTime / seconds)
        {
            Transform.Position = Vector3.Lerp(origin, target, t);
            yield return null;
        }
        Transform.Position = target;
        arm.Squash();
        Lean(-distance * Recoil, RecoilSeconds).SetDelay(RecoilSeconds / 2);
    }

    /// <summary>Wrapped, cut or flattened, as it deserves.</summary>
    public void Suffer()
    {
        if (choice == RPSType.NONE) return;
        VelmaroTween.Cancella(arm.GameObject);
        arm.Show(RockPaperScissorsArt.Beaten(side, choice));
        arm.Squash(1.4f);
        if (choice == RPSType.PAPER) cutting.Play();
    }

    /// <summary>The hand that has chosen nothing shrinks, and shakes its head.</summary>
    public IEnumerator NoPressAnimation()
    {
        noPress.SetActive(true);
        for (float t = 0; t < 1; t += World.Clock.DeltaTime / noPressSwingTime)
        {
            Pose(t);
            yield return null;
        }
        Pose(1);

        void Pose(float t)
        {
            Transform.LocalScale = new(float.Lerp(1, noPressHandScale, Math.Clamp(noPressScaleCurve.At(t), 0, 1)));
            Turn(noPressAngle.At(t));
        }
    }

    protected override void Created() => origin = Transform.Position;

    private Tween Lean(float distance, float seconds) =>
        VelmaroTween.MuoviY(arm.GameObject, distance, seconds).SetLocalCoordinate(true).SetCancellaTweenSimili(true);

    private void Highlight()
    {
        for (int i = 0; i < buttons.Count; i++) buttons[i].highlight.SetActive(i == (int)choice);
    }
}
