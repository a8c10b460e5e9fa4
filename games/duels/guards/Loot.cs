/*
 * Keeps one piece of money's worth and whether it lies free, and shows or hides its object to
 * match; it is not free until PutDown is called.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.GuardieLadri;

/// <summary>Money that lies about.</summary>
public sealed class Loot : Component
{
    public required int valore { get; init; }

    /// <summary>Not yet taken.</summary>
    public bool isFree { get; private set; }

    public void Prendi()
    {
        isFree = false;
        GameObject.Scompari();
    }

    public void PutDown()
    {
        isFree = true;
        GameObject.Appari();
    }
}
