using Doravix.Engine;

/// <summary>
/// A page or a panel over the list of games. While it comes or goes nobody's input counts. It works without a <see cref="ControllerMenu"/>
/// too, as during the start of the program; then nothing closes it by the back key.
/// </summary>
public abstract class MenuInterfaccia : Component
{
    private IDisposable? pause;

    public TipoMenu tipoMenu { get; init; } = TipoMenu.Other;

    /// <summary>Whether the back key closes it while it is on top.</summary>
    public bool canUseBackButton { get; protected set; } = true;

    /// <summary>Hides all that lies under it, which then need not be drawn.</summary>
    public bool coversAll { get; init; } = true;

    protected CanvasGroup canvasGroup => GameObject.Get<CanvasGroup>() ?? GameObject.Add(new CanvasGroup());
    protected ControllerMenu? controllerMenu => ControllerMenu.IsCreato ? ControllerMenu.Instance : null;

    private Transizione? transizione => GameObject.Get<Transizione>();

    /// <summary>Opens on top of everything else.</summary>
    /// <param name="callback">Called when it has appeared.</param>
    public virtual void Entra(Action? callback = null)
    {
        controllerMenu?.ImpostaMenuAperto(this);
        SetInterazione(false);
        GameObject.Appari(() =>
        {
            SetInterazione(true);
            controllerMenu?.HideBelow(this);
            callback?.Invoke();
        });
    }

    /// <summary>What the back key and the menu's own way out do.</summary>
    public virtual void Chiudi() => Esci();

    /// <summary>Leaves, and shows what lay under it.</summary>
    public void Esci(Action? callback = null)
    {
        controllerMenu?.RemoveOpenMenu(this);
        // Nothing that is gone, or going, would ever tell its end.
        if (!IsRunning || transizione is { isDisappearing: true })
        {
            callback?.Invoke();
            return;
        }
        SetInterazione(false);
        GameObject.Scompari(() =>
        {
            SetInterazione(true);
            callback?.Invoke();
        });
    }

    /// <summary>Lets input in, or keeps it away from this menu and from all others. Several menus can do so at the same time.</summary>
    protected void SetInterazione(bool valore)
    {
        canvasGroup.Interactable = valore;
        if (!valore) pause ??= World.Input.Block();
        else
        {
            pause?.Dispose();
            pause = null;
        }
    }

    /// <summary>A menu may be taken away without having left.</summary>
    protected override void Destroyed() => controllerMenu?.RemoveOpenMenu(this);

    /// <summary>A transition that is cut short tells nobody, but input has to come back.</summary>
    protected override void OnDisabled()
    {
        if (pause is not null && IsAlive) SetInterazione(true);
        pause?.Dispose();
    }
}
