using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.KnifeTrunk;

/// <summary>
/// Both throw knives into one turning trunk. What sticks is a point, what meets another knife is none. When both have thrown all of theirs, a
/// new trunk comes; the first with enough points wins at once.
/// </summary>
public sealed class KnifeTrunkController : ControllerLivello
{
    private const float SecondsToLook = 1, SwapSeconds = 1, DistanceToDisappear = 10;
    private const float StuckShake = .15f, MissShake = .35f, ShakeSeconds = .15f, LaughSeconds = .9f;
    private int round;

    public required Thrower red { get; init; }
    public required Thrower blue { get; init; }

    /// <summary>Throws for blue while the bot plays.</summary>
    public required KnifeTrunkBot bot { get; init; }

    /// <summary>The one that is thrown at.</summary>
    public required Trunk trunk { get; set; }

    /// <summary>Builds the trunk of a round, with knives at these places.</summary>
    public required Func<int, IEnumerable<int>, Trunk> trunkPrefab { get; init; }

    /// <summary>Seconds from a new trunk to its first knives.</summary>
    public required float resetCooldown { get; init; }
    public required Rotator easyRotation { get; init; }
    public required Rotator mediumRotation { get; init; }
    public required Rotator hardRotation { get; init; }
    public required KnifeChoice knivesEasy { get; init; }
    public required KnifeChoice knivesMedium { get; init; }
    public required KnifeChoice knivesHard { get; init; }
    public required KnifeChoice knivesPVP { get; init; }
    public required Shaker cam { get; init; }
    public Rotator currentRotator { get; private set; } = null!;
    public KnifeChoice currentKnives { get; private set; } = null!;

    public void ThrowRed() => Throw(red);
    public void ThrowBlue() => Throw(blue);

    /// <summary>A knife stuck.</summary>
    /// <param name="isPerfect">Like all of this side's knives in this round.</param>
    public void Hit(Giocatore side, Vector2 place, bool isPerfect)
    {
        if (isPerfect) Moment.Round(place, side, Sounds.Star);
        else Moment.Point(place, side, KnivesSounds.Stuck);
        cam.OneShot(StuckShake, ShakeSeconds);
        trunk.face.Squash(.5f);
        trunk.face.Feel(Mood.Sad, LaughSeconds / 2);
        AumentaPunteggioGiocatore(side);
    }

    /// <summary>A knife met another one. The trunk enjoys that.</summary>
    public void Miss(Vector2 place)
    {
        Moment.Point(place, null, Sounds.Clang);
        cam.OneShot(MissShake, ShakeSeconds);
        trunk.face.Strike(KnivesArt.Tongue, LaughSeconds);
    }

    public override void Vittoria(Giocatore? giocatore, float tempoAttesa = 1)
    {
        trunk.face.Strike(KnivesArt.Beaten);
        base.Vittoria(giocatore, tempoAttesa);
    }

    protected override void Started()
    {
        base.Started();
        controller.MettiUIEsciInAlto();
        (Rotator, KnifeChoice) hard = (hardRotation, knivesHard);
        (currentRotator, currentKnives) = !CPU ? (mediumRotation, knivesPVP)
            : impostazioneDifficolta.Choose((easyRotation, knivesEasy), (mediumRotation, knivesMedium), hard, online: hard);
        trunk.GameObject.Destroy();
        trunk = NextTrunk();
    }

    /// <summary>Players may act as soon as the first knives are there.</summary>
    protected override void Inizializza()
    {
        currentRotator.Begin();
        Run(PlayCo());
    }

    protected override void Frame()
    {
        if (currentRotator is { } rotator) trunk.knifeParent.LocalAngle += rotator.Turn(World.Clock.DeltaTime);
    }

    private void Throw(Thrower thrower)
    {
        if (canTap && inizializzato) thrower.Throw();
    }

    private Trunk NextTrunk() => trunkPrefab(round, currentKnives.GetKnives(round, World.Random));

    private IEnumerator PlayCo()
    {
        while (true)
        {
            red.Begin();
            blue.Begin();
            yield return Wait.Until(() => blue.canThrow && !controller.cooldown.isPlaying);
            canTap = inizializzato = true;
            if (CPU) bot.StartRound();
            yield return Wait.Until(() => red.throws == 0 && blue.throws == 0);
            yield return Wait.Seconds(SecondsToLook);
            if (vinto) yield break;
            inizializzato = false;
            round++;
            yield return SwapCo();
            yield return Wait.Seconds(resetCooldown);
        }
    }

    /// <summary>The trunk comes to rest and leaves to the left, with all its knives, as the next one comes from the right.</summary>
    private IEnumerator SwapCo()
    {
        currentRotator.End();
        yield return Wait.Until(() => currentRotator.isStill);
        Trunk old = trunk;
        trunk = NextTrunk();
        Sounds.WoodSlide.Play();
        for (float t = 0; t < 1; t += World.Clock.DeltaTime / SwapSeconds)
        {
            float way = (1 - MathF.Cos(t * MathF.PI)) / 2;
            old.Transform.LocalPosition = new(-DistanceToDisappear * way, 0, 0);
            trunk.Transform.LocalPosition = new(DistanceToDisappear * (1 - way), 0, 0);
            yield return null;
        }
        trunk.Transform.LocalPosition = Vector3.Zero;
        old.GameObject.Destroy();
        currentRotator.Begin();
    }
}
