using SkiaSharp;

namespace Quillster.Mahjong.Game.View.MapScreen;

/// <summary>The way through all levels, from the bottom up. It is laid when somebody first looks at it.</summary>
public sealed class MapView : SingletonBaseView<MapView>
{
    private const float Step = 176, Sway = 290, Margin = 420, StepsPerBend = 5.2f;

    /// <summary>Each land has a ground of its own, and toys lie about in it.</summary>
    private const int LevelsPerLand = 20, LevelsPerToy = 3;
    private static readonly SKColor[] lands = [Palette.Night, Palette.Felt.Shade(.25f), Palette.Plum, Palette.Slate.Shade(.15f), Palette.Lagoon.Shade(.4f)];
    private readonly List<MapButtonView> buttons = [];
    private UiBox marker = null!;

    public required GameObject page { get; init; }
    public required ScrollView scroll { get; init; }

    public bool isShown => page.ActiveSelf;

    public void Show(bool show)
    {
        page.SetActive(show);
        if (!show) return;
        if (buttons.Count == 0) Build();
        int current = MapModel.instance.currentLevelNumberCapped;
        foreach (MapButtonView button in buttons) button.Refresh(current);
        marker.Offset = PlaceOf(current) + new Vector2(0, 122);
        float height = scroll.Content.Extent.Y, window = scroll.GameObject.Need<UiBox>().Extent.Y;
        scroll.NormalizedPosition = new(0, Math.Clamp((PlaceOf(current).Y - window * .45f) / (height - window), 0, 1));
    }

    /// <summary>Seen from the lower middle of the way.</summary>
    private static Vector2 PlaceOf(int level) => new(Sway * MathF.Sin(level * MathF.Tau / StepsPerBend / 2), Margin + (level - 1) * Step);

    private void Build()
    {
        UiBox way = scroll.Content;
        way.Size = new(0, 2 * Margin + (MapModel.LEVELS_COUNT - 1) * Step);
        for (int land = MapModel.LEVELS_COUNT / LevelsPerLand - 1; land >= 0; land--) AddLand(way, land);
        for (int level = 2; level <= MapModel.LEVELS_COUNT; level += LevelsPerToy) AddToy(way, level);
        for (int level = 1; level < MapModel.LEVELS_COUNT; level++) AddStones(way, PlaceOf(level), PlaceOf(level + 1));
        foreach (Booster booster in Booster.FindAll())
            if (booster.reelIndex >= 0) AddFriend(way, booster);
        for (int level = 1; level <= MapModel.LEVELS_COUNT; level++) buttons.Add(MapButtonView.Create(way, level, PlaceOf(level)));
        marker = At(way, "You", new(130, 130), Vector2.Zero);
        marker.GameObject.Add(new Image { Picture = MapArt.Marker });
        marker.GameObject.Add(new Scala { velocita = .7f, tipoScala = Scala.TipoScala.Relativa, scalaFinale = new(.94f, 1.08f, 1) });
    }

    /// <summary>Hills one behind the other: the nearer ones hide the feet of the next.</summary>
    private static void AddLand(UiBox way, int land)
    {
        bool isFirst = land == 0, isLast = (land + 1) * LevelsPerLand >= MapModel.LEVELS_COUNT;
        float low = isFirst ? 0 : PlaceOf(land * LevelsPerLand + 1).Y - Step / 2, high = isLast ? way.Extent.Y : PlaceOf((land + 1) * LevelsPerLand + 1).Y - Step / 2;
        SKColor color = lands[land % lands.Length];
        UiBox ground = At(way, FormattableString.Invariant($"Land {land}"), new(1080, high - low), new(0, (low + high) / 2));
        ground.GameObject.Add(new Image { Color = color });
        if (!isLast) At(way, "hills", new(1080, MapArt.HillHeight), new(0, high + MapArt.HillHeight / 2 - 2)).GameObject.Add(new Image { Picture = MapArt.Hills(color) });
    }

    private static void AddToy(UiBox way, int level)
    {
        Vector2 place = PlaceOf(level);
        if (Booster.FindAll().Any(booster => Math.Abs(booster.unlockLevel - level) < 2)) return;
        UiBox toy = At(way, "toy", new(130, 130), place + new Vector2(place.X > 0 ? -360 : 360, 30));
        toy.Transform.LocalAngle = level % 5 * 7 - 14;
        toy.GameObject.Add(new Image { Picture = IconSets.Mahjong[level / LevelsPerToy % IconSets.Mahjong.Count] });
    }

    private static void AddStones(UiBox way, Vector2 from, Vector2 to)
    {
        for (int i = 1; i < 4; i++) At(way, "stone", new(30, 22), Vector2.Lerp(from, to, i / 4f)).GameObject.Add(new Image { Picture = MapArt.Stone });
    }

    /// <summary>A booster waits where it joins, on the wider side.</summary>
    private static void AddFriend(UiBox way, Booster booster)
    {
        Vector2 place = PlaceOf(booster.unlockLevel);
        UiBox friend = At(way, $"{booster.name}", new(210, 210), place + new Vector2(place.X > 0 ? -310 : 310, 20));
        friend.GameObject.Add(new Image { Picture = BoosterArt.Animal(booster.name), Color = booster.locked ? TileArt.DeepShade : Color.White });
    }

    private static UiBox At(UiBox way, string name, Vector2 size, Vector2 place) => way.Child(name, new() { Anchor = new(.5f, 0), Size = size, Offset = place });
}
