using Harrowmint.Shared.Platforms;

namespace Quillster.Mahjong.Shared.View;

/// <summary>Measures how long somebody plays. Short pauses do not count; a long one begins a new session.</summary>
public sealed class SessionTrackerView : SingletonBaseView<SessionTrackerView>
{
    private const double LongestPause = 300;
    private DateTime? sessionEndedAt;

    /// <summary>In UTC, later by each short pause since.</summary>
    public DateTime sessionStartedAt { get; private set; }

    /// <summary>In seconds.</summary>
    public float sessionLength => (float)(UtcNow - sessionStartedAt).TotalSeconds;

    private DateTime UtcNow => World.Service<DeviceClock>().UtcNow;

    protected override void Started() => sessionStartedAt = UtcNow;

    protected override void Paused(bool paused)
    {
        if (paused) sessionEndedAt = UtcNow;
        else if (sessionEndedAt is { } end)
        {
            double pause = (UtcNow - end).TotalSeconds;
            sessionStartedAt = pause < LongestPause ? sessionStartedAt.AddSeconds(pause) : UtcNow;
            sessionEndedAt = null;
        }
    }
}
