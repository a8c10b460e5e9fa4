using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Shared.Utils;

namespace Doravix.Lab.Playing;

/// <summary>Any game of the collection, played in its hub as in the program, only without the menus.</summary>
internal sealed class HubGame(Gioco game) : IPlayable
{
    public string Id => game.id;
    public string Title => game.nome.GetStringaTradotta();
    public IReadOnlyList<PlayMode> Modes { get; } = game.isSingle ? [PlayMode.Bot] : [PlayMode.Two, PlayMode.Bot];

    public IMatch Start(World world, PlayMode mode, BotLevel level)
    {
        ThreadUtil.Initialize();
        Controller hub = HubTemplate.Create();
        hub.giocoSelezionato = game;
        if (mode == PlayMode.Two) hub.GiocoPlayerVSPlayer();
        else if (level == BotLevel.Online) hub.GiocoPlayerVSOnline();
        else hub.GiocoPlayerVSCPU((Difficolta)level);
        return hub.GameObject.Add(new HubMatch { Game = game, Hub = hub });
    }

    private sealed class HubMatch : Component, IMatch
    {
        private readonly List<(Seat Seat, int Seed)> waiting = [];

        public required Gioco Game { get; init; }
        public required Controller Hub { get; init; }

        public bool IsOver => Hub.esito is not null;
        public Seat Winner => Hub.vincitore?.ToSeat() ?? Doravix.Engine.Seat.None;
        public int PointsOf(Seat seat) => (int)Hub.PuntiMostrati(seat == Doravix.Engine.Seat.Red ? Giocatore.ROSSO : Giocatore.BLU);
        public void Seat(Seat seat, int seed) => waiting.Add((seat, seed));

        /// <summary>People sit down when the game is there.</summary>
        protected override void Frame()
        {
            if (!Hub.scenaAttiva.Exists() || Game.persona is null) return;
            foreach ((Seat seat, int seed) in waiting)
            {
                ScriptedPerson person = Game.persona();
                (person.Seat, person.Random) = (seat, new(seed));
                Hub.scenaAttiva.Add(person);
            }
            waiting.Clear();
        }
    }
}
