using Doravix.Engine;

namespace Harrowmint.Doravix.RockPaperScissors;

/// <summary>The button of one figure. It lights up when that is the choice.</summary>
public sealed class RPSButton : Component
{
    public required SpriteRenderer image { get; init; }
    public required GameObject highlight { get; init; }
    public required Color disabledColor { get; init; }

    /// <summary>Size over the time of a press, and how many seconds that takes.</summary>
    public required Curve buttonAnimation { get; init; }
    public required float buttonAnimationDuration { get; init; }

    public void SetColored(bool colored) => image.Color = colored ? Color.White : disabledColor;

    public void Press()
    {
        VelmaroTween.Cancella(GameObject);
        VelmaroTween.Valore(GameObject, 0, 1, buttonAnimationDuration).SetOnUpdate(t => Transform.LocalScale = new(buttonAnimation.At(t)));
    }
}
