using System.Numerics;
using Doravix.Engine;

namespace Doravix.Lab.Gallery;

/// <summary>Uses a page by itself, so that pictures show it at work. It stops as soon as a person takes over.</summary>
internal sealed class ShowHand(params ShowHand.Stroke[] strokes) : Component
{
    private readonly Finger?[] fingers = new Finger?[strokes.Length];

    /// <summary>A finger that comes down after some seconds, glides, and is lifted. Places are shares of the screen.</summary>
    public readonly record struct Stroke(float At, Vector2 From, Vector2 To, float Seconds);

    protected override void Frame()
    {
        foreach (Finger finger in World.Input.Fingers)
            if (finger.Source != FingerSource.Bot) Enabled = false;
        for (int i = 0; i < strokes.Length; i++)
        {
            Stroke s = strokes[i];
            float share = ((float)World.Clock.UnscaledTime - s.At) / s.Seconds;
            if (share < 0) continue;
            Vector2 place = Vector2.Lerp(s.From, s.To, Math.Min(share, 1)) * World.Screen.Size;
            Finger finger = fingers[i] ??= World.Input.Press(place, FingerSource.Bot);
            World.Input.Move(finger, place);
            if (share >= 1) World.Input.Release(finger);
        }
    }
}
