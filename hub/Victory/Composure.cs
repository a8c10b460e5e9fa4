using Doravix.Engine;

namespace Harrowmint.Doravix.Screens;

/// <summary>Lets the buttons of a result work only when nobody hammers any more, as people do until long after the last point.</summary>
internal sealed class Composure : Component
{
    private const float Seconds = .6f;
    private double calmSince;

    /// <summary>True as soon as everybody has put down their hands, and from then on.</summary>
    public bool IsCalm { get; private set; }

    protected override void Started() => calmSince = World.Clock.UnscaledTime;

    protected override void Frame()
    {
        if (IsCalm) return;
        foreach (Finger finger in World.Input.Fingers)
            if (finger.Phase == FingerPhase.Began) calmSince = World.Clock.UnscaledTime;
        IsCalm = World.Clock.UnscaledTime - calmSince > Seconds;
    }
}
