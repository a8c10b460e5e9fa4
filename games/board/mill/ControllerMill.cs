using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Tabletop;
using Harrowmint.Doravix;
using Harrowmint.Doravix.Model;

namespace Harrowmint.NPlayers.Mill;

/// <summary>A match of mill on the screen. Stones are sheep; they can be tapped, dragged along the paths, or sent off by a flick.</summary>
public sealed class ControllerMill : LevelController
{
    private readonly Dictionary<int, Piece> pecore = [];
    private MillBot bot = null!;
    private MillDrag? drag;
    private Piece? portata;
    private int? scelta;

    public required Turns turni { get; init; }
    public required Places<int> punti { get; init; }
    public required BoardDrag dita { get; init; }
    public required Lights luci { get; init; }
    public required Windmill mulino { get; init; }

    /// <summary>The sheep beside the board, and where they and those that were taken stand.</summary>
    public required IReadOnlyDictionary<Player, MillPanel> pannelli { get; init; }

    public float tempoTurno { get; init; } = .2f;

    /// <summary>Between the steps of a turn of the bot.</summary>
    public float tempoBot { get; init; } = .35f;

    public MillMatch Match { get; private set; } = new(Player.RED);
    public int? Scelta => scelta;

    private Player Io => Match.CurrentPlayer;

    protected override void Started()
    {
        base.Started();
        bot = new(MillBot.Iterations(difficultySetting), new(World.Random.Next()));
        punti.Pressed += Tocca;
        dita.Began += Afferra;
        dita.Moved += Porta;
        dita.Flicked += Lancia;
        dita.Ended += Posa;
        foreach (MillPanel pannello in pannelli.Values) pannello.Spawn();
    }

    protected override void Initialize()
    {
        base.Initialize();
        Match = new(gameView!.GetNextStartingPlayer());
        IniziaTurno();
    }

    private void IniziaTurno()
    {
        turni.Give(Io);
        foreach (MillPanel pannello in pannelli.Values) pannello.Say(null);
        if (Match.Position.IsPlacing) pannelli[Io].Fetch();
        if (turni.IsBots) Pensa();
        else Apri();
    }

    /// <summary>Offers what the side to move can do now.</summary>
    private void Apri()
    {
        luci.Hide(Light.Goal, Light.Must, Light.Prize);
        MillPosition position = Match.Position;
        IEnumerable<int> choices;
        if (Match.RemoveMode)
        {
            choices = Points(position.RemovableStones(Io.Invert()));
            Spaventa(Mood.Shocked);
            foreach (int point in choices) luci.Show(Light.Prize, punti[point]);
            pannelli[Io].Say("take");
        }
        else if (position.IsPlacing)
        {
            choices = Points(position.EmptyPoints);
            pannelli[Io].Say("place");
        }
        else
        {
            choices = Points(position.Stones(Io)).Where(point => position.Targets(point, Io) != 0);
            foreach (int point in choices) luci.Show(Light.Must, punti[point]);
            if (position.CanFly(Io)) pannelli[Io].Say("fly");
        }
        punti.Offer(choices);
        turni.Open();
    }

    private void Tocca(int point)
    {
        if (!turni.IsOpen || point >= MillLayout.PointCount) return;
        if (Match.RemoveMode) Togli(point);
        else if (Match.Position.IsPlacing) Metti(point);
        else if (scelta is { } from && IsIn(Match.Position.Targets(from, Io), point)) Muovi(from, point);
        else if (scelta == point) Lascia();
        else
        {
            Scegli(point);
            if (scelta is null && IsIn(Match.Position.Stones(Io), point)) pecore[point].Refuse();
        }
    }

    private void Scegli(int point)
    {
        Lascia();
        uint targets = Match.Position.Targets(point, Io);
        if (!IsIn(Match.Position.Stones(Io), point) || targets == 0) return;
        scelta = point;
        Sounds.Tap.Play();
        pecore[point].Lift();
        luci.Hide(Light.Must);
        foreach (int target in Points(targets)) luci.Show(Light.Goal, punti[target]);
        punti.Offer(Points(targets | Match.Position.Stones(Io)));
    }

    private void Lascia()
    {
        if (scelta is not { } before) return;
        scelta = null;
        pecore[before].PutDown();
        Apri();
    }

    private void Afferra(Vector2 start)
    {
        if (!turni.IsOpen || Match.RemoveMode) return;
        if (Match.Position.IsPlacing)
        {
            if (!pannelli[Io].IsWaitingAt(start)) return;
            (portata, drag) = (pannelli[Io].Waiting, new(Match.Position, -1));
        }
        else
        {
            int point = Nearest(start);
            if (scelta != point) Scegli(point);
            if (scelta != point) return;
            (portata, drag) = (pecore[point], new(Match.Position, point));
        }
        portata!.Lift();
    }

    private void Porta(Vector2 finger)
    {
        if (drag is null) return;
        int before = drag.Target;
        portata!.Carry(new(drag.Follow(finger / MillTemplate.Step) * MillTemplate.Step, 0));
        if (drag.Target == before) return;
        luci.Hide(Light.Must);
        if (drag.Target >= 0) luci.Show(Light.Must, punti[drag.Target]);
    }

    /// <summary>A flick sends a sheep along its path, however short it was.</summary>
    private void Lancia(Vector2 start, Vector2 way)
    {
        if (drag is null || scelta is not { } from || drag.Target >= 0) return;
        (int x, int y) = MillDrag.WayOf(way);
        int next = MillLayout.Neighbour(from, x, y);
        if (next < 0 || !IsIn(Match.Position.EmptyPoints, next)) return;
        drag = null;
        Muovi(from, next);
    }

    private void Posa(bool isLifted)
    {
        if (drag is not { } ended) return;
        drag = null;
        luci.Hide(Light.Must);
        if (isLifted && turni.IsOpen && ended.Target >= 0)
        {
            if (scelta is { } from) Muovi(from, ended.Target);
            else Metti(ended.Target);
            return;
        }
        portata!.PutDown();
        if (scelta is { } home)
        {
            portata.Slide(punti[home]);
            Lascia();
        }
        else portata.Slide(pannelli[Io].WaitingPlace);
    }

    private void Metti(int point)
    {
        Player player = Io;
        if (!Match.Place(point)) return;
        Piece pecora = pecore[point] = pannelli[player].Send();
        Vai(pecora, point, hops: true, player);
    }

    private void Muovi(int from, int to)
    {
        Player player = Io;
        bool flies = Match.Position.CanFly(player);
        if (!Match.Move(from, to)) return;
        scelta = null;
        pecore.Remove(from, out Piece? pecora);
        pecore[to] = pecora!;
        Vai(pecora!, to, flies, player);
        luci.Show(Light.Last, punti[from]);
    }

    private void Vai(Piece pecora, int point, bool hops, Player player)
    {
        turni.Close();
        luci.Hide(Light.Goal, Light.Must, Light.Last);
        pecora.PutDown();
        pecora.Layer = 3 - MillLayout.Positions[point].Y;
        if (hops) pecora.Hop(punti[point], Arriva);
        else pecora.Slide(punti[point], Arriva, .24f);

        void Arriva()
        {
            MillSounds.Hooves.Play(player == Player.RED ? 1 : 1.12f, .06f, .7f);
            pecora.Squash();
            luci.Show(Light.Last, punti[point]);
            if (Match.MillsMade(player) > GetPlayerScore(player)) ChiudiMulino(point, player);
            else Continua(player);
        }
    }

    /// <summary>The sails whirl and the three hop one after the other.</summary>
    private void ChiudiMulino(int point, Player player)
    {
        IncreasePlayerScore(player, 1, callVictoryCallbackAutomatically: false);
        mulino.Spin();
        Moment.Round(punti.InWorld(point), player.ToGiocatore());
        uint stones = Match.Position.Stones(player);
        foreach (uint line in MillLayout.Lines.Where(line => IsIn(line, point) && (line & ~stones) == 0))
            foreach ((int i, int one) in Points(line).Index())
            {
                pecore[one].Cheer(.1f + .12f * i);
                turni.After(.28f + .12f * i, () => Sounds.Point.PlayStep(i, .3f));
            }
        turni.After(.5f, () => Continua(player));
    }

    private void Togli(int point)
    {
        Player player = Io;
        if (!IsIn(Match.Position.RemovableStones(player.Invert()), point))
        {
            pecore.GetValueOrDefault(point)?.Refuse();
            return;
        }
        Spaventa(Mood.Happy);
        Match.Remove(point);
        turni.Close();
        luci.Hide(Light.Prize);
        pecore.Remove(point, out Piece? presa);
        presa!.Picture = MillArt.Sheep(player.Invert(), Mood.Sad);
        MillSounds.Baa.Play(player == Player.RED ? 1.1f : 1, .05f);
        pannelli[player].Take(presa);
        Continua(player);
    }

    /// <summary>Those that can be taken know it.</summary>
    private void Spaventa(Mood mood)
    {
        Player prey = Io.Invert();
        foreach (int point in Points(Match.Position.RemovableStones(prey))) pecore[point].Picture = MillArt.Sheep(prey, mood);
    }

    private void Continua(Player player)
    {
        if (Match.IsFinished) Finisci();
        else if (Match.RemoveMode && !turni.IsBots) Apri();
        else if (!Match.RemoveMode) turni.After(tempoTurno, IniziaTurno);
    }

    private void Finisci()
    {
        if (Match.Winner is not { } winner)
        {
            foreach (Player player in pannelli.Keys) scores.Set(player, 0L);
            GameFinished(1);
            return;
        }
        foreach ((int i, int point) in Points(Match.Position.Stones(winner)).Index()) pecore[point].Cheer(.1f * i);
        GameFinished(winner, 1.4f);
    }

    /// <summary>The bot plays its whole turn in steps that can be followed.</summary>
    private void Pensa()
    {
        MillPosition position = Match.Position;
        turni.Think((_, _) => bot.GetMove(position), move =>
        {
            if (move.From >= 0) pecore[move.From].Lift();
            turni.After(tempoBot, () =>
            {
                if (move.From < 0) Metti(move.To);
                else Muovi(move.From, move.To);
                if (move.Remove >= 0) turni.After(tempoBot + 1, () => Togli(move.Remove));
            });
        });
    }

    private int Nearest(Vector2 place) =>
        Enumerable.Range(0, MillLayout.PointCount).MinBy(point => Vector2.DistanceSquared(punti[point].AsVector2(), place));

    private static bool IsIn(uint points, int point) => (points & 1u << point) != 0;

    private static IEnumerable<int> Points(uint points)
    {
        while (points != 0) yield return MillLayout.TakeLowest(ref points);
    }
}
