namespace Quillster.Mahjong.Shared.Model.Tutorials;

/// <summary>A short guidance over the board, and the saved mark that somebody has been through it.</summary>
public sealed class Tutorial : ModelBase
{
    public const string FINISHED_PREF = "Finished";

    /// <summary>Those that begin by themselves. The others wait for whoever calls them.</summary>
    private static readonly TutorialName[] live = [TutorialName.FreeTiles, TutorialName.Welcome];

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

    /// <summary>No tutorial begins by itself.</summary>
    public static bool disabled { get => Known.IsDisabled; set => Known.IsDisabled = value; }

    public override string storageName => "101_MAHJONG.Tutorial";

    public TutorialName name { get; }
    public bool finished { get; private set; }

    private static Registry Known => ModelHost.Current.Shared<Registry>();

    /// <summary>Starts the tutorial that waits for this, if there is one. Whoever enters its level again sees it again.</summary>
    public static void Trigger(TutorialTrigger trigger, TutorialParameters? tutorialParameters = null) =>
        FindWaiting(trigger, tutorialParameters)?.Start(tutorialParameters);

    /// <summary>The tutorial that this would start.</summary>
    public static Tutorial? FindWaiting(TutorialTrigger trigger, TutorialParameters? tutorialParameters) =>
        disabled ? null : live.Select(FindByName).FirstOrDefault(tutorial => tutorial.GetsActivatedBy(trigger, tutorialParameters));

    public static Tutorial FindByName(TutorialName name)
    {
        if (!Known.ByName.TryGetValue(name, out Tutorial? tutorial)) Known.ByName.Add(name, tutorial = new(name));
        return tutorial;
    }

    public bool GetsActivatedBy(TutorialTrigger trigger, TutorialParameters? tutorialParameters) =>
        TutorialRule.Of(name) is var rule && rule.Trigger == trigger && rule.Holds(tutorialParameters);

    /// <summary>Shows it now, whatever it waits for.</summary>
    public void Start(TutorialParameters? tutorialParameters = null) => Known.OnTriggered?.Invoke(this, TutorialRule.Of(name).Trigger, tutorialParameters);

    public void Finished() => finished = true;

    public override void Load() => finished = GetPrefBool(FINISHED_PREF, false);

    public override void Save()
    {
        SetPrefBool(FINISHED_PREF, finished);
        base.Save();
    }

    private sealed class Registry
    {
        public readonly Dictionary<TutorialName, Tutorial> ByName = [];
        public Action<Tutorial, TutorialTrigger, TutorialParameters?>? OnTriggered;
        public bool IsDisabled;
    }
}
