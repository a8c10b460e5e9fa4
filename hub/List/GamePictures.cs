using System.Numerics;
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.Menus;

/// <summary>What the hub draws from a game's descriptor.</summary>
public static class GamePictures
{
    /// <summary>Units of a card in the list.</summary>
    public static readonly Vector2 CardSize = new(486, 356);

    /// <summary>Units of the scene that heads a menu.</summary>
    public static readonly Vector2 HeaderSize = new(980, 500);

    /// <summary>Units of a scene that explains a step.</summary>
    public static readonly Vector2 StepSize = new(880, 620);

    private const float CardOverhang = 90, HeaderOverhang = 110, GroundStrength = .16f;

    public static Picture Card(Gioco gioco)
    {
        string name = gioco.nome.GetStringaTradotta();
        SKRect box = SKRect.Create(-CardSize.X / 2, -CardSize.Y / 2, CardSize.X, CardSize.Y);
        return new($"card/{gioco.id}/{name}", CardSize.X, CardSize.Y,
            k => k.GameCard(box, name, gioco.coloreSfondoGioco, gioco.backgroundPattern, () => gioco.immagineHeader(k)), CardOverhang, gioco.immagineHeader);
    }

    /// <summary>The pattern that lies over the game's colour behind its menus.</summary>
    public static Picture Ground(Gioco gioco) => GameGround.Picture(gioco.backgroundPattern, GroundStrength);

    public static Picture Header(Gioco gioco) =>
        new($"header/{gioco.id}", HeaderSize.X, HeaderSize.Y, k => k.At(0, 0, HeaderSize.Y, () => gioco.immagineHeader(k)), HeaderOverhang, gioco.immagineHeader);

    /// <summary>One step of the tutorial, in a frame like a small television.</summary>
    public static Picture TutorialStep(Gioco gioco, int step) => new(FormattableString.Invariant($"tutorial/{gioco.id}/{step}"), StepSize.X, StepSize.Y, k =>
    {
        SKRect box = SKRect.Create(-StepSize.X / 2, -StepSize.Y / 2, StepSize.X, StepSize.Y);
        k.GameCard(box, "", gioco.coloreSfondoGioco, gioco.backgroundPattern, () => gioco.tutorial[step](k));
    }, CardOverhang, gioco.tutorial[step]);
}
