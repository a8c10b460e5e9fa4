using Doravix.Engine;

/// <summary>Makes an object from a template of the world when somebody asks for it, and takes it away again.</summary>
public sealed class IstanziaRisorsa : Component
{
    public string nomeRisorsa { get; init; } = "CrossPromotion";
    public GameObject? oggettoIstanziato { get; private set; }

    public void Istanzia()
    {
        if (World.Templates.Has(nomeRisorsa)) oggettoIstanziato = World.Templates.Create(nomeRisorsa);
        else EngineLog.Warning($"There is no template '{nomeRisorsa}'.");
    }

    public void Distruggi()
    {
        oggettoIstanziato?.Destroy();
        oggettoIstanziato = null;
    }
}
