using Harrowmint.Shared.Utils;
using Quillster.Mahjong.Shared.Model.PowerUps;

namespace Harrowmint.NPlayers.Mahjong;

/// <summary>
/// Brings the tile game into a match: it builds the level that the player has reached, reports what is left of it, and leads between board,
/// popups and map.
/// </summary>
public sealed class MahjongController : LevelController
{
    public const string GAME_ID = "101_MAHJONG";
    private const float PatternStrength = .07f;
    private SpriteRenderer? ground;
    private int land = -1;

    public enum State { Map, Level, End }

    /// <summary>The bridge of the running game.</summary>
    public static MahjongController? instance => World.Exists ? World.Current.Service<Registered<MahjongController>>().Live : null;

    public required Camera Eye { get; init; }

    public State state { get; private set; }

    /// <summary>The level that the game began with.</summary>
    public Level? level { get; private set; }

    private ModelHost model => field ??= MahjongServices.CreateHost(World);

    private static PopupManager Popups => PopupManager.instance!;

    /// <summary>Plays a level of the map, from wherever the player is.</summary>
    public void PlayMapLevel(int number)
    {
        PowerUpSelector.instance.Select(null);
        if (Load(number) is { } loaded) StartLevel(loaded);
    }

    public void StartLevel(Level level) => Run(StartLevelCo(level));

    public void OpenLevelView()
    {
        Popups.CloseAllPopups();
        MapView.instance?.Show(false);
        LevelView.instance!.SetVisible(true);
        Quillster.Mahjong.Shared.View.AudioManager.instance?.PlayGameMusic();
    }

    public void OpenMenuMap()
    {
        Popups.CloseAllPopups();
        state = State.Map;
        LevelView.instance?.SetVisible(false);
        MapView.instance?.Show(true);
        gameView?.ShowCloseButton(true);
        Quillster.Mahjong.Shared.View.AudioManager.instance?.PlayMapMusic();
    }

    public void OpenPausePopup(Level level) => Popups.OpenPopup<PausePopupView>(popup => popup.level = level);

    public void OpenLostPopup()
    {
        state = State.End;
        Popups.OpenPopup<LostPopupView>();
    }

    public void OpenWonPopup()
    {
        state = State.End;
        Popups.OpenPopup<WonPopupView>();
    }

    /// <summary>Shows where this game can be had on its own.</summary>
    public static void OpenStoreURL() => ApplicationUtil.OpenURL("market://details?id=com.quillster.jorvanel");

    /// <summary>Escape closes what lies on top as its own control would; over the board it asks for a rest, on the map for the way out.</summary>
    public void HandleBackButton()
    {
        if (Popups.hasClosingPopups) return;
        if (Popups.topmostPopupView is { } popup)
        {
            if (popup.panel.Interactable) popup.CloseControl?.Invoke();
        }
        else if (TutorialsView.instance is { clickCoverChild.GameObject.IsActive: true } tutorials) tutorials.ClickCoverPressed();
        else if (state == State.Map && MapView.instance is { isShown: true }) Popups.OpenPopup<QuitPopupView>();
        else if (LevelView.instance is { levelViewInitialized: true, inputBlocked: false, level: { finished: false } running } board)
        {
            if (board.bombModeActive) LevelBottomPanelView.instance?.CancelButtonPressed();
            else OpenPausePopup(running);
        }
    }

    protected override void Created()
    {
        World.Service<Registered<MahjongController>>().Live = this;
        model.MakeCurrent();
        // It has to see every level end, or a win leads nowhere.
        _ = MapModel.instance;
    }

    protected override void Started()
    {
        base.Started();
        gameView?.ShowUIScore(false);
        gameView?.PlaceUIExitAtTop();
        LevelEvents.instance.OnMove += (level, _) => UpdateScore(level);
        MapModel map = MapModel.instance;
        if (map.currentLevelNumberUncapped == 0) map.currentLevelNumberUncapped = 1;
        level = Load(map.currentLevelNumberCapped);
        if (level is null) return;
        UpdateScore(level);
        StartLevel(level);
    }

    protected override void Frame()
    {
        // Several games may take turns on one thread.
        model.MakeCurrent();
        if (World.Input.BackPressed) HandleBackButton();
    }

    /// <summary>The parts below have gone before.</summary>
    protected override void Destroyed()
    {
        World.Service<Registered<MahjongController>>().Live = null;
        model.Dispose();
        base.Destroyed();
    }

    private IEnumerator StartLevelCo(Level level)
    {
        state = State.Level;
        ShowLand(Lands.Of(level.number));
        Popups.CloseAllPopups();
        while (LevelView.instance is null || Popups.hasClosingPopups || Popups.hasOpenPopups) yield return null;
        OpenLevelView();
        LevelView.instance.StartLevel(level);
    }

    private void ShowLand(int next)
    {
        if (land == next) return;
        land = next;
        ground?.GameObject.Destroy();
        Eye.Background = Lands.ColorOf(land);
        ground = GameGround.Add(Eye, Lands.PatternOf(land), PatternStrength);
        gameView?.ShowGround(Lands.ColorOf(land), Lands.PatternOf(land));
    }

    /// <summary>A level that cannot be read must not lock anybody in.</summary>
    private Level? Load(int number)
    {
        try
        {
            return new Level(Level.MAP_GROUP, number);
        }
        catch (Exception fault)
        {
            EngineLog.Exception(fault, FormattableString.Invariant($"level {number}"));
            OpenMenuMap();
            return null;
        }
    }

    private void UpdateScore(Level level) => gameView?.UpdateScoreSingle(level.remainingTiles.Count);
}
