/*
 * Shows the finished picture in two looks, a plain one and a joyful one. Setup has to run before
 * Appear, whose delayed calls pick from the array that Setup fills. Appear starts the fade at once
 * and sets timers for the picture swaps and the bounce.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.SlidingPuzzle;

/// <summary>The whole picture over its tiles: it fades in, blinks, and bounces for joy.</summary>
public sealed class WinImage : Component, IChangesPictures
{
    private const float BlinkSeconds = .12f, Swing = 2.2f, Swollen = 1.035f;
    private Picture[] looks = [];

    public required SpriteRenderer Sprite { get; init; }

    IEnumerable<(SpriteRenderer Sprite, Picture Picture)> IChangesPictures.PicturesToCome => looks.Select(look => (Sprite, look));

    public void Setup(SlidingScene scene, float side)
    {
        looks = [scene.Whole(side), scene.Whole(side, Mood.Joy)];
        Sprite.Picture = looks[0];
    }

    public void Appear(float fadeSeconds, float waveSeconds)
    {
        Sprite.Enabled = true;
        VelmaroTween.Alpha(Sprite, 1, fadeSeconds).SetFrom(0);
        Show(1, fadeSeconds);
        Show(0, fadeSeconds + BlinkSeconds);
        Show(1, fadeSeconds + 2 * BlinkSeconds);
        // Three full sine waves swing the picture and die out with 1 - t, while the scale makes
        // one half wave: 1.035 at t = .5, and back to 1 at the end.
        VelmaroTween.DelayedCall(GameObject, () => VelmaroTween.Valore(GameObject, 0, 1, 3 * waveSeconds).SetOnUpdate((float t) =>
        {
            (float sin, float fade) = (MathF.Sin(t * 3 * MathF.Tau), 1 - t);
            Transform.LocalAngle = Swing * sin * fade;
            Transform.LocalScale = new(1 + (Swollen - 1) * MathF.Sin(t * MathF.PI));
        }), fadeSeconds);
    }

    private void Show(int look, float delay) => VelmaroTween.DelayedCall(GameObject, () => Sprite.Picture = looks[look], delay);
}
