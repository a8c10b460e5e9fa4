/*
 * Describes the tile game to the rest of the program: one Gioco holds its id, switches, number of
 * levels and looks. MahjongTemplate.Build puts a match together, MahjongPerson plays it by script,
 * and three drawing methods paint the header and the tutorial out of slabs made by Tile.
 */
namespace Harrowmint.NPlayers.Mahjong;

public static class MahjongGame
{
    /// <summary>
    /// persona is a factory and not an instance, because a MahjongPerson remembers half a pair
    /// between its turns.
    /// </summary>
    public static readonly Gioco Gioco = new()
    {
        id = MahjongController.GAME_ID,
        template = MahjongTemplate.Build,
        isSingle = true,
        skipDifficulty = true,
        skipWinAnimation = true,
        showMenuNextLevel = true,
        levels = MapModel.LEVELS_COUNT,
        excludeFromTournament = true,
        usesEsc = true,
        immagineHeader = DrawHeader,
        tutorial = [DrawPair, DrawFree],
        coloreSfondoGioco = Palette.Night,
        backgroundPattern = Pattern.Waves,
        persona = () => new MahjongPerson(),
    };

    private static void DrawHeader(ArtKit k)
    {
        Tile(k, -74, 18, 42, Icons.Ghost, -10);
        Tile(k, 74, 18, 42, Icons.Frog, 10);
        Tile(k, -32, 0, 70, Icons.Star, -9);
        Tile(k, 32, -6, 70, Icons.Star, 9);
    }

    private static void DrawPair(ArtKit k)
    {
        Tile(k, -36, 0, 66, Icons.Apple, -6);
        Tile(k, 36, 0, 66, Icons.Apple, 6);
        k.Burst(0, -6, 13, Palette.Sun);
    }

    private static void DrawFree(ArtKit k)
    {
        Tile(k, -48, 14, 50, Icons.Whale);
        Tile(k, 0, 14, 50, Icons.Carrot);
        Tile(k, 48, 14, 50, Icons.Apple);
        Tile(k, -4, -22, 50, Icons.Apple);
    }

    /// <summary>
    /// The slab goes first, or it would cover the icon.
    /// </summary>
    private static void Tile(ArtKit k, float x, float y, float size, Action<ArtKit> icon, float turn = 0) => k.At(x, y, size, () =>
    {
        TileArt.DrawSlab(k, TileArt.Ivory, TileArt.Back);
        k.Figure(0, 0, 76, () => icon(k));
    }, turn);
}
