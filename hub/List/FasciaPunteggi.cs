using System.Collections;
using Doravix.Engine;

/// <summary>Counts each side's wins of this evening.</summary>
public sealed class FasciaPunteggi : Component
{
    /// <summary>Seconds until the curtain is out of the way.</summary>
    private const float Pausa = .3f;

    public required Label scrittaPuntiRosso { get; init; }
    public required Label scrittaPuntiBlu { get; init; }

    protected override void OnEnabled() => Run(CountCo());

    /// <summary>Nobody is to miss how the last win is counted.</summary>
    private IEnumerator CountCo()
    {
        yield return Wait.Until(() => Controller.IsCreato && !World.Input.Blocked);
        Controller hub = Controller.Instance!;
        if (scrittaPuntiRosso.Text == TextOf(hub.redWinsCount) && scrittaPuntiBlu.Text == TextOf(hub.blueWinsCount)) yield break;
        yield return Wait.RealSeconds(Pausa);
        Punto(scrittaPuntiRosso, hub.redWinsCount);
        Punto(scrittaPuntiBlu, hub.blueWinsCount);
    }

    /// <summary>A new number comes with a beat of its badge.</summary>
    private static void Punto(Label label, int wins)
    {
        if (label.Text == TextOf(wins)) return;
        label.Text = TextOf(wins);
        VelmaroTween.Punch(label.GameObject.Parent!, 1.5f);
    }

    private static string TextOf(int wins) => FormattableString.Invariant($"{wins}");
}
