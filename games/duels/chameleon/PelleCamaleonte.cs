using Doravix.Engine;

namespace Harrowmint.Doravix.Camaleonti;

/// <summary>How the chameleon looks as long as it belongs to one side.</summary>
public sealed record PelleCamaleonte(Giocatore giocatore, GameObject corpo, Figure testa)
{
    public void Mostra(bool isShown)
    {
        corpo.SetActive(isShown);
        testa.GameObject.SetActive(isShown);
    }
}
