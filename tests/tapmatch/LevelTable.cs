using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Doravix.TapMatch;
using Harrowmint.Doravix.TapMatch.Levels.Model;
using Harrowmint.Doravix.TapMatch.Levels.View;
using Harrowmint.Shared.Models;

namespace Doravix.Games.TapMatch.Tests;

/// <summary>A level on the screen, and a finger that knows its solution.</summary>
internal sealed class LevelTable
{
    private readonly MatchTable table;

    public LevelTable(int levelNumber, Difficolta difficulty = Difficolta.Easy, int seed = 1, Preferences? preferences = null, IHubAds? ads = null)
    {
        table = new(TapMatchGame.Gioco, seed);
        if (preferences is not null) table.World.Provide(preferences);
        else GameUser.FindOrInitialize(TapMatchUser.GAME_ID).levelNumber = levelNumber;
        table.Match.ads = ads;
        Game = table.Open<TapMatchController>(difficulty);
    }

    public TapMatchController Game { get; }
    public LevelView View => Game.levelView;
    public Level Level => View.level!;
    public MatchController Match => table.Match;
    public World World => table.World;

    /// <summary>Waits until tiles can be tapped.</summary>
    public LevelTable Begin()
    {
        table.Until(() => Level.state == Level.State.Running && !View.inputBlocked);
        return this;
    }

    public void Wait(float seconds) => table.Wait(seconds);
    public void Until(Func<bool> condition) => table.Until(condition);
    public void Leave() => table.Leave();

    /// <summary>The board's tiles in an order that clears it.</summary>
    public Tile[] Solution => [.. Level.levelInitializer!.dealtTiles.Reverse().Where(Level.allTiles.Contains)];

    /// <summary>One finger for each tile, all lifted at once.</summary>
    public void Tap(params Tile[] tiles)
    {
        // Where they belong: they may still be on their way there.
        Finger[] fingers = [.. tiles.Select(tile => table.Press(View.contentChild.Transform.ToWorld(View.FindTileView(tile)!.targetPosition).AsVector2()))];
        World.Step();
        foreach (Finger finger in fingers) World.Input.Release(finger);
        World.Step();
    }

    /// <summary>Tiles with different icons that can be taken one after the other.</summary>
    public void TapDifferent(int count)
    {
        for (int i = 0; i < count; i++)
            Tap(Level.accessibleTiles.First(tile => Level.stack.tiles.All(other => other.iconNumber != tile.iconNumber)));
    }

    public void Press(Bottone button)
    {
        Finger finger = World.Input.Press(button.Get<UiBox>()!.ToScreen(default), FingerSource.Touch);
        World.Step();
        World.Input.Release(finger);
        World.Step();
    }
}
