using System.Globalization;
using System.Numerics;
using Doravix.Engine;

/// <summary>A ruler: it measures how far two objects are apart, for whoever lays out a game. It makes its own ends if it is given none.</summary>
public sealed class Righello : Component
{
    public Transform? uno { get; set; }
    public Transform? due { get; set; }

    /// <summary>What one unit of the world counts.</summary>
    public float modificatore { get; set; } = 1;
    public int cifreDecimali { get; set; } = 2;
    public float misura { get; private set; } = -1;

    /// <summary>The measure as people of the present language write it.</summary>
    public string testoMisura { get; private set; } = "";

    public void AggiornaScritta() => testoMisura = misura.ToString($"F{cifreDecimali}", CultureInfo.CurrentCulture);

    protected override void Created()
    {
        uno ??= GameObject.Mark("A", Vector3.UnitX);
        due ??= GameObject.Mark("B", -Vector3.UnitX);
    }

    protected override void LateFrame()
    {
        if (uno is not { GameObject.IsAlive: true } a || due is not { GameObject.IsAlive: true } b) return;
        float now = Vector3.Distance(a.Position, b.Position) * modificatore;
        if (now == misura) return;
        misura = now;
        AggiornaScritta();
    }
}
