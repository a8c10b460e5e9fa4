using Doravix.Engine;

namespace Harrowmint.Doravix.Camaleonti;

/// <summary>How the chameleon looks as long as it belongs to one side.</summary>
public sealed record ChameleonSkin(Giocatore giocatore, GameObject corpo, Figure testa)
{
    public void Show(bool isShown)
    {
        corpo.SetActive(isShown);
        testa.GameObject.SetActive(isShown);
    }
}
