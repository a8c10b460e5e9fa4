/*
 * Lets the lab play a Gioco through the hub's own Controller. Start makes a hub, selects the game,
 * starts it in the mode asked for and adds a HubMatch to the hub's object. From then on HubMatch
 * looks at the hub in each frame: it finds the level, notes when play begins and seats the people
 * who were asked for. Winner, points and end are read from the hub on demand, not stored.
 */
using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Packages.Countries;
using Harrowmint.Shared.NPlayers;
using Harrowmint.Shared.Utils;

namespace Doravix.Lab.Playing;

/// <summary>Any game of the collection, played in its hub as in the program, only without the menus.</summary>
internal sealed class HubGame(Gioco game) : IPlayable
{
    public string Id => game.id;
    public string Title => game.nome.GetStringaTradotta();
    /// <summary>
    /// The last part of the name of the assembly that holds the header's drawing code, in lower
    /// case: A.B.Cards gives cards.
    /// </summary>
    public string Family { get; } = game.immagineHeader.Method.Module.Assembly.GetName().Name!.Split('.')[^1].ToLowerInvariant();
    public Gioco Descriptor => game;
    public IReadOnlyList<PlayMode> Modes { get; } = game.isSingle ? [PlayMode.Bot] : [PlayMode.Two, PlayMode.Bot];
    public IReadOnlyList<BotLevel> Levels { get; } = [.. Enum.GetValues<BotLevel>().Where(level => level != BotLevel.Online || game.supportsOnlineMode)];

    public IMatch Start(World world, PlayMode mode, BotLevel level)
    {
        if (!Levels.Contains(level)) throw new ArgumentException($"{Id} has no level {level}.");
        ThreadUtil.Initialize();
        Controller hub = HubTemplate.Create();
        hub.giocoSelezionato = game;
        // A bot level other than Online is cast to Difficolta by its number, so the order of
        // BotLevel matters.
        if (mode == PlayMode.Two) hub.GiocoPlayerVSPlayer();
        else if (level == BotLevel.Online)
        {
            CountriesManager.instance!.UpdateCountryRival();
            hub.GiocoPlayerVSOnline();
        }
        else hub.GiocoPlayerVSCPU((Difficolta)level);
        return hub.GameObject.Add(new HubMatch { Game = game, Hub = hub });
    }

    private sealed class HubMatch : Component, IMatch
    {
        /// <summary>
        /// Seat only queues people here, as the level may not exist yet; Frame seats them.
        /// </summary>
        private readonly List<(Seat Seat, int Seed, float Slowness)> waiting = [];
        private LevelBase? level;

        public required Gioco Game { get; init; }
        public required Controller Hub { get; init; }

        public bool HasBegun => Hub.phase >= MatchPhase.Playing && level is not null && !Hub.cooldown.isPlaying;
        public double BeganAt { get; private set; }
        public bool HasTurns => Hub.ShownTurn is not null;
        public bool IsOver => End != MatchEnd.Stuck;
        /// <summary>
        /// Without a winner in the hub, a match that was left goes to Blue, as Red is the one who
        /// gave up; a draw or a running match gives None.
        /// </summary>
        public Seat Winner => Hub.winner?.ToSeat() ?? (End == MatchEnd.Left ? Doravix.Engine.Seat.Blue : Doravix.Engine.Seat.None);

        /// <summary>
        /// With a goal of 5, 5:3 ends as Goal and 3:2 as Rules. Without an outcome, phase Closing
        /// or None means Left, but only once the level has been found.
        /// </summary>
        public MatchEnd End =>
            Hub.outcome is null ? level is not null && Hub.phase is MatchPhase.Closing or MatchPhase.None ? MatchEnd.Left : MatchEnd.Stuck
            : Goal > 0 && Math.Max(PointsOf(Doravix.Engine.Seat.Red), PointsOf(Doravix.Engine.Seat.Blue)) >= Goal ? MatchEnd.Goal : MatchEnd.Rules;

        private int Goal => level switch { ControllerLivello old => old.punteggioPerVincere, LevelController game => game.scoreToWin, _ => 0 };

        public int PointsOf(Seat seat) => (int)Hub.ShownPoints(seat == Doravix.Engine.Seat.Red ? Giocatore.ROSSO : Giocatore.BLU);
        public void Seat(Seat seat, int seed, float slowness) => waiting.Add((seat, seed, slowness));

        /// <summary>People sit down when the game is there.</summary>
        protected override void Frame()
        {
            if (!Hub.scenaAttiva.Exists()) return;
            // Searched again in each frame until it is found, even while it is inactive.
            level ??= Hub.scenaAttiva.GetInChildren<LevelBase>(includeInactive: true);
            if (BeganAt == 0 && HasBegun) BeganAt = World.Clock.UnscaledTime;
            if (Game.persona is null) return;
            foreach ((Seat seat, int seed, float slowness) in waiting) Game.persona().SitDown(Hub.scenaAttiva, seat, seed).Slowness = slowness;
            waiting.Clear();
        }
    }
}
