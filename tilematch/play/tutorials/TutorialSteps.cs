/*
 * Maps each TutorialName to its ordered steps: the key of a text, a routine that draws on a
 * TutorialStage, and flags for a low bubble and a button. TutorialTemplate.Add turns the array of
 * one name into step objects and runs each Show routine while building them. TutorialView then
 * finds a step by its place in the array plus one, so reordering entries renumbers the steps.
 * Drawing calls chain on one stage and their order matters: On, Over and Marked land at the latest
 * place set, and InShade tints what has been put down since the last Tile.
 */
using Quillster.Mahjong.Shared.Model.Tutorials;

namespace Quillster.Mahjong.Tutorials.View;

/// <summary>What each tutorial says and shows.</summary>
internal static class TutorialSteps
{
    /// <summary>
    /// Indexes into IconSets.Mahjong, so two tiles with the same index show a pair. Apple is 0 and
    /// still draws a picture, because Tile leaves its face bare only below 0, as with the default
    /// of -1.
    /// </summary>
    private const int Apple = 0, Star = 2, Frog = 4, Other = 6;
    /// <summary>
    /// Differs from Star above only in case: this is a picture to hand to Thing, while Star is an
    /// index to hand to Tile.
    /// </summary>
    private static readonly Picture star = SpecialArt.FloorItem(0, isAwake: true);
    /// <summary>
    /// Shared by RocketPowerUp and HorizontalBomb. It has to stand above All: static initialisers
    /// run from top to bottom, and All copies this reference into its arrays at once, so further
    /// down it would still be null there. Each Over covers the tile named just before it, at x -20,
    /// 130 and 280.
    /// </summary>
    private static readonly TutorialStep sweepsRow = new("tellRow", static s => s.Thing(-240, BoosterArt.Bomb(BoosterName.Horizontal))
        .Tile(-20, Apple).Over(SpecialArt.Reach).Tile(130, Star).Over(SpecialArt.Reach).Tile(280, Frog).Over(SpecialArt.Reach));

    /// <summary>
    /// Add reads this by key, so a missing name throws, while the empty array of ShowMap gives a
    /// view without steps. The four Welcome entries have to match the constants Greeting to
    /// SecondPair in WelcomeTutorialView. ViralSpawnTile and Stars each need a step with HasButton,
    /// because their views wire the button they find among their children.
    /// </summary>
    public static IReadOnlyDictionary<TutorialName, TutorialStep[]> All { get; } = new Dictionary<TutorialName, TutorialStep[]>
    {
        [TutorialName.Welcome] = [new("welcome1"), new("welcome2", ShowPair), new("welcome3", IsLow: true), new("welcome4", IsLow: true)],
        [TutorialName.FreeTiles] = [new("free1", ShowPair), new("free2", ShowSides), new("free3", ShowTop)],
        [TutorialName.GoalMoves] = [new("tellMoves", static s => s.Tile(-230, Apple).Tile(-70, Apple).Thing(140, SpecialArt.Footprint).Sign(270, Glyph.Minus, Palette.Pink))],
        [TutorialName.MovesBomb] =
            [new("tellFootprints", static s => s.Thing(-150, BoosterArt.Bomb(BoosterName.Moves)).Tile(150, Star).Marked(SpecialArt.Footprint))],
        [TutorialName.HammerPowerUp] = [new("tellHammer", static s => s.Thing(-150, BoosterArt.Bomb(BoosterName.Hammer)).Tile(150, Frog).Over(SpecialArt.Reach))],
        [TutorialName.GoalTime] = [new("tellTime", static s => s.Thing(0, SpecialArt.Clock))],
        [TutorialName.LockTiles] =
        [
            new("tellLock", static s => s.Tile(0, faces: SpecialArt.LockFaces).Over(SpecialArt.LockLamps(LockTile.MAX_REMAINING))),
            new("tellKey", static s => s.Tile(-110, Apple, SpecialArt.KeyFaces).Marked(SpecialArt.Key).Tile(110, Apple, SpecialArt.KeyFaces).Marked(SpecialArt.Key)),
        ],
        [TutorialName.RocketPowerUp] = [sweepsRow],
        [TutorialName.IceTile] =
            [new("tellIce", static s => s.Tile(-75, Star).Tile(75, Apple).Over(SpecialArt.IceCap(isLeft: true)).Over(SpecialArt.IceCap(isLeft: false)).InShade())],
        [TutorialName.SingleTileSwitchBack] =
        [
            new("tellLonely", static s => s.Tile(-110, faces: SpecialArt.SingleFaces).On(SpecialArt.Single(isFree: true))
                .Tile(110, faces: SpecialArt.SingleFaces).On(SpecialArt.Single(isFree: false))),
        ],
        [TutorialName.ViralSpawnTile] =
        [
            new("tellSlime", static s => ShowSlime(s, -130).Tile(130, Apple, SpecialArt.ViralFaces).Over(SpecialArt.SlimeRim), HasButton: true),
            new("tellSlimes", static s => ShowSlime(ShowSlime(s, -110), 110)),
        ],
        [TutorialName.FogTile] = [new("tellFog", static s => s.Tile(-110).On(SpecialArt.Fog(isActivated: false), 88).Tile(110, Frog))],
        [TutorialName.EnclosedTiles] = [new("tellFence", static s => s.Tile(-110, Apple, SpecialArt.EnclosedFaces).Over(SpecialArt.Fence).Tile(110, Apple))],
        [TutorialName.MovesChangerTile] =
        [
            new("tellChanger", static s => s.Tile(-110, Star, SpecialArt.ChangerFaces(gives: true)).Marked(SpecialArt.ChangerBadge(gives: true))
                .Tile(110, Star, SpecialArt.ChangerFaces(gives: false)).Marked(SpecialArt.ChangerBadge(gives: false))),
        ],
        [TutorialName.Birds] = [new("tellFloor", static s => s.Thing(0, SpecialArt.FloorItem(1, isAwake: true)))],
        [TutorialName.HorizontalBomb] = [sweepsRow],
        [TutorialName.MultiTile] = [new("tellWrapped", static s => s.Tile(-110, Apple, SpecialArt.MultiFaces(2)).Over(SpecialArt.Wrapping(2)).Tile(110, Apple))],
        [TutorialName.Stars] = [new("tellStars", static s => s.Thing(-190, star).Thing(0, star).Thing(190, star), HasButton: true)],
        [TutorialName.BoosterFirstTime] = [new("tellAim", static s => s.Thing(-150, BoosterArt.Bomb(BoosterName.Magnet)).Tile(150, Other).Over(SpecialArt.Reach))],
        [TutorialName.BoosterUpgrade] = [new("tellGrown", static s => s.Thing(0, BoosterArt.Animal(BoosterName.Moves, 2)))],
        [TutorialName.FirstBomb] =
        [
            new("tellAnimals", static s => s.Tile(-230, faces: SpecialArt.BoosterFaces).On(BoosterArt.Animal(BoosterName.Moves), 84)
                .Tile(-70, faces: SpecialArt.BoosterFaces).On(BoosterArt.Animal(BoosterName.Moves), 84).Thing(190, BoosterArt.Bomb(BoosterName.Moves))),
        ],
        [TutorialName.FirstChest] =
            [new("tellCards", static s => s.Thing(-150, BoosterArt.Animal(BoosterName.Horizontal), 100).Thing(130, BoosterArt.Animal(BoosterName.Horizontal, 3)))],
        [TutorialName.PowerUps] = [new("tellPowerUps", static s => s.Thing(-130, BoosterArt.Bomb(BoosterName.Hammer)).Thing(130, BoosterArt.Bomb(BoosterName.Joker)))],
        [TutorialName.ShowMap] = [],
    };

    /// <summary>Two of a kind.</summary>
    private static void ShowPair(TutorialStage s) => s.Tile(-160, Apple).Tile(160, Apple).Sign(0, Glyph.Heart, Palette.Pink);

    /// <summary>Shut in between two others, and with a side open.</summary>
    private static void ShowSides(TutorialStage s) => s.Tile(-310, Star).Tile(-166, Apple).InShade().Tile(-22, Frog).Sign(-166, Glyph.Close, Palette.Pink, -100)
        .Tile(190, Apple).Tile(334, Other).Sign(190, Glyph.Check, Palette.Green, -100);

    /// <summary>Nothing may lie on top.</summary>
    private static void ShowTop(TutorialStage s) => s.Tile(-200, Apple, y: -26).InShade().Tile(-140, Star, y: 44).Sign(-250, Glyph.Close, Palette.Pink, -100)
        .Tile(200, Apple).Sign(200, Glyph.Check, Palette.Green, -100);

    /// <summary>
    /// Returns the stage, unlike the helpers above, so that a caller can draw on: in tellSlimes the
    /// inner call puts one at -110 and hands the same stage to the outer call for 110.
    /// </summary>
    private static TutorialStage ShowSlime(TutorialStage s, float x) => s.Tile(x, faces: SpecialArt.SpawnFaces).On(SpecialArt.ViralShot, 84);
}
