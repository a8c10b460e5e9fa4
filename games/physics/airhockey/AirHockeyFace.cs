using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.AirHockey;

/// <summary>The eyes of a paddle. They follow the puck, and for a moment show what their player feels.</summary>
public sealed class AirHockeyFace : Component
{
    private const float MoodSeconds = 1.4f;

    /// <summary>Units of the logical screen that 100 art units take.</summary>
    private const float UsualSize = 110;
    private SpriteRenderer eyes = null!;
    private IReadOnlyList<Picture> looks = [];
    private double calmAt = double.PositiveInfinity;

    public required Giocatore giocatore { get; init; }
    public Transform puck { get; set; } = null!;

    public void Senti(Mood feeling) => (looks, calmAt) = (AirHockeyArt.Eyes(giocatore, feeling), World.Clock.Time + MoodSeconds);

    protected override void Created()
    {
        eyes = GameObject.Need<SpriteRenderer>();
        looks = AirHockeyArt.Eyes(giocatore, Mood.Cheeky);
    }

    // Whether there is a window to draw for shows with the first frame.
    protected override void Started() => this.InvokeNextFrame(() => World.Pictures.Warm(AirHockeyArt.AllEyes(giocatore), UsualSize));

    protected override void LateFrame()
    {
        if (World.Clock.Time >= calmAt) (looks, calmAt) = (AirHockeyArt.Eyes(giocatore, Mood.Cheeky), double.PositiveInfinity);
        Vector2 way = puck.Position2 - Transform.Position2;
        int step = (int)MathF.Round(MathF.Atan2(way.Y, way.X) / MathF.Tau * looks.Count);
        eyes.Picture = looks[(step + looks.Count) % looks.Count];
    }
}
