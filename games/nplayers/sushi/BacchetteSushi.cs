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
    private bool isPizzicando;
    private Vector3 posizioneInizialeBacchettaDestra, posizioneInizialeBacchettaSinistra;
    private Tween? tweenDanno;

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
    public required Vector3 posizioneDestraDaRaggiungere { get; init; }
    public required Vector3 posizioneSinistraDaRaggiungere { get; init; }

    /// <summary>From the spot to the cat's nose.</summary>
    public required Vector3 versoIlNaso { get; init; }
    public required Transform bocca { get; init; }
    public required Figure gatto { get; init; }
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
        if (controller.canTap && !isPizzicando) Run(PizzicaCo());
    }

    /// <summary>A piece comes by: the bot takes its chance, or does not.</summary>
    public void PizzicoCPU()
    {
        if (!CPU || !controller.canTap || !controller.IsAVelocitaPiena) return;
        if (World.Random.NextSingle() < controller.difficoltaCPU) Pizzica();
        controller.CalculateDifficulty(DifficultyCalculationType.Variable);
    }

    /// <summary>Whoever eats, shows it.</summary>
    /// <param name="sazio">How much of all it can eat the cat has in its belly.</param>
    public void Ingrassa(float sazio) =>
        VelmaroTween.Scala(gatto.GameObject.Parent!, new Vector3(1 + BellyWidth * sazio, 1 + BellyHeight * sazio, 1), BellySeconds).SetCancellaTweenSimili(true).SetCurvaAnimazione(CurvaAnimazione.BackOut());

    protected override void Started() =>
        (posizioneInizialeBacchettaDestra, posizioneInizialeBacchettaSinistra) = (bacchettaDestra.Transform.LocalPosition, bacchettaSinistra.Transform.LocalPosition);

    private IEnumerator PizzicaCo()
    {
        isPizzicando = true;
        Muovi(posizioneDestraDaRaggiungere, posizioneSinistraDaRaggiungere, velocitaRaccolta);
        yield return Wait.Seconds(velocitaRaccolta + .001f);
        Collider2D? preso = World.Physics2D.OverlapCircle(posizioneSushi.Position2, raggioCerchioSushi, layerMaskSushi);
        float ritorno = velocitaRitorno;
        if (preso?.GameObject.Get<Sashimi>() is { } pezzo) Prendi(pezzo);
        else if (preso is null)
        {
            Manca();
            Muovi(posizioneDestraDaRaggiungere + versoIlNaso, posizioneSinistraDaRaggiungere + versoIlNaso, ritorno * NoseShare);
            yield return Wait.Seconds(ritorno * NoseShare);
            gatto.Squash();
            ritorno *= 1 - NoseShare;
        }
        Muovi(posizioneInizialeBacchettaDestra, posizioneInizialeBacchettaSinistra, ritorno);
        yield return Wait.Seconds(ritorno);
        isPizzicando = false;
    }

    private void Prendi(Sashimi pezzo)
    {
        // On its way nobody else may catch it.
        pezzo.area.Enabled = false;
        pezzo.Transform.SetParent(controller.Transform);
        pezzo.aspetto.Order = Order;
        bool isOnigiri = pezzo.isOnigiri;
        if (isOnigiri)
        {
            SushiSounds.Onigiri.Play(1.2f, volume: .4f, channel: 4);
            Scoppio();
            Scoppio();
        }
        else SushiSounds.Preso.Play(1, .02f, .4f, 4);
        gatto.Feel(Mood.Shocked, tempoPortareAllaBocca);
        VelmaroTween.Scala(pezzo.GameObject, SizeInMouth, tempoPortareAllaBocca);
        VelmaroTween.Muovi(pezzo.GameObject, bocca.Position, tempoPortareAllaBocca).SetCurvaAnimazione(CurvaAnimazione.CubicaInOut()).SetOnComplete(() =>
        {
            pezzo.GameObject.SetActive(false);
            gatto.Feel(Mood.Joy, GulpSeconds);
            gatto.Squash(.7f);
            controller.TogliPezzo(player, isOnigiri);
        });
    }

    private void Manca()
    {
        VelmaroTween.Cancella(tweenDanno);
        visualizzazioneDanno.GameObject.SetActive(true);
        tweenDanno = VelmaroTween.Colore(visualizzazioneDanno.GameObject, coloreSfondo, coloreVisualizzazioneDanno, .3f)
            .SetCurvaAnimazione(curvaAnimazioneDanno)
            .SetOnUpdate((Color colore) => visualizzazioneDanno.Color = colore)
            .SetOnComplete(() => visualizzazioneDanno.GameObject.SetActive(false));
        gatto.Feel(Mood.Dizzy, OuchSeconds);
        controller.Mancato(player);
        Scoppio();
    }

    private void Scoppio() =>
        VFXManager.Instance.Esplosione(TipoImpatto.RadialePiccolo, posizioneSushi.Position, -Vector3.UnitZ, Vector3.UnitY, new(0, 0, 0), .5f, Order);

    private void Muovi(Vector3 destra, Vector3 sinistra, float secondi)
    {
        VelmaroTween.Muovi(bacchettaDestra, destra, secondi).SetLocalCoordinate(true).SetCancellaTweenSimili(true);
        VelmaroTween.Muovi(bacchettaSinistra, sinistra, secondi).SetLocalCoordinate(true).SetCancellaTweenSimili(true);
    }
}
