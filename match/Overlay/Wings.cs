using System.Numerics;
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix;

/// <summary>
/// What a wide window shows on both sides of a game: the table that it stands on, in the shade, and who plays there if the seats on the field
/// have no room for that. There is room for the way out too, so that it covers nothing of the field.
/// </summary>
internal sealed class Wings : Component
{
    private const int UnderOverlay = 90;
    private const float LeastRoom = 180, SeatWidth = 680, PlateWidth = 560, PlateHeight = 150, PlateMiddle = 150, FaceSize = 440, PatternSize = 1920;
    private static readonly Vector2 fromCorner = new(-110, -140);
    private static readonly Vector2 emblemSize = new(660, 340);
    private readonly List<(UiBox Wing, UiBox Pattern, UiBox Sight)> sides = [];
    private (SKColor Color, Pattern Pattern) ground;
    private UiBox sheet = null!;
    private UiBox? corner;
    private float room = -1;

    public required Gioco Game { get; init; }
    public required bool AgainstBot { get; init; }

    /// <summary>Where the way out stands; null in a window that has no room beside the screen.</summary>
    public UiBox? Way { get; private set; }

    /// <summary>The window has become wide, or narrow.</summary>
    public event Action? Changed;

    public static Wings Add(UiBox seats, Gioco game, bool againstBot)
    {
        GameObject thing = seats.GameObject.Child("Wings");
        thing.Add(new Canvas { Order = UnderOverlay, Spreads = true });
        return thing.Add(new Wings { Game = game, AgainstBot = againstBot });
    }

    /// <summary>A game that travels has another ground than its card.</summary>
    public void ShowGround(SKColor color, Pattern pattern)
    {
        ground = (color, pattern);
        foreach ((UiBox wing, UiBox veil, _) in sides) Paint(wing, veil);
    }

    protected override void Created()
    {
        sheet = GameObject.Need<UiBox>();
        ground = (Game.coloreSfondoGioco, Game.backgroundPattern);
        Fit();
    }

    protected override void Frame()
    {
        if (World.Screen.Beside != room) Fit();
    }

    private void Fit()
    {
        room = World.Screen.Beside;
        if (room > 0 && sides.Count == 0)
            foreach (Giocatore side in Enum.GetValues<Giocatore>()) sides.Add(AddWing(side));
        foreach ((UiBox wing, UiBox pattern, UiBox sight) in sides)
        {
            wing.Size = new(room, 0);
            pattern.Size = new(MathF.Max(PatternSize, MathF.Max(room, World.Screen.Height)));
            sight.Transform.LocalScale = new Vector3(MathF.Min(1, room / SeatWidth));
            sight.GameObject.SetActive(room >= LeastRoom);
        }
        if ((room >= LeastRoom) == (Way is not null)) return;
        Way = Way is null ? corner ??= AddCorner(sides[^1].Wing) : null;
        Changed?.Invoke();
    }

    /// <summary>The corner on Blue's wing where Blue does not sit.</summary>
    private static UiBox AddCorner(UiBox wing)
    {
        float upper = IsTurned(Giocatore.BLU) ? 0 : 1;
        return wing.Child("way out", new() { Anchor = new(1, upper), Offset = fromCorner * new Vector2(1, 2 * upper - 1), Size = Vector2.Zero });
    }

    private static bool IsTurned(Giocatore side) => side.ToReadingAngle() != 0;

    /// <summary>Red's is the left one, like Red's keys.</summary>
    private (UiBox Wing, UiBox Pattern, UiBox Sight) AddWing(Giocatore side)
    {
        float outer = side == Giocatore.ROSSO ? 0 : 1, inner = 1 - outer;
        UiBox wing = sheet.Child($"{side}", new() { AnchorMin = new(outer, 0), AnchorMax = new(outer, 1), Pivot = new(outer, .5f) });
        wing.GameObject.Add(new Mask());
        wing.GameObject.Add(new Image());
        // One half of a pattern whose middle lies on the field.
        UiBox pattern = wing.Child("pattern", new() { Anchor = new(inner, .5f), Pivot = new(inner, .5f) });
        pattern.GameObject.Add(new Image { FlipX = side == Giocatore.BLU });
        Paint(wing, pattern);
        AddEdge(36, Palette.Night, .3f);
        AddEdge(10, Palette.Ink, 1);
        return (wing, pattern, Game.isSingle || Game.seats == SeatStyle.Bars ? AddEmblem(wing) : AddSeat(wing, side));

        void AddEdge(float width, SKColor color, float strength) =>
            wing.Child("edge", new() { AnchorMin = new(inner, 0), AnchorMax = new(inner, 1), Pivot = new(inner, .5f), Size = new(width, 0) })
                .GameObject.Add(new Image { Color = ((Color)color).WithAlpha(strength) });
    }

    private void Paint(UiBox wing, UiBox pattern)
    {
        Pattern drawn = ground.Pattern;
        wing.GameObject.Need<Image>().Color = ground.Color.Shade(.2f).Mix(Palette.Night, .3f);
        pattern.GameObject.Need<Image>().Picture = new($"wings/{drawn}", PatternSize, PatternSize,
            k => k.Veil(SKRect.Create(-PatternSize / 2, -PatternSize / 2, 2 * PatternSize, PatternSize), drawn, 150, .1f));
    }

    /// <summary>The game's own pieces, printed on its table.</summary>
    private UiBox AddEmblem(UiBox parent, float height = 0)
    {
        UiBox emblem = parent.Child("emblem", new() { Size = emblemSize, Offset = new(0, height) });
        emblem.GameObject.Add(new Image
        {
            Picture = new($"wings/{Game.id}", emblemSize.X, emblemSize.Y, k => k.At(0, 0, emblemSize.Y, () => Game.immagineHeader(k)), 100, Game.immagineHeader),
            Color = Color.White.WithAlpha(.3f),
        });
        return emblem;
    }

    private UiBox AddSeat(UiBox wing, Giocatore side)
    {
        bool isBot = AgainstBot && side == Giocatore.BLU;
        UiBox seat = wing.Child("seat", new() { Anchor = new(.5f, IsTurned(side) ? 1 : 0), Size = Vector2.Zero });
        seat.Transform.LocalAngle = side.ToReadingAngle();
        const float plateTop = PlateMiddle + PlateHeight / 2;
        if (Game.showsPlayers) AddEmblem(seat, plateTop + emblemSize.Y * .85f);
        else
        {
            UiBox face = seat.Child("face", new() { Size = new(FaceSize), Offset = new(0, plateTop + FaceSize * .4f) });
            face.GameObject.Add(new SeatFace { Side = side, IsBot = isBot, Face = face.GameObject.Add(new Image()) });
        }
        UiBox plate = seat.Child("plate", new() { Size = new(PlateWidth, PlateHeight), Offset = new(0, PlateMiddle) });
        plate.GameObject.Add(new Image { Picture = Skin.Panel(PlateWidth, PlateHeight, side.ToColor(), 50, 16) });
        UiBox name = plate.Child("name", new() { Size = new(PlateWidth - 60, PlateHeight - 30), Offset = new(0, 6) });
        string text = new StringaTradotta(isBot ? "hub.bot" : side == Giocatore.ROSSO ? "common.red" : "common.blue").GetStringaTradotta();
        Label words = name.GameObject.Add(new Label { Style = TextStyle.Title, Size = 84, Color = Color.White, Text = text.ToUpperInvariant() });
        if (MatchController.Instance is not { playingOnlineMode: true, flags: { } flags }) return seat;
        // Countries have long names, and some need two lines.
        words.Size = 50;
        flags.AddFlag(plate, new() { Size = new(150, 100), Offset = new(-PlateWidth / 2, 0) }, side.ToPlayer(), words, isNarrow: true);
        return seat;
    }
}
