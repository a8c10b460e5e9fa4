/*
 * Keeps whether a piece of money can be taken, and changes that together with its visibility; it
 * is not free until Posa is called.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.GuardieLadri;

/// <summary>Money that lies about.</summary>
public sealed class Bottino : Component
{
    public required int valore { get; init; }

    /// <summary>Not yet taken.</summary>
    public bool isLibero { get; private set; }

    public void Prendi()
    {
        isLibero = false;
        GameObject.Scompari();
    }

    public void Posa()
    {
        isLibero = true;
        GameObject.Appari();
    }
}
