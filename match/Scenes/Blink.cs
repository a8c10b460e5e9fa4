using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>The one rhythm in which all eyes close.</summary>
public static class Blink
{
    private const float Seconds = .09f, Pause = 3.7f;

    /// <summary>What eyes show of a feeling at a time; with joy or dizzy they have no lids to close.</summary>
    /// <param name="ahead">The part of a pause, 0 to 1, that sets them apart from their neighbours.</param>
    public static Mood Blinking(this Mood feeling, double time, float ahead = 0) =>
        feeling is not (Mood.Joy or Mood.Dizzy) && (time + ahead * Pause) % Pause < Seconds ? Mood.Sleepy : feeling;
}
