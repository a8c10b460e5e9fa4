using Doravix.Engine;

namespace Harrowmint.NPlayers.StackJump;

/// <summary>Evening falls over a lane while its player comes nearer to the win: everybody sees at a glance how late it is.</summary>
public sealed class EveningSky : Component
{
    private const float Seconds = .8f;
    private static readonly Color night = Palette.Plum;
    private Color day;

    public required Camera view { get; init; }

    /// <summary>They come out one after the other.</summary>
    public required IReadOnlyList<SpriteRenderer> stars { get; init; }

    /// <summary>How much of the night colour lies over the day's at the very end, and how bright the stars are then.</summary>
    public required float darkest { get; init; }
    public required float brightest { get; init; }

    public void Show(Color color) => view.Background = day = color;

    /// <param name="share">0 is day, 1 the end of the match.</param>
    public void Darken(float share)
    {
        VelmaroTween.Cancella(GameObject);
        VelmaroTween.Colore(GameObject, view.Background!.Value, Color.Lerp(day, night, darkest * share), Seconds).SetOnUpdate((Color color) => view.Background = color);
        int shown = (int)(share * stars.Count);
        for (int i = 0; i < shown; i++)
            if (stars[i].Color.A == 0) VelmaroTween.Alpha(stars[i], brightest, Seconds);
    }
}
