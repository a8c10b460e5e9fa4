using System.Globalization;
using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>
/// Shows a side's points in the text of its object, which swells when they change. It belongs on a text of the interface as well as on one
/// that lies on a game's ground.
/// </summary>
public sealed class ScoreText : ScoreFollower
{
    private const float Rest = .5f, Swollen = .8f, Seconds = .25f;

    /// <summary>Points that come faster than this many seconds only make the number tremble: it would never be back in its place.</summary>
    private const float Hurry = .6f, Tremble = 1.1f;
    private double lastPoint = double.NegativeInfinity;
    private Scritta text = null!;

    /// <summary>Without a side, the points of somebody who plays alone.</summary>
    public Giocatore? Side { get; init; }

    protected override void Created() => text = new(GameObject);

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Show();
    }

    private protected override void PointsChanged(Giocatore? side, bool pulses)
    {
        if (side != Side) return;
        Show();
        if (!pulses) return;
        double now = World.Clock.UnscaledTime;
        VelmaroTween.Cancella(GameObject);
        VelmaroTween.Punch(GameObject, now - lastPoint < Hurry ? Tremble : Swollen / Rest, 1, Seconds).SetIgnoreTimeScale(true);
        lastPoint = now;
    }

    private void Show()
    {
        if (Board is null) return;
        text.text = Board[Side].ToString(CultureInfo.InvariantCulture);
        Transform.LocalScale = System.Numerics.Vector3.One;
    }
}
