using Doravix.Engine;
using Harrowmint.Doravix.Model;
using SkiaSharp;

namespace Harrowmint.Shared.NPlayers;

public static class PlayerMethods
{
    private static readonly SKColor none = new(0, 0, 0);

    /// <summary>The seat that a team counts its points for.</summary>
    public static Player Normalize(this Player player) => player switch
    {
        Player.RED2 => Player.RED,
        Player.BLUE2 => Player.BLUE,
        _ => player,
    };

    public static Player Invert(this Player player) => player switch
    {
        Player.RED => Player.BLUE,
        Player.BLUE => Player.RED,
        _ => throw new ArgumentException($"Cannot invert player {player}"),
    };

    /// <summary>The side of the table that a player belongs to.</summary>
    private static Giocatore Side(this Player player) => player.Normalize().ToGiocatore();

    /// <summary>Where this side sits, as the input knows it.</summary>
    public static Seat ToSeat(this Player player) => player.Side().ToSeat();

    /// <summary>What a side's things are painted with, whatever the view's own colours.</summary>
    public static SKColor ToColor(this Player player) => player.Side().ToColor();

    /// <summary>Up the screen for red, which sits at the lower edge, and down for blue: 1 or -1.</summary>
    public static float ToForward(this Player player) => player.Side().ToForward();

    /// <summary>Degrees by which all is turned that this side reads.</summary>
    public static float ToReadingAngle(this Player player) => player.Side().ToReadingAngle();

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

    private static SKColor Pick(Player player, Func<GameView, Player, Color?> of) =>
        GameView.instance is { } view && of(view, player.Normalize()) is { } color ? color.ToSkia() : none;
}
