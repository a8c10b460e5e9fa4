using Doravix.Engine;

/// <summary>Shows and hides any object: with its <see cref="Transizione"/>, or at once where it has none.</summary>
public static class TransizioneExtensionMethod
{
    public static void Appari(this GameObject owner, Action? callbackAppari = null)
    {
        if (owner.Get<Transizione>() is { } transizione)
        {
            transizione.Appari(callbackAppari);
            return;
        }
        owner.SetActive(true);
        callbackAppari?.Invoke();
    }

    /// <param name="disattiva">Switches the object off at the end. One without a transition is switched off anyway.</param>
    public static void Scompari(this GameObject owner, bool disattiva = true, Action? callbackScompari = null)
    {
        if (owner.Get<Transizione>() is { } transizione)
        {
            transizione.Scompari(disattiva, callbackScompari);
            return;
        }
        owner.SetActive(false);
        callbackScompari?.Invoke();
    }

    public static void Scompari(this GameObject owner, Action callbackScompari) => owner.Scompari(true, callbackScompari);

    public static void Appari(this Transform owner, Action? callbackAppari = null) => owner.GameObject.Appari(callbackAppari);
    public static void Scompari(this Transform owner, bool disattiva = true, Action? callbackScompari = null) => owner.GameObject.Scompari(disattiva, callbackScompari);
    public static void Scompari(this Transform owner, Action callbackScompari) => owner.GameObject.Scompari(true, callbackScompari);
}
