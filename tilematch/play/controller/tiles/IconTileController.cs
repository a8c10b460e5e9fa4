/*
 * Animates the two tiles of a solved pair, one PerformSolved call for each view. Both calls work
 * out the same midpoint from Level.lastSolvedPairTiles, so the halves meet without knowing of each
 * other. A delayed call then hands over to Meet, which lets the view drift off and fade. Only the
 * view of the causer plays the effect and the sound, so each comes once for a pair and the streak
 * rises by one.
 */
namespace Quillster.Mahjong.Game.Controller.Tiles;

/// <summary>Lets the two tiles of a solved pair meet in mid-air, where they clap together and burst.</summary>
public sealed class IconTileController : BaseController
{
    private const float Lift = 46, Apart = 46, MeetsAt = .42f, BowSeconds = .34f;

    /// <summary>Pairs that follow each other so quickly sound higher and higher.</summary>
    private const float StreakSeconds = 2.2f;
    private float lastPairAt = float.NegativeInfinity;
    private int streak;

    /// <param name="causer">The tile that completed the pair.</param>
    public void PerformSolved(TileView tileView, Tile causer, float duration)
    {
        Tile tile = tileView.tile;
        Tile? partner = Level.lastSolvedPairTiles is { } pair && pair.Contains(tile) ? pair[pair[0] == tile ? 1 : 0] : null;
        TileView? other = TileView.FindByTile(partner);
        // Without a view for the partner the tile uses its own place as the meeting point.
        Vector3 own = tileView.targetPosition, meeting = other is null ? own : (own + other.targetPosition) / 2;
        // The side is 1 for the right half and -1 for the left: from X 100 towards a partner at
        // 300 the middle is 200 and the side -1. In the same column the sign would be 0 for both,
        // so the causer goes right and the other left.
        float side = own.X != meeting.X ? MathF.Sign(own.X - meeting.X) : causer == tile ? 1 : -1, meets = duration * MeetsAt;

        // The last pair of a level bows to whoever solved it.
        float wait = Level.remainingTiles.Count == 0 ? BowSeconds : 0;
        if (wait > 0) VelmaroTween.Valore(tileView.GameObject, 0, 1, wait).SetOnUpdate((float t) => tileView.Transform.LocalAngle = -side * 16 * MathF.Sin(t * MathF.PI));
        tileView.SetSortingLayer(SortingLayers.LEVEL_ELEVATED);
        tileView.body.Stop();
        Flight.To(tileView, meeting with { X = meeting.X + side * Apart, Y = meeting.Y + Lift }, meets, Lift, Ease.In, wait);
        VelmaroTween.Valore(tileView.GameObject, 0, 1, meets).SetDelay(wait).SetOnUpdate((float t) => tileView.Transform.LocalAngle = side * 10 * t);
        // With a duration of 1 the flight takes 0.42, leaving 0.58 for Meet, or 0.24 when the bow
        // comes first.
        VelmaroTween.DelayedCall(tileView.GameObject, () => Meet(tileView, meeting + new Vector3(0, Lift, 0), side, duration - meets - wait, causer == tile), wait + meets);
    }

    private void Meet(TileView tileView, Vector3 place, float side, float left, bool isCauser)
    {
        if (isCauser)
        {
            GameObject effect = LevelView.PlayAnimation(Effects.PairMeets, 2)!;
            effect.Transform.LocalPosition = place;
            Sound();
        }
        // Short durations can leave nothing or less after the bow, so the ending gets at least
        // 0.15 seconds.
        float seconds = MathF.Max(left, .15f);
        Flight.To(tileView, place + new Vector3(side * 74, -24, 0), seconds, 30, Ease.Out);
        VelmaroTween.Scala(tileView.GameObject, .55f, seconds);
        VelmaroTween.Alpha(tileView.body.GameObject, 0, seconds * .8f).SetAgisceSuiChildren(true);
    }

    private void Sound()
    {
        // The first pair is infinitely far from the start value and gives 0; quick followers give
        // 1, 2 and so on.
        streak = Now - lastPairAt < StreakSeconds ? streak + 1 : 0;
        lastPairAt = Now;
        MahjongSounds.Pair.PlayStep(streak, 1);
    }
}
