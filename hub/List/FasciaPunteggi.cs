using Doravix.Engine;

/// <summary>Counts each side's wins of this evening.</summary>
public sealed class FasciaPunteggi : Component
{
    public required Label scrittaPuntiRosso { get; init; }
    public required Label scrittaPuntiBlu { get; init; }

    protected override void OnEnabled()
    {
        if (!Controller.IsCreato) return;
        Controller hub = Controller.Instance!;
        Punto(scrittaPuntiRosso, hub.redWinsCount);
        Punto(scrittaPuntiBlu, hub.blueWinsCount);
    }

    /// <summary>A new number comes with a beat.</summary>
    private static void Punto(Label label, int wins)
    {
        string text = FormattableString.Invariant($"{wins}");
        if (label.Text == text) return;
        label.Text = text;
        VelmaroTween.Punch(label.GameObject, 1.5f);
    }
}
