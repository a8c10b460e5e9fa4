using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>A big word for both players that jumps in over the game, stays for a moment and leaves. Say it while nothing is in play.</summary>
public sealed class Shout : Component
{
    private const float Tilt = 6, Arch = .15f, Stays = .7f;
    private const int Order = 900;
    private TextRenderer word = null!;

    /// <param name="size">Height of the font in world units.</param>
    /// <param name="maxWidth">Longer words are made smaller.</param>
    public static Shout Add(GameObject game, float size, float maxWidth)
    {
        GameObject place = game.Child("Shout"), sign = place.Child("Word", active: false);
        place.Transform.LocalAngle = Tilt;
        TextRenderer word = sign.Add(new TextRenderer { Style = TextStyle.Title, Size = size, MaxWidth = maxWidth, Arch = size * Arch, Color = Palette.Sun, Order = Order });
        sign.Add(Transitions.Snap());
        return place.Add(new Shout { word = word });
    }

    public void Say(StringaTradotta text, float seconds = Stays)
    {
        word.Text = text.GetStringaTradotta().ToUpperInvariant();
        word.GameObject.Appari();
        VelmaroTween.Cancella(GameObject);
        VelmaroTween.DelayedCall(GameObject, () => word.GameObject.Scompari(), seconds);
    }
}
