/*
 * Passes the turn round four seats on a timer. Each tick asks Table for the next seat, sends the
 * change through Table to GameTurnManager, which was given the signs, and plays that seat's
 * particles. Two further views belong to the sticks, and Table tells them whether their player
 * takes part and is a bot. People and signs are built before the manager, and the manager before
 * the timer.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.NPlayers;

namespace Doravix.Lab.Gallery;

/// <summary>A table for four: signs tell whose turn it is, and sticks wait for whoever is no bot. This program itself only ever seats two.</summary>
internal sealed class TablePage : IGalleryPage
{
    private const float Turn = 1.6f;

    public string Name => "table";

    public void Build(World world)
    {
        new GameObject("eye") { Tag = Camera.MainTag }.Add(new Camera { HalfHeight = 9.6f, Background = Palette.Felt });
        var table = new GameObject("table").Add(new Table());
        Canvas canvas = Canvas.Create("seats");
        (Player Seat, Vector2 Place, Action<ArtKit> Draw)[] people =
        [
            (Player.RED, new(0, -420), k => k.Octopus(Palette.Red, Mood.Happy)), (Player.YELLOW, new(-360, 0), k => k.Octopus(Palette.Sun, Mood.Happy)),
            (Player.BLUE, new(0, 420), k => k.Octopus(Palette.Blue, Mood.Happy)), (Player.GREEN, new(360, 0), k => k.Octopus(Palette.Green, Mood.Happy)),
        ];
        var signs = new List<GameTurnView>();
        foreach ((Player seat, Vector2 place, Action<ArtKit> draw) in people)
        {
            // The name matters: the timer later finds the person by the same seat text.
            UiBox person = canvas.Child($"{seat}", new() { Offset = place, Size = new(260) });
            person.GameObject.Add(new Image { Picture = Picture.Figure($"table/{seat}", draw) });
            person.GameObject.Add(new ParticleEmitter { Particles = new() { Burst = 18, Size = (14, 30), Speed = (200, 500), Life = (.4f, .8f), Duration = .1f } });
            person.GameObject.Add(new ParticlePlayerWinner());
            UiBox holder = person.Child("sign", new() { Offset = new(0, 165), Size = new(150, 60) });
            // The sign starts inactive, while its GameTurnView sits on the holder, which stays
            // active and can therefore switch the sign on.
            UiBox sign = holder.GameObject.Child("turn", active: false).Add(new UiBox { Size = new(150, 60) });
            sign.GameObject.Add(new Image { Picture = Skin.Panel(150, 60, seat.GetColor32()) });
            sign.GameObject.Add(Transitions.Fade());
            sign.Child("text", new() { Size = new(140, 50), Offset = new(0, 3) }).GameObject
                .Add(new Label { Text = "GO!", Style = TextStyle.Title, Size = 36, Color = Palette.White });
            signs.Add(holder.GameObject.Add(new GameTurnView { player = seat, _turnObject = sign.GameObject }));
        }
        table.GameObject.Add(new GameTurnManager(signs));
        // The edge value serves as both anchor and pivot: 0 holds Red's stick to the bottom, 1
        // holds Blue's to the top.
        foreach ((Player player, Seat seat, float edge) in new[] { (Player.RED, Seat.Red, 0f), (Player.BLUE, Seat.Blue, 1f) })
        {
            JoystickMobile stick = Sticks.Crea(canvas, new() { Anchor = new(.5f, edge), Pivot = new(.5f, edge), Size = new(1080, 300) }, seat);
            // The view goes on a sibling of the stick, so it stays active even if the stick's own
            // object is switched off.
            stick.GameObject.Parent!.Child("stick").Add(new GameJoystickView { player = player, joystickMobile = stick });
        }
        // Green only seeds the cycle: the first tick, after 1.6 seconds, already moves on to the
        // seat that follows.
        Player now = Player.GREEN;
        table.GameObject.Add(new Again(Turn, () =>
        {
            now = table.GetNextPlayerInTurnCycle(now);
            table.ChangeTurn(now);
            canvas.GameObject.Find($"{now}")!.Need<ParticlePlayerWinner>().PlayWithPlayerColor(now);
        }));
    }

    /// <summary>Four people, of whom Blue is a bot.</summary>
    private sealed class Table : GameView
    {
        /// <summary>
        /// Excluding the two second seats leaves the four that have a person on the canvas.
        /// </summary>
        public override bool IsPlayerPlaying(Player player) => player is not (Player.RED2 or Player.BLUE2);
        public override bool IsPlayerBot(Player player) => player == Player.BLUE;
        /// <summary>
        /// Needs a living GameTurnManager; Build adds one before the timer can make its first call.
        /// </summary>
        public override void ChangeTurn(Player player) => GameTurnManager.Instance!.ChangeTurn(player);
        /// <summary>
        /// Nothing to do here, since the manager receives its signs as a list.
        /// </summary>
        public override void InitTurnView(GameTurnView gameTurnView) { }
        /// <summary>
        /// Red's stick is configured as playing and no bot, Blue's as playing and a bot.
        /// </summary>
        public override void InitGameJoystickView(GameJoystickView gameJoystickView) =>
            gameJoystickView.ConfigureJoystick(IsPlayerPlaying(gameJoystickView.player), IsPlayerBot(gameJoystickView.player));
    }
}
