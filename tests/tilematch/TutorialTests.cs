/*
 * Checks which tutorials react to which event of the game. One test fires Tutorial.Trigger and
 * collects the names that the static OnTriggered event reports; the others ask single tutorials
 * through GetsActivatedBy. Tutorials, map and boosters are reached through static members, so a
 * test first sets the state that its question depends on.
 */
using Quillster.Mahjong.Shared.Model.Tutorials;

namespace Doravix.TileMatch.Tests;

public sealed class TutorialTests : ModelTest
{
    [Fact]
    public void Only_the_first_two_levels_of_the_map_start_a_tutorial_by_themselves()
    {
        var started = new List<TutorialName>();
        Tutorial.OnTriggered += (tutorial, _, _) => started.Add(tutorial.name);

        foreach (int number in Enumerable.Range(1, MapModel.LEVELS_COUNT)) Tutorial.Trigger(TutorialTrigger.EnterLevel, Enter(number));
        // This level is numbered 1 like the one that starts Welcome, yet it must add nothing to
        // the list.
        Tutorial.Trigger(TutorialTrigger.EnterLevel, new EnterLevelTutorialParameters(new("Lab", 1, """{ "layers": [], "goals": [] }""")));
        Tutorial.disabled = true;
        Tutorial.Trigger(TutorialTrigger.EnterLevel, Enter(1));
        // Switched back before the next trigger, whose silence would otherwise prove nothing about
        // the first map load.
        Tutorial.disabled = false;
        Services.levelNumber = 1;
        Tutorial.Trigger(TutorialTrigger.FirstMapLoad);

        Assert.Equal([TutorialName.Welcome, TutorialName.FreeTiles], started);
    }

    [Fact]
    public void Each_level_that_brings_something_new_has_its_tutorial()
    {
        // Tuples sort by level number first, then by tutorial. Level 4 answers yes for GoalMoves
        // here, though firing the same event in the test above does not report it: being activated
        // by a trigger is not enough to start by itself.
        var found = Enum.GetValues<TutorialName>().SelectMany(name => Enumerable.Range(1, MapModel.LEVELS_COUNT)
            .Where(number => Tutorial.FindByName(name).GetsActivatedBy(TutorialTrigger.EnterLevel, Enter(number))).Select(number => (number, name))).Order();

        Assert.Equal(
        [
            (1, TutorialName.Welcome), (2, TutorialName.FreeTiles), (4, TutorialName.GoalMoves), (6, TutorialName.MovesBomb), (12, TutorialName.HammerPowerUp),
            (15, TutorialName.GoalTime), (21, TutorialName.LockTiles), (38, TutorialName.RocketPowerUp), (41, TutorialName.IceTile), (47, TutorialName.SingleTileSwitchBack),
            (61, TutorialName.ViralSpawnTile), (81, TutorialName.FogTile), (101, TutorialName.EnclosedTiles), (121, TutorialName.MovesChangerTile),
        ], found);
    }

    [Theory]
    [InlineData(TutorialName.FirstBomb, "PlayPopup", 6, true)]
    [InlineData(TutorialName.FirstBomb, "PlayPopup", 7, false)]
    [InlineData(TutorialName.FirstBomb, "LostPopup", 6, false)]
    [InlineData(TutorialName.FirstChest, "OpenChestPopup", 11, true)]
    [InlineData(TutorialName.PowerUps, "PlayPopup", 24, true)]
    public void Popups_call_tutorials_at_a_place_of_the_map(TutorialName name, string popup, int mapLevel, bool starts)
    {
        // The popup's name carries no level, so the place on the map has to be set first.
        // FirstBomb needs both to fit: PlayPopup at 6 starts it, PlayPopup at 7 and LostPopup at 6
        // do not.
        MapModel.instance.currentLevelNumberUncapped = mapLevel;

        Assert.Equal(starts, Tutorial.FindByName(name).GetsActivatedBy(TutorialTrigger.OpenPopup, new OpenPopupTutorialParameters(popup)));
    }

    [Fact]
    public void A_booster_is_introduced_while_it_is_new()
    {
        Booster magnet = Booster.FindByName(BoosterName.Magnet)!, chick = Booster.FindByName(BoosterName.Moves)!;
        Assert.False(Greets(magnet));
        // Both become new, so only the booster itself can explain why Magnet is greeted and Moves
        // is not.
        magnet.isNew = chick.isNew = true;
        Assert.True(Greets(magnet));
        Assert.False(Greets(chick));

        static bool Greets(Booster booster) =>
            Tutorial.FindByName(TutorialName.BoosterFirstTime).GetsActivatedBy(TutorialTrigger.BombModeActivated, new BombModeActivatedTutorialParameters(booster));
    }

    /// <summary>
    /// The same small board under every number, so the answers in a loop over the levels differ by
    /// number alone.
    /// </summary>
    private static EnterLevelTutorialParameters Enter(int number) => new(Board.Create(number, ["s1 _ s1"]));
}
