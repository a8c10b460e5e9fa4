using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Calcio;

/// <summary>The seconds that are left. The last of them are mown into the grass, as wide as the middle circle, and tick.</summary>
public sealed class MatchClock : Component
{
    private const float SwellSeconds = .25f;
    private int shown = -1;

    public required TextRenderer Text { get; init; }
    public required float MiddleSize { get; init; }
    public required float GoldenSize { get; init; }

    public void Show(int seconds)
    {
        if (shown == seconds) return;
        shown = seconds;
        Text.Text = seconds.ToString(System.Globalization.CultureInfo.InvariantCulture);
        if (Text.Size != MiddleSize) return;
        Sounds.Tick.Play();
        Swell();
    }

    /// <summary>The end is near.</summary>
    public void MoveToMiddle()
    {
        Transform.Position2 = Vector2.Zero;
        (Text.Align, Text.Size, Text.Color) = (TextAlign.Center, MiddleSize, Color.White.WithAlpha(.7f));
        Sounds.TimeWarning.Play();
    }

    public void ShowGoldenGoal()
    {
        Text.Size = GoldenSize;
        Text.Color = ((Color)Palette.Sun).WithAlpha(Text.Color.A);
        Text.Text = TeamFootballGame.Gioco.TextOf("goldengoal").GetStringaTradotta();
        Sounds.Crown.Play();
        Swell();
    }

    private void Swell() => VelmaroTween.Punch(GameObject, 1.25f, 1, SwellSeconds);
}
