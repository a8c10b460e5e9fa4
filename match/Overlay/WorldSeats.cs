using Doravix.Engine;
using Harrowmint.Doravix.Menus;

namespace Harrowmint.Doravix;

/// <summary>Shows for whom the sides of a world match play, where seats have no room for a name: plates until GO, then small flags.</summary>
internal static class WorldSeats
{
    private const int InFrontOfCountdown = 210;
    private const float PlateSeconds = 1.9f, PlateWidth = 640, PlateHeight = 128, FromMiddle = 400;

    /// <param name="scores">Red's and blue's points, if they show; the flags hang on them, otherwise on the way out.</param>
    /// <param name="wings">They carry flags and names themselves where a window has room for them.</param>
    public static void Add(ICountryFlags flags, UiBox root, EdgeStrip? scores, UiBox exit, Wings wings)
    {
        Canvas front = root.GameObject.Child("Names").Add(new Canvas { Order = InFrontOfCountdown, Interactable = false });
        foreach (Giocatore side in Enum.GetValues<Giocatore>())
        {
            AddPlate(flags, front, side);
            UiBox holder = scores?.Chips[(int)side] ?? exit;
            float away = scores is null ? 84 : 44;
            UiBox small = holder.Child("flag", new() { Size = scores is null ? new(84, 56) : new(60, 40), Offset = new(0, -away * side.ToForward()) });
            flags.AddFlag(small, new() { Size = small.Size }, side.ToPlayer());
            wings.Changed += Show;
            Show();

            void Show() => small.GameObject.SetActive(wings.Way is null);
        }
    }

    private static void AddPlate(ICountryFlags flags, UiBox front, Giocatore side)
    {
        // Around the number that counts down: nothing there that somebody needs yet.
        UiBox plate = front.Child($"{side}", new() { Offset = new(0, -FromMiddle * side.ToForward()), Size = new(PlateWidth, PlateHeight) });
        plate.GameObject.Add(new Image { Picture = Skin.Panel(PlateWidth, PlateHeight, side.ToColor(), 50, 14) });
        Label name = MenuKit.Title(plate, new() { Size = new(PlateWidth - 250, PlateHeight - 24), Offset = new(90, 6) }, "", 48, Palette.White);
        flags.AddFlag(plate, new() { Size = new(150, 100), Offset = new(-PlateWidth / 2 + 105, 8) }, side.ToPlayer(), name, isNarrow: true);
        plate.GameObject.Add(Transitions.Snap(.1f, onEnable: true));
        plate.GameObject.Add(new GoesAway { Seconds = PlateSeconds });
    }
}
