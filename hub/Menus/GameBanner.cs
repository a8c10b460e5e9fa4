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

    /// <summary>The darker part under the scene.</summary>
    public Image? Floor { get; set; }

    public void Show(Gioco gioco)
    {
        immagineMaschera.Color = gioco.coloreSfondoGioco;
        Veil.Picture = GamePictures.Ground(gioco);
        if (Floor is not null) Floor.Color = ((Color)gioco.coloreSfondoGioco.Floor()).WithAlpha(.92f);
        if (Scene is not null) Scene.Picture = GamePictures.Header(gioco);
    }
}
