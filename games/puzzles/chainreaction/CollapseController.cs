/*
 * Runs the match from the first grains to the last owner. BeginTurn opens the board to a person or
 * schedules the bot, and both ways lead to OnBoardSpaceTouched, which places or feeds a piece and
 * starts ChangePlayerRoutine. That routine waits until expandingList is empty, then ends the match
 * or begins the next turn. Feeding may start ExpandPieceRoutine, whose grains feed the neighbours
 * in turn, so a chain is a set of routines that share this list. The current player stays the same
 * throughout, and all its bursts play for that player.
 */
using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Tabletop;
using Harrowmint.Doravix;
using Harrowmint.Doravix.Model;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.NPlayers.Collapse;

/// <summary>
/// Each turn feeds one of one's own pieces. With four grains it bursts into its neighbours, which may burst in turn and change their owner.
/// Bursts run side by side, each in its own routine; the turn passes when the last one has ended.
/// </summary>
public sealed class CollapseController : LevelController
{
    /// <summary>So many bursts in one turn are worth a cheer.</summary>
    private const int GreatChain = 6;
    /// <summary>
    /// One short of Full, so a single feed makes it burst.
    /// </summary>
    private const int FirstPiece = 3;
    private const float SecondsToBurst = .5f, SecondsAfterBurst = .5f, CheerPause = .03f, Force = .45f;
    /// <summary>
    /// The second list keeps the order in which players went out, which CompleteMatch turns into
    /// ranks.
    /// </summary>
    private readonly List<Player> playersWithFirstPiece = [], playersThatLost = [];

    // A space may be in it more than once.
    private readonly List<CollapseBoardSpace> expandingList = [];
    private CollapseCPU? gameCPU;
    private Places<CollapseBoardSpace> places = null!;
    private int burstsInTurn;

    public required CollapseBoardLayout boardLayout { get; init; }
    public required GameObject board { get; init; }
    public required Turns turns { get; init; }

    /// <summary>Popcorn that flies from each burst.</summary>
    public required ParticleEmitter crumbs { get; init; }

    public required Shout shout { get; init; }

    /// <summary>Seconds of a flight from space to space: less than half a second, or the turn would pass too early.</summary>
    public required float expandAnimationDuration { get; init; }
    public required Curve expandAnimationEase { get; init; }

    /// <summary>Seconds before the bot plays, least and most.</summary>
    public required Vector2 delayToStartTurnCPU { get; init; }

    /// <summary>Row by row from the upper left.</summary>
    public IReadOnlyList<CollapseBoardSpace> BoardSpaces { get; private set; } = [];
    /// <summary>
    /// A player's first move needs an empty space, and later ones a piece of their own; a rival's
    /// piece can never be chosen.
    /// </summary>
    public bool CanPlay(CollapseBoardSpace space) =>
        playersWithFirstPiece.Contains(turns.Current) ? space.GetPiecePlayerValid() == turns.Current : space.PieceIsEmpty;

    protected override void Started()
    {
        base.Started();
        List<CollapseBoardSpace> spaces = boardLayout.ConstructBoardLayout(board);
        BoardSpaces = spaces;
        places = Places<CollapseBoardSpace>.Add(board, spaces.Select(space => (space, space.Transform.LocalPosition.AsVector2())), boardLayout.HalfSpacing);
        // Releases during a chain or the bot's turn are dropped, because only BeginTurn opens the
        // turn, and only for a person.
        places.Released += space =>
        {
            if (turns.IsOpen) OnBoardSpaceTouched(space);
        };
        if (isVsComputer) gameCPU = new(spaces, difficultySetting, difficultyCalculatedInverse, World.Random);
        // Comes last, since BeginTurn reads the spaces, the places and the bot set up above.
        gameView!.ShowPlayerStartSelection(BeginTurn);
    }

    private void BeginTurn(Player player)
    {
        burstsInTurn = 0;
        turns.Give(player);
        if (turns.IsBots)
        {
            // The bot chooses when the delay is over, and its choice passes the same CanPlay check
            // as a person's.
            turns.After(World.Random.Between(delayToStartTurnCPU.X, delayToStartTurnCPU.Y), () =>
                OnBoardSpaceTouched(playersWithFirstPiece.Contains(player) ? gameCPU!.SelectBoardSpaceToPlay() : gameCPU!.SortFirstBoardSpaceToPlay()));
            return;
        }
        places.Offer(BoardSpaces.Where(CanPlay));
        turns.Open();
    }

    private void OnBoardSpaceTouched(CollapseBoardSpace? space)
    {
        if (space is null || !CanPlay(space)) return;
        turns.Close();
        // Must be read before CreateFirstBoardPiece adds the player to the list. The end is not
        // checked after a first grain, because the opening one stands alone on the board and would
        // count as a win.
        bool isFirst = !playersWithFirstPiece.Contains(turns.Current);
        if (isFirst) CreateFirstBoardPiece(space, turns.Current);
        else UpgradeBoardPiece(space);
        foreach (CollapseBoardSpace other in BoardSpaces) other.DisableHighlight();
        // Started after the feed, so that a burst is already in expandingList when the routine
        // first looks.
        Run(ChangePlayerRoutine(checkEndgame: !isFirst));
    }

    private void CreateFirstBoardPiece(CollapseBoardSpace space, Player player)
    {
        playersWithFirstPiece.Add(player);
        space.ConnectPiece(CollapseBoardPiece.Create(board, space.Transform.LocalPosition), player, FirstPiece);
        Sounds.Plop.Play();
    }

    /// <summary>Every grain that leaves a piece full starts a burst, also one that comes while it is about to burst already.</summary>
    private void UpgradeBoardPiece(CollapseBoardSpace space)
    {
        // Uses the number before the feed: the factor is 1.15 for one grain and 1.45 for three.
        Sounds.WoodPlace.Knock(Force, 1 + .15f * space.PieceNumber);
        space.UpgradePiece();
        if (!space.PieceIsReadyToExpand) return;
        expandingList.Add(space);
        Run(ExpandPieceRoutine(space, turns.Current));
    }

    /// <summary>
    /// With a flight of .3 seconds, a piece filled at 0 bursts at .5 and its grains land at .8.
    /// Neighbours that they fill enter the list then, before this space leaves it at 1.0, so the
    /// list never runs empty within a chain.
    /// </summary>
    private IEnumerator ExpandPieceRoutine(CollapseBoardSpace space, Player player)
    {
        yield return Wait.Seconds(SecondsToBurst);
        space.DestroyPiece();
        ShowBurst(space, player);
        foreach (CollapseBoardSpace near in space.SpacesConnected)
        {
            // An empty neighbour owns the grain from the moment it is thrown, so another burst
            // finds it occupied. An occupied one gets its grain only on landing.
            if (near.PieceIsEmpty) near.ConnectPiece(Throw(space, near, player, isAbove: false), player, 1);
            else Run(UpgradeBoardPieceOnExpansionRoutine(space, near, player));
        }
        yield return Wait.Seconds(SecondsAfterBurst);
        // Removes one entry only; a second burst of the same space still holds its own.
        expandingList.Remove(space);
        if (BoardIsCompletedByPlayer() is { } winner) CompleteMatch(winner);
    }

    private IEnumerator UpgradeBoardPieceOnExpansionRoutine(CollapseBoardSpace from, CollapseBoardSpace to, Player player)
    {
        CollapseBoardPiece grain = Throw(from, to, player, isAbove: true);
        yield return Wait.Seconds(expandAnimationDuration);
        // The flying grain was only for show; the piece lying there takes the count.
        grain.GameObject.Destroy();
        // The owner changes before the feed, so a blue piece of two becomes a red one of three,
        // and a blue three bursts for red.
        if (to.GetPiecePlayerValid() != player) StealBoardPiece(to, player);
        UpgradeBoardPiece(to);
    }

    private CollapseBoardPiece Throw(CollapseBoardSpace from, CollapseBoardSpace to, Player player, bool isAbove)
    {
        CollapseBoardPiece grain = CollapseBoardPiece.Create(board, from.Transform.LocalPosition);
        grain.Show(player, 1);
        grain.AnimatePieceToBoardSpace(to.Transform.LocalPosition, expandAnimationDuration, expandAnimationEase, isAbove);
        return grain;
    }

    private void StealBoardPiece(CollapseBoardSpace space, Player newPlayer)
    {
        Player? previous = space.GetPiecePlayerValid();
        space.StealPiece(newPlayer);
        Sounds.Squeak.Knock(Force, newPlayer == Player.RED ? 1 : 1.2f);
        ChangePlayersScores();
        // There is no previous owner if the piece burst during the flight. A player without pieces
        // can't be robbed again, so nobody is added twice.
        if (previous is { } loser && !BoardContainsPiecesOfPlayer(loser)) playersThatLost.Add(loser);
    }

    private void ShowBurst(CollapseBoardSpace space, Player player)
    {
        Vector2 place = space.Transform.Position2;
        VFXManager.Instance.EsplosioneFrontView(TipoImpatto.Radiale, new(place, 0), player.ToColor(), 3.4f * boardLayout.HalfSpacing / Impatto.Width,
            ChainReactionTemplate.BurstOrder);
        crumbs.Transform.Position2 = place;
        crumbs.Play();
        // The sound takes the count before this burst, starting at 0, and the test below takes it
        // afterwards. Testing for equality gives one cheer per turn, at the sixth burst.
        Sounds.Pop.PlayStep(burstsInTurn++, .75f);
        if (burstsInTurn != GreatChain) return;
        Moment.Round(place, player.ToGiocatore(), Sounds.Cheer);
        shout.Say(ChainReactionGame.Gioco.TextOf("great"));
    }

    private IEnumerator ChangePlayerRoutine(bool checkEndgame)
    {
        yield return Wait.Until(() => expandingList.Count == 0);
        ChangePlayersScores();
        Player next = gameView!.GetNextPlayerInTurnCycle(turns.Current);
        if (checkEndgame)
        {
            // Checked before the loop below, which needs somebody in the cycle who still has
            // pieces in order to end.
            if (BoardIsCompletedByPlayer() is { } winner)
            {
                CompleteMatch(winner);
                yield break;
            }
            while (playersThatLost.Contains(next)) next = gameView.GetNextPlayerInTurnCycle(next);
        }
        foreach (CollapseBoardSpace space in BoardSpaces) space.HighlightSpaceOfPlayer(next);
        BeginTurn(next);
    }

    private bool BoardContainsPiecesOfPlayer(Player player) => BoardSpaces.Any(space => space.GetPiecePlayerValid() == player);

    /// <summary>The only one who has pieces, if there is only one.</summary>
    private Player? BoardIsCompletedByPlayer()
    {
        Player[] left = [.. Enum.GetValues<Player>().Where(BoardContainsPiecesOfPlayer)];
        // An empty board gives null too, so it has no winner.
        return left.Length == 1 ? left[0] : null;
    }

    /// <summary>Points are pieces.</summary>
    private void ChangePlayersScores()
    {
        // Victory callbacks stay off, as the match ends through CompleteMatch and not through a
        // score.
        foreach (Player player in gameView!.GetPlayersPlaying())
            UpdatePlayerScore(player, BoardSpaces.Count(space => space.GetPiecePlayerValid() == player), callVictoryCallbackAutomatically: false, victoryScreenDelay: 0);
    }

    /// <summary>May come in the middle of a chain, which stops then.</summary>
    private void CompleteMatch(Player winner)
    {
        ChangePlayersScores();
        // Added after the piece counts: the first to go out gets 0, the next 1, so those who
        // lasted longer rank higher.
        foreach ((int rank, Player loser) in playersThatLost.Index())
            IncreasePlayerScore(loser, rank, callVictoryCallbackAutomatically: false, victoryScreenDelay: 0);
        // Also ends the routine that would pass the turn, and bursts still waiting, which could
        // otherwise complete the match again.
        StopAllRoutines();
        foreach ((int i, CollapseBoardSpace space) in BoardSpaces.Where(space => space.GetPiecePlayerValid() == winner).Index()) space.Cheer(i * CheerPause);
        GameFinished(1);
    }
}
