using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.NPlayers.FiveDice;

/// <summary>The bubble that explains a category, over a darkened sheet on which only that category stays light.</summary>
public sealed class FiveDiceHelp : Component
{
    private const int Order = 400;
    private const float Dark = .6f, overlayDuration = .18f, LineHeight = .74f, TextSize = .58f, TextWidth = 8.7f;
    private const int Lines = 3;
    private readonly TextRenderer[] lines = new TextRenderer[Lines];
    private SpriteRenderer overlay = null!, bubble = null!, sign = null!;
    private float alpha;
    private double restsUntil;

    public bool isFocused { get; private set; }

    /// <summary>Nothing of it can be seen, and the table takes fingers again.</summary>
    public bool IsGone => !isFocused && alpha == 0 && !IsResting;

    /// <summary>The second half of a double press neither closes what the first has opened, nor plays what lay under it.</summary>
    private bool IsResting => World.Clock.UnscaledTime < restsUntil;

    internal static FiveDiceHelp Add(GameObject table)
    {
        GameObject thing = table.Child("Help", active: false), panel = thing.Child("Bubble");
        FiveDiceHelp help = new()
        {
            overlay = thing.Add(new SpriteRenderer { Area = new(40), Order = Order }),
            bubble = panel.Add(new SpriteRenderer { Picture = FiveDiceArt.Bubble, Size = 1, Order = Order + 1 }),
            sign = thing.Child("Sign").Add(new SpriteRenderer { Picture = FiveDiceArt.Sign(Score.ONES), Size = 1.25f, Order = Order + 3 }),
        };
        for (int i = 0; i < Lines; i++) help.lines[i] = panel.Child("Line")
            .Add(new TextRenderer { Style = TextStyle.Bold, Size = TextSize, MaxWidth = TextWidth, Order = Order + 2 });
        thing.Add(new BoxCollider { Size = new(40), IsTrigger = true });
        thing.Add(new Touchable()).eventiTocco.onPress.Wire(_ => help.Unfocus());
        return thing.Add(help);
    }

    /// <param name="place">Of the category's sign, seen from the table.</param>
    public void Focus(Score score, Vector2 place)
    {
        string[] text = FiveDiceGame.Gioco.TextOf($"help{(int)score}").GetStringaTradotta().Split('\n');
        for (int i = 0; i < Lines; i++)
        {
            lines[i].Text = i < text.Length ? text[i] : "";
            lines[i].Transform.LocalPosition = new(0, ((text.Length - 1) / 2f - i) * LineHeight, 0);
        }
        sign.Picture = FiveDiceArt.Sign(score);
        sign.Transform.LocalPosition = new(place, 0);
        // On the side where there is more room.
        bubble.Transform.LocalPosition = new(0, place.Y + (place.Y > 0 ? -2.6f : 2.6f), 0);
        isFocused = true;
        Rest();
        Show();
        GameObject.SetActive(true);
        Sounds.PopupOpen.Play();
    }

    public void Unfocus()
    {
        if (!isFocused || IsResting) return;
        isFocused = false;
        Rest();
        Sounds.PopupClose.Play();
    }

    protected override void Frame()
    {
        alpha = Math.Clamp(alpha + (isFocused ? 1 : -1) * World.Clock.DeltaTime / overlayDuration, 0, 1);
        Show();
        if (IsGone) GameObject.SetActive(false);
    }

    private void Rest() => restsUntil = World.Clock.UnscaledTime + Finger.DoubleTapSeconds;

    private void Show()
    {
        overlay.Color = ((Color)Palette.Ink).WithAlpha(alpha * Dark);
        bubble.Color = sign.Color = Color.White.WithAlpha(alpha);
        foreach (TextRenderer line in lines) line.Color = ((Color)Palette.Ink).WithAlpha(alpha);
    }
}
