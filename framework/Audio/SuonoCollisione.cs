using Doravix.Engine;

/// <summary>Sounds when its object hits certain others, with a volume that is tuned to the game's speeds.</summary>
public sealed class SuonoCollisione : Component, IContacts2D, IContacts3D
{
    /// <summary>The speed at which <see cref="volumeMassimoImpatto"/> is reached. Faster impacts go beyond it.</summary>
    private const float ReferenceSpeed = 100;

    public Sound[] suoni { get; set; } = [];

    /// <summary>The tags of what makes a sound; null for everything.</summary>
    public string[]? tagConsentite { get; set; }

    /// <summary>The layers of what makes a sound, a bit for each.</summary>
    public int layerConsentiti { get; set; } = ~0;

    /// <summary>Slower impacts are silent.</summary>
    public float sogliaRumore { get; set; } = .05f;
    public float volumeMinimoImpatto { get; set; }
    public float volumeMassimoImpatto { get; set; } = 1;
    public float modificatoreVolume { get; set; } = 1;
    public float randomPitch { get; set; } = .1f;

    public void ContactEnter(in Contact2D contact) => Impatto(contact.Speed, contact.Other.GameObject);
    public void ContactEnter(in Contact3D contact) => Impatto(contact.Speed, contact.Other.GameObject);

    public void Impatto(float velocita, GameObject oggetto)
    {
        if (velocita < sogliaRumore || (layerConsentiti >> oggetto.Layer & 1) == 0) return;
        if (tagConsentite is not null && !tagConsentite.Contains(oggetto.Tag)) return;
        suoni.Play(1, randomPitch, float.Lerp(volumeMinimoImpatto, volumeMassimoImpatto, velocita / ReferenceSpeed) * modificatoreVolume);
    }
}
