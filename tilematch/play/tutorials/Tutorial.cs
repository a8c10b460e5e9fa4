namespace Quillster.Mahjong.Shared.Model.Tutorials;

/// <summary>A guided beginning of one map level, and the saved mark that somebody has been through it.</summary>
public sealed class Tutorial : ModelBase
{
    public const string FINISHED_PREF = "Finished";

    /// <summary>The map level whose entry starts each tutorial.</summary>
    private static readonly Dictionary<TutorialName, int> levels = new() { [TutorialName.Welcome] = 1, [TutorialName.FreeTiles] = 2 };

    private Tutorial(TutorialName name) : base(name.ToString())
    {
        this.name = name;
        Load();
    }

    /// <summary>A tutorial begins: the views show it.</summary>
    public static event Action<Tutorial, TutorialTrigger, TutorialParameters?> OnTriggered
    {
        add => Known.OnTriggered += value;
        remove => Known.OnTriggered -= value;
    }

    public override string storageName => "101_MAHJONG.Tutorial";

    public TutorialName name { get; }
    public bool finished { get; private set; }

    private static Registry Known => ModelHost.Current.Shared<Registry>();

    /// <summary>Starts the tutorial that waits for this, if there is one. Whoever enters its level again sees it again.</summary>
    public static void Trigger(TutorialTrigger trigger, TutorialParameters? tutorialParameters = null)
    {
        if (Array.Find(Known.All, tutorial => tutorial.GetsActivatedBy(trigger, tutorialParameters)) is { } found) Known.OnTriggered?.Invoke(found, trigger, tutorialParameters);
    }

    public static Tutorial FindByName(TutorialName name) => Known.All[(int)name];

    public bool GetsActivatedBy(TutorialTrigger trigger, TutorialParameters? tutorialParameters) =>
        trigger == TutorialTrigger.EnterLevel && tutorialParameters is EnterLevelTutorialParameters { level: { levelGroup: Level.MAP_GROUP } level } && level.number == levels[name];

    public void Finished() => finished = true;

    public override void Load() => finished = GetPrefBool(FINISHED_PREF, false);

    public override void Save()
    {
        SetPrefBool(FINISHED_PREF, finished);
        base.Save();
    }

    private sealed class Registry
    {
        public readonly Tutorial[] All = [.. Enum.GetValues<TutorialName>().Select(name => new Tutorial(name))];
        public Action<Tutorial, TutorialTrigger, TutorialParameters?>? OnTriggered;
    }
}
