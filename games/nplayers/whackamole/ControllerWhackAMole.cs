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
    private const float BotError = 1.5f, BotDelay = 1.5f, BotReaction = .2f, BurstSize = .3f, TwoMoles = .5f;
    private const int ImpactOrder = 100;
    private Player nextSide;
    private float timer, pause;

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
    public void Colpisci(Tocco touch)
    {
        if (!canTap) return;
        Vector3 place = touch.posizioneWorld;
        Player? who = WhoTouches(touch);
        hammers[(who ?? (place.Y < 0 ? Player.RED : Player.BLUE)) == Player.RED ? 0 : 1].Colpisci(place.AsVector2());
        if (Colpito(place) is { } hole)
        {
            bool isWrong = who is { } player && hole.coloreTalpa != player;
            hole.Colpita(salutes: isWrong);
            if (isWrong) GiveAway(place, hole.coloreTalpa);
            VFXManager.Instance.EsplosioneFrontView(TipoImpatto.Radiale, place, hole.coloreTalpa.GetColor(), BurstSize, ImpactOrder);
            return;
        }
        WhackAMoleSounds.Mancato.Play(1, .1f, .7f);
        VFXManager.Instance.EsplosioneFrontView(TipoImpatto.Radiale, place, new(0, 0, 0), BurstSize, ImpactOrder);
    }

    /// <summary>The hole at a place, if its mole is out. Where two overlap, the first one alone counts.</summary>
    public BucaTalpa? Colpito(Vector3 place)
    {
        foreach (BucaTalpa hole in buche)
            if (Vector3.Distance(hole.Transform.Position, place) <= raggioBuca) return hole.IsFuori() ? hole : null;
        return null;
    }

    public void Punto(Player player) => IncreasePlayerScore(player, 1, true, null, 1, DifficultyCalculationType.Variable);

    /// <summary>One more mole, or two.</summary>
    public void EsciTalpa()
    {
        SendMole();
        if (World.Random.NextSingle() < TwoMoles) SendMole();
    }

    protected override void Started()
    {
        base.Started();
        gameView!.PlaceUIExitAtBottomCenter();
        intervalloTempo = intervalloTempoFacile;
        pause = World.Random.Between(0, intervalloTempo.X);
        nextSide = World.Random.NextSingle() < .5f ? Player.RED : Player.BLUE;
    }

    protected override void Frame()
    {
        if (!canTap) return;
        timer += World.Clock.DeltaTime;
        if (timer < pause) return;
        EsciTalpa();
        timer = 0;
        pause = World.Random.Between(intervalloTempo.X, intervalloTempo.Y);
    }

    /// <summary>Nobody knows whose a finger on the glass is when two people play.</summary>
    private Player? WhoTouches(Tocco touch) => touch.seat switch
    {
        Seat.Red => Player.RED,
        Seat.Blue or null => Player.BLUE,
        _ => isVsComputer ? Player.RED : null,
    };

    private void SendMole()
    {
        if (listaTalpeNascoste.Count == 0) return;
        if (nextSide == Player.RED) talpeRosseUscite++;
        else talpeBluUscite++;
        difficolta = Math.Clamp((float)talpeBluUscite / difficoltaMassima, 0, 1);
        intervalloTempo = Vector2.Lerp(intervalloTempoFacile, intervalloTempoDifficile, difficolta);
        BucaTalpa hole = listaTalpeNascoste.RandomElemento()!;
        hole.EsciTalpa(nextSide);
        WhackAMoleSounds.Earth.Knock(1);
        if (isVsComputer) AimBot(hole);
        nextSide = nextSide.Invert();
    }

    /// <summary>It has one finger: a second mole calls it away from the first.</summary>
    private void AimBot(BucaTalpa hole)
    {
        float strength = difficultyCalculated, wrong = float.Lerp(wrongHitPercentageByDifficulty.X, wrongHitPercentageByDifficulty.Y, Math.Clamp(strength, 0, 1));
        if (hole.coloreTalpa == Player.RED && World.Random.NextSingle() > wrong) return;
        (float sin, float cos) = MathF.SinCos(World.Random.NextSingle() * MathF.Tau);
        Vector2 error = new Vector2(cos, sin) * MathF.Sqrt(World.Random.NextSingle()) * raggioBuca * (1 - strength) * BotError;
        toccoCPU.SetPosizione(hole.Transform.Position + new Vector3(error, 0));
        VelmaroTween.DelayedCall(GameObject, toccoCPU.Tap, (1 - strength) * BotDelay + BotReaction);
    }

    private void GiveAway(Vector3 from, Player receiver)
    {
        VelmaroTween.Cancella(gift);
        gift.SetActive(true);
        gift.Transform.Position = from;
        Vector3 place = new(scorePlaces[receiver == Player.RED ? 0 : 1], 0);
        VelmaroTween.Muovi(gift, place, .6f).SetCurvaAnimazione(CurvaAnimazione.Smooth()).SetOnComplete(() => gift.SetActive(false));
    }
}
