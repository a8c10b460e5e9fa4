using Doravix.Engine;

namespace Harrowmint.Doravix.Menus;

/// <summary>The head of a menu about one game: the game's own pieces over its own ground.</summary>
public sealed class GameBanner : Component
{
    /// <summary>Covers the whole menu with the game's colour.</summary>
    public required Image immagineMaschera { get; init; }

    /// <summary>The pattern over it.</summary>
    public required Image Veil { get; init; }
    public Image? Scene { get; set; }

    /// <summary>Words that stand on the ground itself.</summary>
    public Label? Words { get; set; }

    public void Show(Gioco gioco)
    {
        immagineMaschera.Color = gioco.coloreSfondoGioco;
        Veil.Picture = GamePictures.Ground(gioco);
        if (Words is not null) Words.Color = IsDark(gioco.coloreSfondoGioco) ? Palette.White : Palette.Ink;
        if (Scene is not null) Scene.Picture = GamePictures.Header(gioco);
    }

    private static bool IsDark(Color c) => .3f * c.R + .59f * c.G + .11f * c.B < .5f;
}
