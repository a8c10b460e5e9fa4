/*
 * Answers questions about players: their team, their opponent and their colours. The colours are
 * read from the current GameView through Pick, which first turns a second member into the first,
 * so the tables name only four players.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Shared.NPlayers;

public static class PlayerMethods
{
    /// <summary>
    /// Opaque black, given when there is no view or the view has no colour for the player.
    /// </summary>
    private static readonly SKColor none = new(0, 0, 0);

    /// <summary>The seat that a team counts its points for.</summary>
    public static Player Normalize(this Player player) => player switch
    {
        Player.RED2 => Player.RED,
        Player.BLUE2 => Player.BLUE,
        _ => player,
    };

    /// <summary>
    /// Takes only RED and BLUE. RED2 throws as well, so normalize a team member first.
    /// </summary>
    public static Player Invert(this Player player) => player switch
    {
        Player.RED => Player.BLUE,
        Player.BLUE => Player.RED,
        _ => throw new ArgumentException($"Cannot invert player {player}"),
    };

    /// <summary>The second member of a team.</summary>
    public static bool IsSecond(this Player player) => player > Player.YELLOW;

    public static SKColor GetColor32(this Player player) => Pick(player, static (view, p) => p switch
    {
        Player.RED => view.redColor,
        Player.BLUE => view.blueColor,
        Player.GREEN => view.greenColor,
        Player.YELLOW => view.yellowColor,
        _ => null,
    });

    public static SKColor GetBackgroundColor32(this Player player) => Pick(player, static (view, p) => p switch
    {
        Player.RED => view.redBackgroundColor,
        Player.BLUE => view.blueBackgroundColor,
        Player.GREEN => view.greenBackgroundColor,
        Player.YELLOW => view.yellowBackgroundColor,
        _ => null,
    });

    public static Color GetColor(this Player player) => player.GetColor32();
    public static Color GetBackgroundColor(this Player player) => player.GetBackgroundColor32();

    /// <summary>
    /// The selector gets the normalized player, so RED2 is looked up as RED.
    /// </summary>
    private static SKColor Pick(Player player, Func<GameView, Player, Color?> of) =>
        GameView.instance is { } view && of(view, player.Normalize()) is { } color ? color.ToSkia() : none;
}
