using Doravix.Engine;

/// <summary>Tells when its object comes into the main camera's view and when it leaves it.</summary>
public sealed class VisibileCallback : Component
{
    private Visual visual = null!;

    public bool isVisibile { get; private set; }
    public EventoWrapped eventoOnVisible { get; } = new();
    public EventoWrapped eventoOnInvisible { get; } = new();

    protected override void Created() => visual = GameObject.Need<Visual>();

    protected override void LateFrame()
    {
        bool now = visual.IsRunning && Camera.Main(World)?.VisibleArea.Overlaps(visual.Bounds) == true;
        if (now == isVisibile) return;
        isVisibile = now;
        (now ? eventoOnVisible : eventoOnInvisible).Invoke();
    }
}
