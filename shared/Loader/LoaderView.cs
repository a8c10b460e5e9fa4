using System.Collections;
using Doravix.Engine;
using Harrowmint.Shared.Models;
using Harrowmint.Shared.Utils;
using Harrowmint.Shared.Views;

namespace Harrowmint.Shared.Loader;

/// <summary>
/// Starts the program behind a cover: models, log, language, consent, services, advertising, scenes, and at last the main view. Nothing can
/// hold the start up for longer than its limit, and a step that fails is logged and left behind. Only people may take their time.
/// </summary>
public abstract partial class LoaderView : Component
{
    private const float CoverSeconds = .1f;
    private readonly StartupTimer timer = new();
    private CoroutineQueueComponent coroutineQueueComponent = null!;

    public static LoaderView? instance => World.Exists ? World.Current.Service<Registered<LoaderView>>().Live : null;

    /// <summary>Covers the whole screen while the program prepares something.</summary>
    public required GameObject loaderCover { get; init; }

    public IReadOnlyDictionary<string, long> GetStartupTimes() => timer.Times;

    /// <summary>Draws the cover after the fades that were asked for before.</summary>
    public void FadeInCover() => coroutineQueueComponent.QueueCoroutine(FadeInCoverCo());
    public void FadeOutCover() => coroutineQueueComponent.QueueCoroutine(FadeOutCoverCo());

    /// <summary>Shows or hides the cover at once.</summary>
    public void ShowCover(bool visible) => loaderCover.SetActive(visible);

    /// <summary>Ends when the cover hides everything.</summary>
    public abstract IEnumerator FadeInCoverCo();
    public abstract IEnumerator FadeOutCoverCo();

    protected virtual void RegisterSingletons(Container container) { }

    /// <summary>Ends when the person has agreed, and the date of that is saved.</summary>
    protected abstract IEnumerator OpenAndWaitForConsentPopupCo();

    /// <summary>Ends when the person has chosen, and the choice is saved.</summary>
    protected abstract IEnumerator OpenAndWaitForTargetedAdsPopupCo();
    protected abstract void InitializeTracking();
    protected abstract void InitializeAdsManager();

    /// <summary>Ends when there is something behind the cover.</summary>
    protected abstract IEnumerator WaitForMainViewCo();
    protected virtual void OnLoadCoComplete() { }

    /// <summary>Whether the start goes on while advertising prepares itself.</summary>
    protected virtual bool InitializeAdsInParallel() => false;
    protected virtual void ApplyLanguage() => CultureInfoUtil.ApplyLanguage(World.Service<SimulaLinguaggio>().lingua);

    protected virtual IEnumerator InitializeBeforeConsentCo()
    {
        yield break;
    }

    protected override void Created()
    {
        coroutineQueueComponent = Get<CoroutineQueueComponent>() ?? GameObject.Add(new CoroutineQueueComponent());
        World.Service<Registered<LoaderView>>().Live = this;
    }

    protected override void Started() => Run(StartCo());

    private IEnumerator StartCo()
    {
        // Whoever starts the program sees the cover first; nothing may delay that.
        yield return Wait.RealSeconds(CoverSeconds);
        Step("reg_singletons", () => RegisterSingletons(Container.instance));
        Step("fb_early_init", StartLog);
        Step("start", PrepareProgram);
        yield return LoadCo();
    }

    private static void StartLog()
    {
        Log.Initialize();
        LogTime("Start");
        FirebaseWrapper.instance.EarlyInitializeLog();
    }

    private void PrepareProgram()
    {
        ThreadUtil.Initialize();
        World.Screen.MaxFrameRate = World.Screen.RefreshRate;
        ApplyLanguage();
    }

    private static void LogTime(string checkpoint) => Log.Info("LoaderView: " + checkpoint);
}
