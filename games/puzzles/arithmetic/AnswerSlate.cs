/*
 * Holds one answer of one side, with the slate and the text that show it. Each question takes it
 * through Arrive, then Judge if it was pressed or Block if another was, and at last Leave. Arrive
 * also resets the picture and the fading of the round before.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.MathGame;

/// <summary>One of somebody's three answers.</summary>
public sealed class AnswerSlate : Component, IChangesPictures
{
    private const float SwellSeconds = .26f, ShrinkSeconds = .12f, FadeSeconds = .15f, Blocked = .55f;

    public required Giocatore player { get; init; }
    public required SpriteRenderer Slate { get; init; }
    public required TextRenderer Text { get; init; }

    /// <summary>
    /// Changes as soon as Arrive is called, before the delay has passed and the slate can be seen.
    /// </summary>
    public int Number { get; private set; }

    /// <summary>
    /// Names the pictures of all three looks, as Judge changes the look in the middle of play.
    /// </summary>
    IEnumerable<(SpriteRenderer Sprite, Picture Picture)> IChangesPictures.PicturesToCome => Enum.GetValues<SlateLook>().Select(look => (Slate, ArithmeticArt.Slate(player, look)));

    /// <summary>Comes in with a new number.</summary>
    public void Arrive(int number, float delay)
    {
        (Number, Text.Text) = (number, $"{number}");
        Slate.Picture = ArithmeticArt.Slate(player, SlateLook.Blank);
        // A slate blocked in the last round is still at .55.
        Fade(1, 0);
        VelmaroTween.Scala(GameObject, 1, SwellSeconds).SetDelay(delay).SetCurvaAnimazione(CurvaAnimazione.BackOut()).SetCancellaTweenSimili(true);
    }

    public void Leave(float seconds = ShrinkSeconds) => VelmaroTween.Scala(GameObject, 0, seconds).SetCancellaTweenSimili(true);

    /// <summary>It was chosen.</summary>
    public void Judge(bool isRight)
    {
        Slate.Picture = ArithmeticArt.Slate(player, isRight ? SlateLook.Right : SlateLook.Wrong);
        VelmaroTween.Punch(GameObject, 1.18f);
    }

    /// <summary>Another one was.</summary>
    public void Block() => Fade(Blocked, FadeSeconds);

    private void Fade(float alpha, float seconds)
    {
        VelmaroTween.Alpha(Slate, alpha, seconds).SetCancellaTweenSimili(true);
        VelmaroTween.Alpha(Text, alpha, seconds).SetCancellaTweenSimili(true);
    }
}
