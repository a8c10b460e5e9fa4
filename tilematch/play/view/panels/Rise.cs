/*
 * Shows a short text that slides from a local Y of -35 to -70 in .9 seconds, fades during the
 * second half and is then switched off.
 */
namespace Quillster.Mahjong.Game.View;

/// <summary>A small word that rises from a counter and fades.</summary>
internal static class Rise
{
    private const float Height = -70, Seconds = .9f;

    public static void Play(Label label, string text)
    {
        GameObject thing = label.GameObject;
        (label.Text, label.Color) = (text, label.Color.WithAlpha(1));
        thing.SetActive(true);
        // Drops what still runs on the object from an earlier call, so that two slides don't pull
        // at its height.
        VelmaroTween.Cancella(thing);
        VelmaroTween.Valore(thing, Height / 2, Height, Seconds).SetOnUpdate((float y) => thing.Transform.LocalPosition = thing.Transform.LocalPosition with { Y = y });
        VelmaroTween.Alpha(label, 0, Seconds / 2).SetDelay(Seconds / 2).SetOnComplete(() => thing.SetActive(false));
    }
}
