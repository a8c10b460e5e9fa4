/*
 * Lays out the level map and scrolls it to the player. Show is the way in: the first time it calls
 * Build, and each time it refreshes all buttons, moves the marker and sets the scroll position.
 * PlaceOf gives the spot of a level, and hills, toys, stones, boosters, buttons and marker all
 * take their places from it, so they stay in line when its constants change. Positions count from
 * the lower middle of the scroll content, with Y growing upwards.
 */
using SkiaSharp;

namespace Quillster.Mahjong.Game.View.MapScreen;

/// <summary>The way through all levels, from the bottom up. It is laid when somebody first looks at it.</summary>
public sealed class MapView : SingletonBaseView<MapView>
{
    /// <summary>
    /// The way climbs by Step per level and follows a sine that crosses the middle every
    /// StepsPerBend levels. Level 1 lies at about (165, 330) and level 2 at about (271, 506).
    /// </summary>
    private const float Step = 176, Sway = 290, Margin = 330, StepsPerBend = 5.2f;

    /// <summary>Each land rolls over some hills, and toys lie about in it.</summary>
    private const int LevelsPerHill = 4, LevelsPerToy = 2, CrestsBeside = 2;
    private readonly List<MapButtonView> buttons = [];

    public required GameObject page { get; init; }
    public required ScrollView scroll { get; init; }

    public bool isShown => page.ActiveSelf;

    /// <summary>Where the player is.</summary>
    private UiBox marker => field ??= AddMarker();

    public void Show(bool show)
    {
        page.SetActive(show);
        if (!show) return;
        // The list of buttons also tells whether the way has been laid, so Build runs once.
        if (buttons.Count == 0) Build();
        int current = MapModel.instance.currentLevelNumberCapped;
        foreach (MapButtonView button in buttons) button.Refresh(current);
        // The marker is made at its first use. That must come after Build, so that it is added
        // last and lies over the buttons.
        marker.Offset = PlaceOf(current) + new Vector2(0, 122);
        float height = scroll.Content.Extent.Y, window = scroll.GameObject.Need<UiBox>().Extent.Y;
        // Puts the current level 45% of the way up the window; the clamp stops at the ends of the
        // way for the first and last levels.
        scroll.NormalizedPosition = new(0, Math.Clamp((PlaceOf(current).Y - window * .45f) / (height - window), 0, 1));
    }

    /// <summary>Seen from the lower middle of the way.</summary>
    private static Vector2 PlaceOf(int level) => new(Sway * MathF.Sin(level * MathF.Tau / StepsPerBend / 2), Margin + (level - 1) * Step);

    private void Build()
    {
        UiBox way = scroll.Content;
        // Leaves a Margin above the last level as well as below the first. The width of 0 adds
        // nothing to what the anchors give.
        way.Size = new(0, 2 * Margin + (MapModel.LEVELS_COUNT - 1) * Step);
        // What is added later covers what came before. Hills therefore go from the top down, so
        // that each crest lies over the ground above it, and the buttons come last.
        for (int hill = (MapModel.LEVELS_COUNT - 1) / LevelsPerHill; hill >= 0; hill--) AddHill(way, hill);
        for (int level = 2; level <= MapModel.LEVELS_COUNT; level += LevelsPerToy) AddToy(way, level);
        for (int level = 1; level < MapModel.LEVELS_COUNT; level++) AddStones(way, PlaceOf(level), PlaceOf(level + 1));
        foreach (Booster booster in Booster.FindAll())
            if (booster.reelIndex >= 0) AddFriend(way, booster);
        for (int level = 1; level <= MapModel.LEVELS_COUNT; level++) buttons.Add(MapButtonView.Create(way, level, PlaceOf(level)));
    }

    private UiBox AddMarker()
    {
        UiBox you = At(scroll.Content, "You", new(130, 130), Vector2.Zero);
        you.GameObject.Add(new Image { Picture = MapArt.Marker });
        you.GameObject.Add(new Scala { velocita = .7f, tipoScala = Scala.TipoScala.Relativa, scalaFinale = new(.94f, 1.08f, 1) });
        return you;
    }

    /// <summary>Hills one behind the other: the nearer ones hide the feet of the next.</summary>
    private static void AddHill(UiBox way, int hill)
    {
        int first = hill * LevelsPerHill + 1, next = first + LevelsPerHill;
        // Neighbouring stretches share an edge half a step below a level, so no gap opens. Hill 0
        // holds levels 1 to 4 and reaches from 0 to 330 + 4 * 176 - 88 = 946, where hill 1 begins.
        // The last one fills the rest of the way.
        float low = hill == 0 ? 0 : PlaceOf(first).Y - Step / 2, high = next > MapModel.LEVELS_COUNT ? way.Extent.Y : PlaceOf(next).Y - Step / 2;
        SKColor color = Lands.ColorOf(Lands.Of(first));
        // Every second hill is a little lighter, so that two hills of the same land can be told
        // apart.
        if (hill % 2 == 1) color = color.Tint(.07f);
        UiBox ground = way.Child("ground", new() { AnchorMin = Vector2.Zero, AnchorMax = Vector2.UnitX, Size = new(0, high - low), Offset = new(0, (low + high) / 2) });
        ground.GameObject.Add(new Image { Color = color });
        if (next > MapModel.LEVELS_COUNT) return;
        // Each stretch is the mirror of its neighbours, so that they meet.
        for (int i = -CrestsBeside; i <= CrestsBeside; i++)
        {
            // Five crests side by side also cover windows wider than one screen width. The 2 units
            // taken off let the crest overlap its ground and hide the seam.
            UiBox crest = At(way, "crest", new(Screen.Width, MapArt.HillHeight), new(i * Screen.Width, high + MapArt.HillHeight / 2 - 2));
            crest.GameObject.Add(new Image { Picture = MapArt.Hills(color) });
            // The sum can be negative, and -1 % 2 is -1 in C#, so the test is for not 0 rather
            // than for 1.
            if ((hill + i) % 2 != 0) crest.Transform.LocalScale = new(-1, 1, 1);
        }
    }

    private static void AddToy(UiBox way, int level)
    {
        Vector2 place = PlaceOf(level);
        // Leaves room for a booster that joins at this level or the one before or after.
        if (Booster.FindAll().Any(booster => booster.reelIndex >= 0 && Math.Abs(booster.unlockLevel - level) < 2)) return;
        // Size, distance and tilt come from the level number, so the map looks the same each time.
        // Level 6 lies left of the middle, so its toy stands 360 + 2 * 25 = 410 to the right, 150
        // wide and tilted by 7 - 14 = -7.
        UiBox toy = At(way, "toy", new(150 + level % 3 * 20), place + new Vector2(place.X > 0 ? -360 - level % 4 * 25 : 360 + level % 4 * 25, 30));
        toy.Transform.LocalAngle = level % 5 * 7 - 14;
        toy.GameObject.Add(new Image { Picture = IconSets.Mahjong[level / LevelsPerToy % IconSets.Mahjong.Count] });
    }

    private static void AddStones(UiBox way, Vector2 from, Vector2 to)
    {
        // Stones lie at a quarter, a half and three quarters of the stretch; the ends are left to
        // the buttons.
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
