using Doravix.Engine;

/// <summary>Tells when its object comes into a camera's view and when no camera sees it any more.</summary>
public sealed class VisibileCallback : Component
{
    private Visual visual = null!;

    public bool isVisibile { get; private set; }
    public EventoWrapped eventoOnVisible { get; } = new();
    public EventoWrapped eventoOnInvisible { get; } = new();

    protected override void Created() => visual = GameObject.Need<Visual>();

    protected override void LateFrame()
    {
        bool now = visual.IsInView;
        if (now == isVisibile) return;
        isVisibile = now;
        (now ? eventoOnVisible : eventoOnInvisible).Invoke();
    }
}
