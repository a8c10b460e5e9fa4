using Harrowmint.Doravix.TapMatch.Levels.Model;

namespace Harrowmint.TileMatch;

/// <summary>Deals for the game's own stack, whatever size a level file asks for.</summary>
public sealed class GameLevelInitializer(TileSet tileSet, Random random) : LevelInitializer(tileSet, random)
{
    protected override int GetAdjustedMaxStackSize(int maxStackSize) => LevelStack.SIZE;
}
