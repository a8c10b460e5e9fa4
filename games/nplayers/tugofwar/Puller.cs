/*
 * Animates one side's hippo in the rope game. The controller calls Heave for a tap, Win or
 * FallIntoMud when a pull is decided, and ComeBack before the next one. Frame sets the mood and
 * the body's position only while a pull runs, so it doesn't fight the tween of the fall. Created
 * stores the place and drawing order that ComeBack restores.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.PullTheRope;

/// <summary>A hippo on its hind legs. It strains, gloats or panics as the rope goes, and ends in the mud or on top of the world.</summary>
public sealed class Puller : Component
{
    private const float FallSeconds = .45f, HeaveSeconds = .12f, HeaveWay = .16f, Worry = .4f;
    private Vector3 home;
    private int orderAtHome;
    /// <summary>
    /// Minus infinity makes the last heave endlessly long ago, so the hippo stands still until its
    /// first tap.
    /// </summary>
    private double heaved = double.NegativeInfinity;

    public required Player player { get; init; }
    public required ControllerPullTheRope game { get; init; }
    public required Figure hippo { get; init; }

    /// <summary>What hops and falls, without the feet.</summary>
    public required GameObject body { get; init; }
    public required Transform Hips { get; init; }
    public required IReadOnlyList<Transform> Legs { get; init; }

    /// <summary>Who falls does so before the rope, not behind it.</summary>
    public required int FallingOrder { get; init; }

    /// <summary>All that is left of the loser, hidden.</summary>
    public required GameObject eyesInMud { get; init; }
    public required ParticleEmitter SweatEffect { get; init; }
    public required ParticleEmitter WinEffect { get; init; }
    public required ParticleEmitter splash { get; init; }

    public void Heave()
    {
        SweatEffect.Stop();
        SweatEffect.Play();
        hippo.Squash(.22f);
        heaved = World.Clock.Time;
    }

    public void Win()
    {
        hippo.Cheer();
        WinEffect.Play();
    }

    /// <summary>Face first.</summary>
    public void FallIntoMud()
    {
        hippo.Feel(Mood.Shocked, FallSeconds);
        hippo.Sprite.Order = FallingOrder;
        ShowLegs(false);
        Sounds.Swish.Play(.7f);
        VelmaroTween.Muovi(body, eyesInMud.Transform.Position, FallSeconds).SetCurvaAnimazione(CurvaAnimazione.Esponenziale()).SetOnComplete(Land);
        VelmaroTween.Scala(body, new Vector3(1.15f, .7f, 1), FallSeconds);
    }

    public void ComeBack()
    {
        // The fall is cancelled first, or a tween still running would move the body away from home
        // again.
        VelmaroTween.Cancella(body);
        eyesInMud.SetActive(false);
        body.SetActive(true);
        body.Transform.LocalPosition = home;
        body.Transform.LocalScale = Vector3.One;
        hippo.Sprite.Order = orderAtHome;
        ShowLegs(true);
        hippo.Relax();
        hippo.Mood = Mood.Happy;
        WinEffect.Stop();
        WinEffect.Clear();
    }

    protected override void Created() => (home, orderAtHome) = (body.Transform.LocalPosition, hippo.Sprite.Order);

    protected override void Frame()
    {
        if (!game.isGameRunning) return;
        // Positive when the rope is nearer one's own line, for either side. At a Lean of .5 blue
        // gets .5 and shows joy, while red gets -.5 and is shocked.
        float lead = -game.Lean * player.ToForward();
        hippo.Mood = lead > Worry ? Mood.Joy : lead < -Worry ? Mood.Shocked : Mood.Angry;
        // Fades from 1 to 0 within HeaveSeconds. After .03 seconds it is .75, which moves the body
        // .75 * .16 = .12 units towards its own side.
        float pull = MathF.Max(0, 1 - (float)(World.Clock.Time - heaved) / HeaveSeconds);
        body.Transform.LocalPosition = home - new Vector3(0, pull * HeaveWay * player.ToForward(), 0);
    }

    private void Land()
    {
        body.SetActive(false);
        eyesInMud.SetActive(true);
        splash.Play();
        Moment.Round(eyesInMud.Transform.Position2, null, Sounds.Splash);
    }

    /// <summary>
    /// The legs are not part of the body, so hiding or showing the body leaves them as they are.
    /// </summary>
    private void ShowLegs(bool areShown)
    {
        foreach (Transform leg in Legs) leg.GameObject.SetActive(areShown);
    }
}
