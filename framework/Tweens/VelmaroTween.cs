using Doravix.Engine;
using Harrowmint.Shared;

/// <summary>Keeps and steps the running tweens. The ways to make one are the static calls, such as <see cref="Scala(GameObject, float, float)"/>.</summary>
public sealed partial class VelmaroTween : SingletonIstanziabile<VelmaroTween>
{
    private readonly List<Tween> listaTween = [];
    private int passes;

    public float deltaTime { get; private set; }
    public float unscaledDeltaTime { get; private set; }
    public int tweenAttivi { get; private set; }
    public int tweenGenerati { get; private set; }

    /// <summary>Forces the manager into being.</summary>
    public void Crea() { }

    protected override void Frame()
    {
        (deltaTime, unscaledDeltaTime) = (World.Clock.DeltaTime, World.Clock.UnscaledDeltaTime);
        Pass(physics: false);
    }

    protected override void PhysicsStep() => Pass(physics: true);

    internal void AggiungiTween(Tween tween)
    {
        tween.InList = true;
        listaTween.Add(tween);
        tweenGenerati++;
        tweenAttivi++;
    }

    internal void RimuoviTween(Tween tween)
    {
        if (!tween.InList) return;
        tween.InList = false;
        tweenAttivi--;
        if (passes == 0) listaTween.Remove(tween);
    }

    /// <summary>Visits the listed tweens from the last to the first; the visit may remove any of them.</summary>
    internal void ForEach<T>(Action<Tween, T> visit, T argument)
    {
        passes++;
        for (int i = listaTween.Count - 1; i >= 0; i--)
            if (listaTween[i] is { InList: true } tween) visit(tween, argument);
        passes--;
        Tidy();
    }

    private void Pass(bool physics)
    {
        passes++;
        // What a callback adds takes part in the same pass.
        for (int i = 0; i < listaTween.Count; i++)
            if (listaTween[i] is { InList: true } tween && tween.runOnPhysicsStep == physics) Step(tween);
        passes--;
        Tidy();
    }

    /// <summary>What cannot be tweened, such as a part that its own object has lost, must not hold up the others.</summary>
    private void Step(Tween tween)
    {
        try { tween.Step(); }
        catch (Exception fault)
        {
            Log.Exception(fault);
            RimuoviTween(tween);
        }
    }

    private void Tidy()
    {
        if (passes == 0 && tweenAttivi != listaTween.Count) listaTween.RemoveAll(static t => !t.InList);
    }
}
