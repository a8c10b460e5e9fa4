/*
 * Runs a pinch as a coroutine: the chopsticks close, look once for a collider at the spot, then
 * take the piece or pay for the miss, and open again. Taps, the bot's chance and the controller's
 * blind pinches all go through Pizzica, where isPinching lets in one at a time. A caught piece
 * travels to the mouth on its own tweens while the chopsticks open, and the controller hears of it
 * on arrival; a miss is reported at once. The rest positions are read in Started, before which no
 * pinch may run.
 */
using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.NPlayers.Sushi;

/// <summary>Somebody's chopsticks. They close over one spot of the plate, and over their own cat's nose if nothing was there.</summary>
public sealed class BacchetteSushi : Component
{
    private const float SizeInMouth = .55f, GulpSeconds = .35f, OuchSeconds = .6f, NoseShare = .4f;
    private const int Order = 200;
    private const float BellyWidth = .3f, BellyHeight = .1f, BellySeconds = .4f;
    private bool isPinching;
    private Vector3 rightRest, leftRest;
    private Tween? flash;

    public ControllerSushi controller => field ??= GameObject.NeedInParents<ControllerSushi>();
    public required Player player { get; init; }
    public bool CPU { get; set; }

    /// <summary>Seconds to close, to open, and to the mouth.</summary>
    public float velocitaRaccolta { get; init; } = .1f;
    public float velocitaRitorno { get; init; } = .5f;
    public float tempoPortareAllaBocca { get; init; } = .7f;

    /// <summary>What lies this near to the spot is caught.</summary>
    public float raggioCerchioSushi { get; init; } = 1;
    public required int layerMaskSushi { get; init; }
    public required Transform posizioneSushi { get; init; }
    public required GameObject bacchettaDestra { get; init; }
    public required GameObject bacchettaSinistra { get; init; }
    /// <summary>
    /// Local to the chopstick's parent, like the rest positions, because Move tweens local
    /// coordinates.
    /// </summary>
    public required Vector3 posizioneDestraDaRaggiungere { get; init; }
    public required Vector3 posizioneSinistraDaRaggiungere { get; init; }

    /// <summary>From the spot to the cat's nose.</summary>
    public required Vector3 towardsNose { get; init; }
    public required Transform bocca { get; init; }
    public required Figure cat { get; init; }
    public required SpriteRenderer visualizzazioneDanno { get; init; }
    public required Color coloreSfondo { get; init; }
    public required Color coloreVisualizzazioneDanno { get; init; }
    public required Curve curvaAnimazioneDanno { get; init; }

    public void OnPress()
    {
        if (controller.canTap) Pizzica();
    }

    public void Pizzica()
    {
        if (controller.canTap && !isPinching) Run(PinchCo());
    }

    /// <summary>A piece comes by: the bot takes its chance, or does not.</summary>
    public void PizzicoCPU()
    {
        // While the plate starts, brakes or refills the bot lets pieces pass. With the default
        // speed of -6 the limit is 6 - 1.1 = 4.9, so even the slowest refilled plate, at 5, still
        // counts as full speed.
        if (!CPU || !controller.canTap || !controller.IsAtFullSpeed) return;
        // The draw lies from 0 up to but not including 1, so a chance of 0 never pinches and a
        // chance of 1 passes each time.
        if (World.Random.NextSingle() < controller.difficoltaCPU) Pizzica();
        controller.CalculateDifficulty(DifficultyCalculationType.Variable);
    }

    /// <summary>Whoever eats, shows it.</summary>
    /// <param name="fullness">How much of all it can eat the cat has in its belly.</param>
    public void Fatten(float fullness) =>
        VelmaroTween.Scala(cat.GameObject.Parent!, new Vector3(1 + BellyWidth * fullness, 1 + BellyHeight * fullness, 1), BellySeconds)
            .SetCancellaTweenSimili(true).SetCurvaAnimazione(CurvaAnimazione.BackOut());

    protected override void Started() =>
        (rightRest, leftRest) = (bacchettaDestra.Transform.LocalPosition, bacchettaSinistra.Transform.LocalPosition);

    private IEnumerator PinchCo()
    {
        isPinching = true;
        Move(posizioneDestraDaRaggiungere, posizioneSinistraDaRaggiungere, velocitaRaccolta);
        // A millisecond more than the closing takes, so that the look at the plate comes after the
        // movement.
        yield return Wait.Seconds(velocitaRaccolta + .001f);
        Collider2D? caught = World.Physics2D.OverlapCircle(posizioneSushi.Position2, raggioCerchioSushi, layerMaskSushi);
        float returnSpeed = velocitaRitorno;
        // Three outcomes: a Sashimi is taken, an empty circle is a miss, and a collider without a
        // Sashimi costs nothing and the chopsticks just open.
        if (caught?.GameObject.Get<Sashimi>() is { } piece) Take(piece);
        else if (caught is null)
        {
            Miss();
            // The detour to the nose is paid out of the return time: of .5 seconds, .2 go to the
            // nose and .3 back to rest, so a miss blocks the next pinch no longer than a catch.
            Move(posizioneDestraDaRaggiungere + towardsNose, posizioneSinistraDaRaggiungere + towardsNose, returnSpeed * NoseShare);
            yield return Wait.Seconds(returnSpeed * NoseShare);
            cat.Squash();
            returnSpeed *= 1 - NoseShare;
        }
        Move(rightRest, leftRest, returnSpeed);
        // With the default times the next pinch may start after about .6 seconds, while a piece
        // needs .7 from the catch to the mouth. Two pieces can therefore be on their way at once,
        // and Take must keep no state in fields.
        yield return Wait.Seconds(returnSpeed);
        isPinching = false;
    }

    private void Take(Sashimi piece)
    {
        // On its way nobody else may catch it.
        piece.area.Enabled = false;
        // Pieces are children of the turning plate; under the controller this one no longer turns
        // with it.
        piece.Transform.SetParent(controller.Transform);
        piece.look.Order = Order;
        bool isOnigiri = piece.isOnigiri;
        if (isOnigiri)
        {
            SushiSounds.Onigiri.Play(1.2f, volume: .4f, channel: 4);
            Burst();
            Burst();
        }
        else SushiSounds.Preso.Play(1, .02f, .4f, 4);
        cat.Feel(Mood.Shocked, tempoPortareAllaBocca);
        VelmaroTween.Scala(piece.GameObject, SizeInMouth, tempoPortareAllaBocca);
        VelmaroTween.Muovi(piece.GameObject, bocca.Position, tempoPortareAllaBocca).SetCurvaAnimazione(CurvaAnimazione.CubicaInOut()).SetOnComplete(() =>
        {
            // Hidden but not destroyed: the controller still has it in its list and destroys it
            // when the plate is refilled.
            piece.GameObject.SetActive(false);
            cat.Feel(Mood.Joy, GulpSeconds);
            cat.Squash(.7f);
            // Counted on arrival and not at the catch, so the plate is not cleared before its last
            // piece has been eaten.
            controller.TogliPezzo(player, isOnigiri);
        });
    }

    private void Miss()
    {
        // A flash that still runs would write the same colour as the new one.
        VelmaroTween.Cancella(flash);
        visualizzazioneDanno.GameObject.SetActive(true);
        flash = VelmaroTween.Colore(visualizzazioneDanno.GameObject, coloreSfondo, coloreVisualizzazioneDanno, .3f)
            .SetCurvaAnimazione(curvaAnimazioneDanno)
            .SetOnUpdate((Color color) => visualizzazioneDanno.Color = color)
            .SetOnComplete(() => visualizzazioneDanno.GameObject.SetActive(false));
        cat.Feel(Mood.Dizzy, OuchSeconds);
        controller.Mancato(player);
        Burst();
    }

    private void Burst() =>
        VFXManager.Instance.Esplosione(TipoImpatto.RadialePiccolo, posizioneSushi.Position, -Vector3.UnitZ, Vector3.UnitY, new(0, 0, 0), .5f, Order);

    private void Move(Vector3 right, Vector3 left, float seconds)
    {
        VelmaroTween.Muovi(bacchettaDestra, right, seconds).SetLocalCoordinate(true).SetCancellaTweenSimili(true);
        VelmaroTween.Muovi(bacchettaSinistra, left, seconds).SetLocalCoordinate(true).SetCancellaTweenSimili(true);
    }
}
