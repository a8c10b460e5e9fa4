using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix.WhackAMole;

/// <summary>
/// Moles come out with red and blue bandanas in turn. Whoever is hit gives the point to its own colour, so one's own are worth a blow, and
/// the other's are worth leaving alone.
/// </summary>
public sealed class ControllerWhackAMole : LevelController
{
    private const float BotError = 1.5f, BotDelay = 1.5f, BotReaction = .2f, Impatto = .3f, TwoMoles = .5f;
    private const int ImpactOrder = 100;
    private Player prossimoColore;
    private float timer, sogliaTempo;

    public required float raggioBuca { get; init; }

    /// <summary>The least and the most seconds between two moles, at the beginning and at full pace.</summary>
    public required Vector2 intervalloTempoFacile { get; init; }
    public required Vector2 intervalloTempoDifficile { get; init; }

    /// <summary>How often the weakest and the strongest bot go for a red mole.</summary>
    public required Vector2 wrongHitPercentageByDifficulty { get; init; }

    /// <summary>Blue moles until full pace.</summary>
    public int difficoltaMassima { get; init; } = 10;
    public required ToccoVirtuale toccoCPU { get; init; }
    public required IReadOnlyList<BucaTalpa> buche { get; init; }
    public required IReadOnlyList<Hammer> hammers { get; init; }

    /// <summary>Flies to a side's points when the other one gave it away.</summary>
    public required GameObject gift { get; init; }
    public required IReadOnlyList<Vector2> scorePlaces { get; init; }

    public List<BucaTalpa> listaTalpeNascoste { get; } = [];

    /// <summary>The pace, from 0 to 1.</summary>
    public float difficolta { get; private set; }
    public Vector2 intervalloTempo { get; private set; }
    public int talpeRosseUscite { get; private set; }
    public int talpeBluUscite { get; private set; }

    /// <summary>Somebody hit the field.</summary>
    public void Colpisci(Tocco tocco)
    {
        if (!canTap) return;
        Vector3 posizione = tocco.posizioneWorld;
        Player? who = WhoTouches(tocco);
        hammers[(who ?? (posizione.Y < 0 ? Player.RED : Player.BLUE)) == Player.RED ? 0 : 1].Colpisci(posizione.AsVector2());
        if (Colpito(posizione) is { } buca)
        {
            bool isWrong = who is { } player && buca.coloreTalpa != player;
            buca.Colpita(salutes: isWrong);
            if (isWrong) GiveAway(posizione, buca.coloreTalpa);
            VFXManager.Instance.EsplosioneFrontView(TipoImpatto.Radiale, posizione, buca.coloreTalpa.GetColor(), Impatto, ImpactOrder);
            return;
        }
        WhackAMoleSounds.Mancato.Play(1, .1f, .7f);
        VFXManager.Instance.EsplosioneFrontView(TipoImpatto.Radiale, posizione, new(0, 0, 0), Impatto, ImpactOrder);
    }

    /// <summary>The hole at a place, if its mole is out. Where two overlap, the first one alone counts.</summary>
    public BucaTalpa? Colpito(Vector3 posizione)
    {
        foreach (BucaTalpa buca in buche)
            if (Vector3.Distance(buca.Transform.Position, posizione) <= raggioBuca) return buca.IsFuori() ? buca : null;
        return null;
    }

    public void Punto(Player player) => IncreasePlayerScore(player, 1, true, null, 1, DifficultyCalculationType.Variable);

    /// <summary>One more mole, or two.</summary>
    public void EsciTalpa()
    {
        Sbuca();
        if (World.Random.NextSingle() < TwoMoles) Sbuca();
    }

    protected override void Started()
    {
        base.Started();
        gameView!.PlaceUIExitAtBottomCenter();
        intervalloTempo = intervalloTempoFacile;
        sogliaTempo = World.Random.Between(0, intervalloTempo.X);
        prossimoColore = World.Random.NextSingle() < .5f ? Player.RED : Player.BLUE;
    }

    protected override void Frame()
    {
        if (!canTap) return;
        timer += World.Clock.DeltaTime;
        if (timer < sogliaTempo) return;
        EsciTalpa();
        timer = 0;
        sogliaTempo = World.Random.Between(intervalloTempo.X, intervalloTempo.Y);
    }

    /// <summary>Nobody knows whose a finger on the glass is when two people play.</summary>
    private Player? WhoTouches(Tocco tocco) => tocco.seat switch
    {
        Seat.Red => Player.RED,
        Seat.Blue or null => Player.BLUE,
        _ => isVsComputer ? Player.RED : null,
    };

    private void Sbuca()
    {
        if (listaTalpeNascoste.Count == 0) return;
        if (prossimoColore == Player.RED) talpeRosseUscite++;
        else talpeBluUscite++;
        difficolta = Math.Clamp((float)talpeBluUscite / difficoltaMassima, 0, 1);
        intervalloTempo = Vector2.Lerp(intervalloTempoFacile, intervalloTempoDifficile, difficolta);
        BucaTalpa buca = listaTalpeNascoste.RandomElemento()!;
        buca.EsciTalpa(prossimoColore);
        WhackAMoleSounds.Earth.Knock(1);
        if (isVsComputer) AimBot(buca);
        prossimoColore = prossimoColore.Invert();
    }

    /// <summary>It has one finger: a second mole calls it away from the first.</summary>
    private void AimBot(BucaTalpa buca)
    {
        float strength = difficultyCalculated, wrong = float.Lerp(wrongHitPercentageByDifficulty.X, wrongHitPercentageByDifficulty.Y, Math.Clamp(strength, 0, 1));
        if (buca.coloreTalpa == Player.RED && World.Random.NextSingle() > wrong) return;
        (float sin, float cos) = MathF.SinCos(World.Random.NextSingle() * MathF.Tau);
        Vector2 error = new Vector2(cos, sin) * MathF.Sqrt(World.Random.NextSingle()) * raggioBuca * (1 - strength) * BotError;
        toccoCPU.SetPosizione(buca.Transform.Position + new Vector3(error, 0));
        VelmaroTween.DelayedCall(GameObject, toccoCPU.Tap, (1 - strength) * BotDelay + BotReaction);
    }

    private void GiveAway(Vector3 da, Player a)
    {
        VelmaroTween.Cancella(gift);
        gift.SetActive(true);
        gift.Transform.Position = da;
        VelmaroTween.Muovi(gift, new Vector3(scorePlaces[a == Player.RED ? 0 : 1], 0), .6f).SetCurvaAnimazione(CurvaAnimazione.Smooth()).SetOnComplete(() => gift.SetActive(false));
    }
}
