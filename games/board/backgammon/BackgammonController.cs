using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Tabletop;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.Backgammon;

/// <summary>A match of backgammon on the screen: throw, play while the dice allow it, take back what you like, and hand over.</summary>
public sealed class BackgammonController : LevelController
{
    private readonly HashSet<int> selezionabili = [];
    private List<BackgammonPlay> mosse = [];
    private int? scelto;

    /// <summary>Counts what was begun, so that a turn that is about to pass stays when somebody takes a play back.</summary>
    private int azione;

    public required Turns turni { get; init; }
    public required Places<int> punti { get; init; }
    public required Lights luci { get; init; }
    public required PlaySigns segni { get; init; }
    public required WayArrows frecce { get; init; }
    public required BackgammonTable tavolo { get; init; }
    public required IReadOnlyDictionary<Player, BackgammonDice> dadi { get; init; }
    public required IReadOnlyDictionary<Player, BackgammonButtons> pulsanti { get; init; }
    public required Shout grido { get; init; }

    /// <summary>Seconds until the dice may be thrown, and that people have to see that nothing can be played.</summary>
    public float tempoTurno { get; init; } = .4f;
    public float tempoNessunaMossa { get; init; } = 1.3f;

    public BackgammonPosition Position { get; private set; } = new();

    /// <summary>The dice lie there and can be played.</summary>
    public bool HaTirato { get; private set; }
    public int? Scelto => scelto;

    private Player Io => turni.Current;
    private BackgammonButtons Pulsanti => pulsanti[Io];

    protected override void Started()
    {
        base.Started();
        tavolo.Deal(Position);
        punti.Pressed += Tocca;
        foreach (BackgammonButtons lato in pulsanti.Values)
        {
            lato.Rolled += Tira;
            lato.Undone += Annulla;
            lato.Completed += CambiaTurno;
            lato.BorneOff += () => Esegui(mosse.First(mossa => mossa.IsBearOff));
        }
    }

    protected override void Initialize()
    {
        base.Initialize();
        IniziaTurno(World.Random.Next(2) == 0 ? Player.RED : Player.BLUE);
    }

    private void IniziaTurno(Player player)
    {
        azione++;
        turni.Give(player);
        turni.After(tempoTurno, () =>
        {
            if (turni.IsBots) Tira();
            else
            {
                BackgammonButtons.Show(Pulsanti.Roll, true);
                punti.Offer([], Pulsanti.Roll);
                turni.Open();
            }
        });
    }

    private void Tira()
    {
        turni.Close();
        luci.Hide(Light.Last);
        Position.StartTurn(Io, World.Random.Next(1, 7), World.Random.Next(1, 7));
        dadi[Io].Throw(Position.Roll, () =>
        {
            HaTirato = true;
            Continua();
        });
    }

    private void CambiaTurno()
    {
        Ritira();
        HaTirato = false;
        dadi[Io].Clear();
        IniziaTurno(Io.Invert());
    }

    /// <summary>After the throw and after every play: what can be done now?</summary>
    private void Continua()
    {
        if (Position.IsBoardEmptyByPlayer(Io))
        {
            GameFinished(Io, 1);
            return;
        }
        bool isOver = Position.Roll.AllDicesUsed;
        mosse = Position.LoadPlays();
        if (turni.IsBots)
        {
            if (isOver) CambiaTurno();
            else if (mosse.Count == 0) Rinuncia();
            else Pensa();
            return;
        }
        BackgammonButtons.Show(Pulsanti.Undo, Position.CanUndo);
        BackgammonButtons.Show(Pulsanti.Complete, isOver);
        turni.Open();
        if (isOver) punti.Offer([], Pulsanti.Complete, Pulsanti.Undo);
        else if (mosse.Count == 0) Rinuncia();
        else if (Position.HasPieceOnBar) Scegli(Position.BarIndex);
        else MostraScelte();
    }

    /// <summary>Nothing can be played. The turn passes, unless somebody takes a play back meanwhile.</summary>
    private void Rinuncia()
    {
        grido.Say(BackgammonGame.Gioco.Testo("blocked"), tempoNessunaMossa - .3f);
        Sounds.Locked.Play();
        punti.Offer([], Pulsanti.Undo);
        int ora = ++azione;
        turni.After(tempoNessunaMossa, () =>
        {
            if (azione == ora) CambiaTurno();
        });
    }

    private void MostraScelte()
    {
        selezionabili.Clear();
        selezionabili.UnionWith(mosse.Select(mossa => mossa.OriginIndex));
        foreach (int point in selezionabili)
        {
            Vector3 place = tavolo.Top(point).Transform.LocalPosition;
            luci.Show(Light.Must, place);
            frecce.Show(place, BackgammonTable.WayFrom(point, Io));
        }
        punti.Offer(selezionabili, Pulsanti.Undo);
    }

    private void Tocca(int point)
    {
        if (!turni.IsOpen || !HaTirato) return;
        if (scelto is not null && mosse.Find(mossa => mossa.OriginIndex == scelto && !mossa.IsBearOff && mossa.DestinationIndex == point) is { } mossa) Esegui(mossa);
        else if (Position.HasPieceOnBar) return;
        else if (scelto == point) Lascia();
        else if (selezionabili.Contains(point)) Scegli(point);
    }

    private void Scegli(int point)
    {
        if (scelto is { } before) tavolo.Top(before).PutDown();
        segni.Hide();
        scelto = point;
        Sounds.Tap.Play();
        tavolo.Top(point).Lift();
        BackgammonPlay[] sue = [.. mosse.Where(mossa => mossa.OriginIndex == point)];
        foreach (BackgammonPlay mossa in sue)
            if (!mossa.IsBearOff) segni.Show(tavolo.Landing(mossa.DestinationIndex, Position.IsPilonAvailableForStealing(mossa.DestinationIndex)), mossa, Position.Roll, mossa.Steps.Skip(1).Any(Position.IsPilonAvailableForStealing));
        BackgammonButtons.Show(Pulsanti.Out, sue.Any(mossa => mossa.IsBearOff));
        punti.Offer(sue.Where(mossa => !mossa.IsBearOff).Select(mossa => mossa.DestinationIndex).Concat(selezionabili).Distinct(), Pulsanti.Out, Pulsanti.Undo);
    }

    private void Lascia()
    {
        if (scelto is { } before) tavolo.Top(before).PutDown();
        scelto = null;
        segni.Hide();
        BackgammonButtons.Show(Pulsanti.Out, false);
        punti.Offer(selezionabili, Pulsanti.Undo);
    }

    /// <summary>Takes everything away that offered a choice.</summary>
    private void Ritira()
    {
        azione++;
        turni.Close();
        if (scelto is { } before) tavolo.Top(before).PutDown();
        scelto = null;
        selezionabili.Clear();
        segni.Hide();
        luci.Hide(Light.Must);
        frecce.Hide();
        Pulsanti.HideAll();
        punti.Offer([]);
    }

    private void Esegui(BackgammonPlay mossa)
    {
        Ritira();
        int[] hits = Position.Execute(mossa);
        luci.Show(Light.Last, mossa.IsFromBar ? default : tavolo.Top(mossa.OriginIndex).Transform.LocalPosition);
        if (mossa.IsBearOff)
        {
            tavolo.BearOff(mossa.OriginIndex, Io, Fatto);
            IncreasePlayerScore(Io, 1, callVictoryCallbackAutomatically: false);
        }
        else Passo(0);

        void Passo(int i)
        {
            if (i + 1 == mossa.Steps.Length) Fatto();
            else tavolo.Step(mossa.Steps[i], mossa.Steps[i + 1], Io, hits.Contains(mossa.Steps[i + 1]), () => Passo(i + 1));
        }

        void Fatto()
        {
            if (!mossa.IsBearOff) luci.Show(Light.Last, tavolo.Top(mossa.DestinationIndex).Transform.LocalPosition);
            dadi[Io].Show(Position.Roll);
            Continua();
        }
    }

    private void Annulla()
    {
        Ritira();
        luci.Hide(Light.Last);
        if (Position.Undo() is not { } last)
        {
            Continua();
            return;
        }
        (BackgammonPlay mossa, int[] hits) = last;
        Sounds.Slide.Play();
        if (mossa.IsBearOff)
        {
            tavolo.ReturnFromTray(mossa.OriginIndex, Io, Fatto);
            DecreasePlayerScore(Io, 1, callVictoryCallbackAutomatically: false);
        }
        else Passo(mossa.Steps.Length - 1);

        void Passo(int i)
        {
            if (i == 0) Fatto();
            else tavolo.StepBack(mossa.Steps[i - 1], mossa.Steps[i], Io, hits.Contains(mossa.Steps[i]), () => Passo(i - 1));
        }

        void Fatto()
        {
            dadi[Io].Show(Position.Roll);
            Continua();
        }
    }

    private void Pensa()
    {
        CalculateDifficulty(DifficultyCalculationType.Variable);
        (int level, float strength) = (BackgammonBot.Level(difficultySetting), difficultyCalculated);
        turni.Think((random, _) => new BackgammonBot(level, strength, random).SelectPlay(Position)!, mossa =>
        {
            tavolo.Top(mossa.OriginIndex).Lift();
            turni.After(.2f, () => Esegui(mossa));
        });
    }
}
