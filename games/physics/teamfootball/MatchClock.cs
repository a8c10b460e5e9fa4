using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Calcio;

/// <summary>The seconds that are left, mown into the grass.</summary>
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
        if (Text.Size == MiddleSize) Swell();
    }

    /// <summary>The end is near.</summary>
    public void MoveToMiddle()
    {
        Transform.Position2 = Vector2.Zero;
        (Text.Align, Text.Size) = (TextAlign.Center, MiddleSize);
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
