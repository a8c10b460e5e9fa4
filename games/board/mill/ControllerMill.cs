/*
 * Runs a match of mill by turning taps, drags, flicks and the bot's answers into changes of Match
 * and then showing them. BeginTurn hands the turn to Open, which offers a person the possible
 * points, or to Think, which asks the bot. Both ways end in Put, Move or Remove, which let Match
 * decide first and then update the flock. Walk closes the input until the sheep arrives; from
 * there CloseMill and GoOn lead to a removal, the next turn or Finish. The flock has to mirror the
 * stones of Match.Position at each step.
 */
using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Tabletop;
using Harrowmint.Doravix;
using Harrowmint.Doravix.Model;

namespace Harrowmint.NPlayers.Mill;

/// <summary>A match of mill on the screen. Stones are sheep; they can be tapped, dragged along the paths, or sent off by a flick.</summary>
public sealed class ControllerMill : LevelController
{
    /// <summary>
    /// Keyed by point. An entry is added, moved or dropped only after Match has taken the change,
    /// because other methods index it directly with the points of the position's stones.
    /// </summary>
    private readonly Dictionary<int, Piece> flock = [];
    private MillBot bot = null!;
    /// <summary>
    /// Not null only while a finger carries a sheep. The field carried keeps its last value
    /// afterwards, so drag is the one to test.
    /// </summary>
    private MillDrag? drag;
    private Piece? carried;
    /// <summary>
    /// The point of the mover's lifted sheep. It stays null while stones are being placed, which is
    /// how SetDown tells a placement from a move.
    /// </summary>
    private int? choice;

    public required Turns turns { get; init; }
    public required Places<int> punti { get; init; }
    public required BoardDrag fingers { get; init; }
    public required Lights lights { get; init; }
    public required Windmill mill { get; init; }

    /// <summary>The sheep beside the board, and where they and those that were taken stand.</summary>
    public required IReadOnlyDictionary<Player, MillPanel> panels { get; init; }

    public float turnTime { get; init; } = .2f;

    /// <summary>Between the steps of a turn of the bot.</summary>
    public float tempoBot { get; init; } = .35f;

    public MillMatch Match { get; private set; } = new(Player.RED);
    public int? Scelta => choice;

    /// <summary>
    /// Follows Match, so it can change the moment a move is accepted. Methods that still need the
    /// old player afterwards copy it first.
    /// </summary>
    private Player Mover => Match.CurrentPlayer;

    protected override void Started()
    {
        base.Started();
        bot = new(MillBot.Iterations(difficultySetting), new(World.Random.Next()));
        punti.Pressed += Tap;
        fingers.Began += Grab;
        fingers.Moved += Carry;
        fingers.Flicked += Fling;
        fingers.Ended += SetDown;
        foreach (MillPanel panel in panels.Values) panel.Spawn();
    }

    protected override void Initialize()
    {
        base.Initialize();
        Match = new(gameView!.GetNextStartingPlayer());
        BeginTurn();
    }

    /// <summary>
    /// The turn is given before IsBots is asked, so that the answer concerns the new mover.
    /// </summary>
    private void BeginTurn()
    {
        turns.Give(Mover);
        foreach (MillPanel panel in panels.Values) panel.Say(null);
        if (Match.Position.IsPlacing) panels[Mover].Fetch();
        if (turns.IsBots) Think();
        else Open();
    }

    /// <summary>Offers what the side to move can do now.</summary>
    private void Open()
    {
        // The remove mode is tested before the placing phase, since a mill can also be closed
        // while stones are still being placed.
        lights.Hide(Light.Goal, Light.Must, Light.Prize);
        MillPosition position = Match.Position;
        IEnumerable<int> choices;
        if (Match.RemoveMode)
        {
            choices = Points(position.RemovableStones(Mover.Invert()));
            Scare(Mood.Shocked);
            foreach (int point in choices) lights.Show(Light.Prize, punti[point]);
            panels[Mover].Say("take");
        }
        else if (position.IsPlacing)
        {
            choices = Points(position.EmptyPoints);
            panels[Mover].Say("place");
        }
        else
        {
            // A stone that is blocked on all sides is not offered.
            choices = Points(position.Stones(Mover)).Where(point => position.Targets(point, Mover) != 0);
            foreach (int point in choices) lights.Show(Light.Must, punti[point]);
            if (position.CanFly(Mover)) panels[Mover].Say("fly");
        }
        punti.Offer(choices);
        turns.Open();
    }

    private void Tap(int point)
    {
        // Places numbered from PointCount upwards are not points of the board and would not fit
        // the bit masks used below.
        if (!turns.IsOpen || point >= MillLayout.PointCount || !punti.Counts(point)) return;
        if (Match.RemoveMode) Remove(point);
        else if (Match.Position.IsPlacing) Put(point);
        else if (choice is { } from && IsIn(Match.Position.Targets(from, Mover), point)) Move(from, point);
        else if (choice == point) Release();
        else
        {
            // Choose leaves choice null for an own sheep that cannot move, and that sheep then
            // refuses. A tap on an empty point that is no target merely drops the earlier choice.
            Choose(point);
            if (choice is null && IsIn(Match.Position.Stones(Mover), point)) flock[point].Refuse();
        }
    }

    private void Choose(int point)
    {
        // The earlier sheep is put down first. Release calls Open, which resets lights and offers,
        // so the new ones have to be set after it.
        Release();
        uint targets = Match.Position.Targets(point, Mover);
        if (!IsIn(Match.Position.Stones(Mover), point) || targets == 0) return;
        choice = point;
        Sounds.Tap.Play();
        flock[point].Lift();
        lights.Hide(Light.Must);
        foreach (int target in Points(targets)) lights.Show(Light.Goal, punti[target]);
        // The mover's other stones stay on offer, so that the choice can be changed without
        // cancelling it first.
        punti.Offer(Points(targets | Match.Position.Stones(Mover)));
    }

    private void Release()
    {
        if (choice is not { } before) return;
        // Cleared before Open so that the offers are made with nothing chosen.
        choice = null;
        flock[before].PutDown();
        Open();
    }

    /// <summary>
    /// Returns whether a drag begins. While placing, only the sheep waiting beside the board can be
    /// taken, and -1 marks a drag that starts at no point.
    /// </summary>
    private bool Grab(Vector2 start)
    {
        if (!turns.IsOpen || Match.RemoveMode) return false;
        if (Match.Position.IsPlacing)
        {
            if (!panels[Mover].IsWaitingAt(start)) return false;
            (carried, drag) = (panels[Mover].Waiting, new(Match.Position, -1));
        }
        else
        {
            if (!punti.TryFind(start, out int point) || point >= MillLayout.PointCount) return false;
            // A sheep already chosen by a tap is kept; any other goes through Choose, and if that
            // turns it down there is no drag.
            if (choice != point) Choose(point);
            if (choice != point) return false;
            (carried, drag) = (flock[point], new(Match.Position, point));
        }
        carried!.Lift();
        return true;
    }

    private void Carry(Vector2 finger)
    {
        if (drag is null) return;
        int before = drag.Target;
        // MillDrag reckons in steps of the grid, so the finger is divided by Step on the way in
        // and the result multiplied on the way out.
        carried!.Carry(new(drag.Follow(finger / MillTemplate.Step) * MillTemplate.Step, 0));
        // The lights change only when the target does, not with each movement of the finger.
        if (drag.Target == before) return;
        lights.Hide(Light.Must);
        if (drag.Target >= 0) lights.Show(Light.Must, punti[drag.Target]);
    }

    /// <summary>A flick sends a sheep along its path, however short it was.</summary>
    private void Fling(Vector2 start, Vector2 way)
    {
        // Applies only to a chosen sheep that has not reached a target; with a target, SetDown
        // makes the move.
        if (drag is null || choice is not { } from || drag.Target >= 0) return;
        (int x, int y) = MillDrag.WayOf(way);
        int next = MillLayout.Neighbour(from, x, y);
        if (next < 0 || !IsIn(Match.Position.EmptyPoints, next)) return;
        // Cleared before the move, so that a SetDown that follows returns at once and does not
        // slide the sheep home.
        drag = null;
        Move(from, next);
    }

    private void SetDown(bool isLifted)
    {
        if (drag is not { } ended) return;
        drag = null;
        lights.Hide(Light.Must);
        // An interrupted drag, a closed turn or a missing target sends the sheep back to where it
        // came from.
        if (isLifted && turns.IsOpen && ended.Target >= 0)
        {
            if (choice is { } from) Move(from, ended.Target);
            else Put(ended.Target);
            return;
        }
        carried!.PutDown();
        if (choice is { } home)
        {
            carried.Slide(punti[home]);
            Release();
        }
        else carried.Slide(panels[Mover].WaitingPlace);
    }

    private void Put(int point)
    {
        // Taken before Place, which may pass the turn on.
        Player player = Mover;
        if (!Match.Place(point)) return;
        Piece sheep = flock[point] = panels[player].Send();
        Walk(sheep, point, hops: true, player);
    }

    private void Move(int from, int to)
    {
        Player player = Mover;
        // Asked of the position before the move, as it decides whether this move hops or slides.
        bool flies = Match.Position.CanFly(player);
        if (!Match.Move(from, to)) return;
        // The sheep leaves this point, so a later Release must not look it up there.
        choice = null;
        flock.Remove(from, out Piece? sheep);
        flock[to] = sheep!;
        Walk(sheep!, to, flies, player);
        // Has to follow Walk, which puts out the Last lights. Arrive then adds the destination, so
        // both ends of the move are lit.
        lights.Show(Light.Last, punti[from]);
    }

    private void Walk(Piece sheep, int point, bool hops, Player player)
    {
        turns.Close();
        lights.Hide(Light.Goal, Light.Must, Light.Last);
        sheep.PutDown();
        // A lower Y gives a higher layer: Y = 3 gets 0 and Y = -3 gets 6.
        sheep.Layer = 3 - MillLayout.Positions[point].Y;
        if (hops) sheep.Hop(punti[point], Arrive);
        else sheep.Slide(punti[point], Arrive, .24f);

        void Arrive()
        {
            MillSounds.Hooves.Play(player == Player.RED ? 1 : 1.12f, .06f, .7f);
            sheep.Squash();
            lights.Show(Light.Last, punti[point]);
            // The score counts the mills already celebrated. With two mills made and a score of 1,
            // this move has closed one.
            if (Match.MillsMade(player) > GetPlayerScore(player)) CloseMill(point, player);
            else GoOn(player);
        }
    }

    /// <summary>The sails whirl and the three hop one after the other.</summary>
    private void CloseMill(int point, Player player)
    {
        // The victory callback is held back because GoOn decides, from Match, whether the game is
        // over.
        IncreasePlayerScore(player, 1, callVictoryCallbackAutomatically: false);
        mill.Spin();
        Moment.Round(punti.InWorld(point), player.ToGiocatore());
        uint stones = Match.Position.Stones(player);
        // A line counts if it contains the point and none of its points lacks a stone of the
        // player. One move can complete more than one.
        foreach (uint line in MillLayout.Lines.Where(line => IsIn(line, point) && (line & ~stones) == 0))
            foreach ((int i, int one) in Points(line).Index())
            {
                // For i = 0, 1, 2 the hops start after .1, .22 and .34, and the notes follow at
                // .28, .40 and .52.
                flock[one].Cheer(.1f + .12f * i);
                turns.After(.28f + .12f * i, () => Sounds.Point.PlayStep(i, .45f));
            }
        turns.After(.5f, () => GoOn(player));
    }

    private void Remove(int point)
    {
        Player player = Mover;
        if (!IsIn(Match.Position.RemovableStones(player.Invert()), point))
        {
            flock.GetValueOrDefault(point)?.Refuse();
            return;
        }
        // Has to come before Match.Remove, because Scare works from the current mover and the
        // stones that can be taken now. The taken sheep gets its sad picture afterwards.
        Scare(Mood.Happy);
        Match.Remove(point);
        turns.Close();
        lights.Hide(Light.Prize);
        flock.Remove(point, out Piece? taken);
        taken!.Picture = MillArt.Sheep(player.Invert(), Mood.Sad);
        MillSounds.Baa.Play(player == Player.RED ? 1.1f : 1, .05f);
        panels[player].Take(taken);
        GoOn(player);
    }

    /// <summary>Those that can be taken know it.</summary>
    private void Scare(Mood mood)
    {
        Player prey = Mover.Invert();
        foreach (int point in Points(Match.Position.RemovableStones(prey))) flock[point].Picture = MillArt.Sheep(prey, mood);
    }

    private void GoOn(Player player)
    {
        // When a bot has a stone to take, no branch runs: Think has already scheduled the removal,
        // and Remove comes back here.
        if (Match.IsFinished) Finish();
        else if (Match.RemoveMode && !turns.IsBots) Open();
        else if (!Match.RemoveMode) turns.After(turnTime, BeginTurn);
    }

    private void Finish()
    {
        // Without a winner the match is a draw, and the mills counted so far are wiped from the
        // scores.
        if (Match.Winner is not { } winner)
        {
            foreach (Player player in panels.Keys) scores.Set(player, 0L);
            GameFinished(1);
            return;
        }
        foreach ((int i, int point) in Points(Match.Position.Stones(winner)).Index()) flock[point].Cheer(.1f * i);
        GameFinished(winner, 1.4f);
    }

    /// <summary>The bot plays its whole turn in steps that can be followed.</summary>
    private void Think()
    {
        MillPosition position = Match.Position;
        // A negative From means a stone is placed, and a negative Remove that none is taken.
        turns.Think((_, _) => bot.GetMove(position), move =>
        {
            if (move.From >= 0) flock[move.From].Lift();
            turns.After(tempoBot, () =>
            {
                if (move.From < 0) Put(move.To);
                else Move(move.From, move.To);
                // Remove needs the sheep to have arrived and the mill to be celebrated. By default
                // the wait is 1.35, against .24 for a slide and .5 in CloseMill.
                if (move.Remove >= 0) turns.After(tempoBot + 1, () => Remove(move.Remove));
            });
        });
    }

    /// <summary>
    /// The shift binds before the &amp;. C# uses only the low five bits of the shift count, so 32
    /// would test bit 0 and -1 bit 31; callers rule out such points first.
    /// </summary>
    private static bool IsIn(uint points, int point) => (points & 1u << point) != 0;

    /// <summary>
    /// Yields the lowest point first. The mask is a copy, so emptying it leaves the caller's value
    /// alone, and each enumeration starts from the full mask.
    /// </summary>
    private static IEnumerable<int> Points(uint points)
    {
        while (points != 0) yield return MillLayout.TakeLowest(ref points);
    }
}
