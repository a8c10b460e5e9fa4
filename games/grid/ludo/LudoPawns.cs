/*
 * Shows the pawns of the rules as pieces, one Piece for each Pawn, and plays out moves that
 * LudoMatch has already made. Deal comes first, since it fills the pieces and keeps the board that
 * the other methods look places up on. Move follows the path of the LudoMove; at its end Arrive
 * makes room on the square and, after a capture, lets Crush send the victims to bed. The done
 * callback runs once, after the last of this, and hands control back to the caller.
 */
using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Tabletop;
using Harrowmint.Doravix;
using Harrowmint.Doravix.Model;

namespace Harrowmint.NPlayers.Ludo;

/// <summary>The pawns in the garden: asleep until they may move, stepping from stone to stone, or sent back to bed.</summary>
public sealed class LudoPawns : Component
{
    private const float Size = 1.14f, StepSeconds = .13f, GetUpSeconds = .4f, ShiftSeconds = .12f, FlatSeconds = .32f, HomeSeconds = .62f, HomeHeight = 3;
    private static readonly Player[] sides = [Player.RED, Player.BLUE];
    private readonly Dictionary<Pawn, Piece> pieces = [];
    /// <summary>
    /// Null until Deal has run.
    /// </summary>
    private LudoBoard board = null!;

    /// <summary>Puts everybody to bed.</summary>
    public void Deal(LudoBoard rules)
    {
        board = rules;
        foreach (Player player in sides)
            foreach ((int i, Pawn pawn) in board.GetPawns(player).Index())
            {
                // The pillow number is the pawn's position in GetPawns, the same one that PlaceOf
                // looks up when a pawn goes back to bed.
                Piece piece = Piece.Add(GameObject, LudoArt.Pawn(player, Mood.Sleepy), Size, new(LudoLayout.Pillow(player, i), 0));
                piece.Looks = [LudoArt.Pawn(player, Mood.Happy), LudoArt.Pawn(player, Mood.Joy), LudoArt.Pawn(player, Mood.Shocked), LudoArt.Flat(player)];
                pieces[pawn] = piece;
            }
    }

    /// <summary>The middle of the square or the pillow where the rules have it.</summary>
    public Vector2 PlaceOf(Pawn pawn) =>
        pawn.Square is { } square ? PlaceOf(square) : LudoLayout.Pillow(pawn.Player, board.GetPawns(pawn.Player).Index().First(other => other.Item == pawn).Index);

    /// <summary>Those that may move open their eyes.</summary>
    public void Wake(IEnumerable<Pawn> live)
    {
        foreach (Pawn pawn in live)
        {
            pieces[pawn].Picture = LudoArt.Pawn(pawn.Player, Mood.Happy);
            pieces[pawn].Squash();
        }
    }

    /// <summary>Whoever sleeps on shakes its head.</summary>
    public void Refuse(Pawn pawn) => pieces[pawn].Refuse();

    /// <summary>
    /// Resets every piece, not just those that Wake opened, so it also ends the happy look of the
    /// pawn that moved.
    /// </summary>
    public void Sleep()
    {
        foreach ((Pawn pawn, Piece piece) in pieces) piece.Picture = LudoArt.Pawn(pawn.Player, Mood.Sleepy);
    }

    /// <summary>Shows a move that the rules have made already.</summary>
    public void Move(Pawn pawn, LudoMove move, Square? left, Action done)
    {
        Piece piece = pieces[pawn];
        piece.Picture = LudoArt.Pawn(pawn.Player, Mood.Happy);
        // The mover has already left this square in the rules, so those who remain spread out for
        // their new number and nobody is left out.
        if (left is not null) Share(left, null);
        // A path has at least one square: the start for a pawn that wakes, or one for each step.
        // Captured pawns are already off the goal, so they take no share of the room there.
        Square goal = move.Path[^1];
        (Vector2 shift, float scale) = LudoLayout.Share(goal.Pawns.Index().First(other => other.Item == pawn).Index, goal.Pawns.Count);
        // One pawn keeps full size, two shrink to .82 and more to .68.
        VelmaroTween.Scala(piece.GameObject, scale, ShiftSeconds);
        // A pawn from its pillow makes a single hop to the start, whatever the path length would
        // be for a six.
        if (left is null)
        {
            Sounds.Spring.Play(1.2f, volume: .5f);
            piece.Hop(At(goal, shift), Arrive, GetUpSeconds, 1.4f);
            return;
        }
        for (int i = 0; i < move.Path.Count; i++)
        {
            // Only the last hop aims at the pawn's share of the square; the others land in the
            // middle. The callback runs later and the loop variable keeps changing, so it uses the
            // copy in step.
            bool isLast = i == move.Path.Count - 1;
            (int step, Vector3 place) = (i, At(move.Path[i], isLast ? shift : default));
            piece.Hop(place, () =>
            {
                Sort(piece);
                Sounds.WoodPlace.PlayStep(step, .45f);
                if (isLast) Arrive();
            }, StepSeconds, .4f);
        }

        void Arrive()
        {
            Sort(piece);
            piece.Squash();
            // The mover is left out because its last hop already ended at its shifted place.
            Share(goal, pawn);
            if (move.Killed.Count == 0) done();
            else Crush(move.Killed, pawn.Player, done);
        }
    }

    public void Cheer(Pawn pawn)
    {
        Piece piece = pieces[pawn];
        piece.Picture = LudoArt.Pawn(pawn.Player, Mood.Joy);
        for (int i = 0; i < 3; i++) piece.Cheer(i * .36f);
    }

    /// <summary>Squashed flat for a moment, then back to bed in a high arc.</summary>
    private void Crush(IReadOnlyList<Pawn> victims, Player hitter, Action done)
    {
        // Shared by the callbacks of all victims, and done waits for the last landing: with two
        // victims it goes 2, 1, 0. The caller passes at least one victim.
        int flying = victims.Count;
        Moment.Round(pieces[victims[0]].Transform.Position2, hitter.ToGiocatore(), Sounds.Thud);
        foreach (Pawn victim in victims)
        {
            Piece piece = pieces[victim];
            piece.Picture = LudoArt.Flat(victim.Player);
            VelmaroTween.DelayedCall(piece.GameObject, () =>
            {
                Sounds.Spring.Play();
                piece.Picture = LudoArt.Pawn(victim.Player, Mood.Shocked);
                piece.Turn(720, HomeSeconds);
                VelmaroTween.Scala(piece.GameObject, 1, ShiftSeconds);
                // The rules have already cleared the victim's square, so PlaceOf gives its pillow.
                piece.Hop(new(PlaceOf(victim), 0), () =>
                {
                    piece.Layer = 0;
                    piece.Squash();
                    piece.Picture = LudoArt.Pawn(victim.Player, Mood.Sleepy);
                    Sounds.Puff.Play();
                    if (--flying == 0) done();
                }, HomeSeconds, HomeHeight);
            }, FlatSeconds);
        }
    }

    /// <summary>Those who stand on a square make room for each other.</summary>
    private void Share(Square square, Pawn? except)
    {
        // The index still counts the pawn that is skipped, so the others keep their own places:
        // with two on the square and the second skipped, the first slides to -.2.
        foreach ((int i, Pawn pawn) in square.Pawns.Index())
        {
            if (pawn == except) continue;
            (Vector2 shift, float scale) = LudoLayout.Share(i, square.Pawns.Count);
            VelmaroTween.Scala(pieces[pawn].GameObject, scale, ShiftSeconds);
            pieces[pawn].Slide(At(square, shift), () => Sort(pieces[pawn]), ShiftSeconds);
        }
    }

    private Vector3 At(Square square, Vector2 shift) => new(PlaceOf(square) + shift, 0);

    /// <summary>
    /// The index alone is not enough, since home squares count 0 to 5 and the loop has those
    /// numbers too; membership of the loop decides. Home squares carry a colour.
    /// </summary>
    private Vector2 PlaceOf(Square square) => board.Loop.Contains(square) ? LudoLayout.Loop[square.Index] : LudoLayout.Home(square.Colour!.Value, square.Index);

    /// <summary>Whoever stands lower stands in front.</summary>
    private static void Sort(Piece piece) => piece.Layer = (int)((LudoLayout.Loop[LudoBoard.LoopLength - 2].Y - piece.Transform.LocalPosition.Y) * -2.5f);
}
