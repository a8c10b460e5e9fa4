using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>A caption with another joke each time that somebody comes back to it.</summary>
public sealed class ScrittaScherzosa : Component
{
    /// <summary>Below the screen nobody sees the change; a little above its edge the next one is due.</summary>
    private const float posizioneCambio = -60, posizioneRitorno = 60;
    private int indice;
    private bool scrittaCambiata = true;

    public required Label scrittaTraduzione { get; init; }
    public required IReadOnlyList<StringaTradotta> stringhe { get; init; }

    protected override void Frame()
    {
        float height = GameObject.Need<UiBox>().ToScreen(default).Y;
        if (height < posizioneCambio && !scrittaCambiata) Cambia();
        else if (height > posizioneRitorno) scrittaCambiata = false;
    }

    private void Cambia()
    {
        indice = (indice + 1) % stringhe.Count;
        scrittaTraduzione.Text = stringhe[indice].GetStringaTradotta();
        scrittaCambiata = true;
    }
}
