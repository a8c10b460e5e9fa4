namespace Harrowmint.NPlayers.Mahjong;

public static class MahjongGame
{
    public static readonly Gioco Gioco = new()
    {
        id = MahjongController.GAME_ID,
        template = MahjongTemplate.Build,
        isSingle = true,
        skipDifficulty = true,
        skipWinAnimation = true,
        showMenuNextLevel = true,
        excludeFromTournament = true,
        immagineHeader = DrawHeader,
        tutorial = [DrawPair, DrawFree],
        coloreSfondoGioco = Palette.Night,
        tramaSfondoGioco = Pattern.Waves,
        persona = () => new MahjongPerson(),
    };

    private static void DrawHeader(ArtKit k)
    {
        Tile(k, -58, 14, 46, 9, -10);
        Tile(k, 58, 14, 46, 16, 10);
        Tile(k, -20, -4, 72, 3, -8);
        Tile(k, 26, -10, 72, 3, 8);
    }

    private static void DrawPair(ArtKit k)
    {
        Tile(k, -34, 0, 66, 3, -6);
        Tile(k, 34, 0, 66, 3, 6);
        k.Burst(0, -6, 13, Palette.Sun);
    }

    private static void DrawFree(ArtKit k)
    {
        for (int i = 0; i < 3; i++) Tile(k, -44 + i * 44, 12, 46, 6 + i * 3, 0);
        Tile(k, 0, -24, 46, 20, 0);
    }

    private static void Tile(ArtKit k, float x, float y, float size, int icon, float turn) => k.At(x, y, size, () =>
    {
        TileArt.DrawSlab(k, TileArt.Ivory, TileArt.Back);
        k.At(0, 0, 74, () => TileIcons.Draw(k, icon));
    }, turn);
}
