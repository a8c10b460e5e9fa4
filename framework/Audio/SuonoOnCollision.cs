using Doravix.Engine;

/// <summary>Sounds when its object hits something, the louder the faster.</summary>
public sealed class SuonoOnCollision : Component, IContacts2D, IContacts3D
{
    private const float FullVolumeSpeed = 5;

    public Sound[] suoni { get; set; } = [];

    /// <summary>Impacts up to this speed are silent.</summary>
    public float sogliaRumore { get; set; }
    public float randomPitch { get; set; } = .28f;

    public void ContactEnter(in Contact2D contact) => Impatto(contact.Speed);
    public void ContactEnter(in Contact3D contact) => Impatto(contact.Speed);

    private void Impatto(float velocita)
    {
        if (velocita > sogliaRumore) suoni.Play(1, randomPitch, velocita / FullVolumeSpeed);
    }
}
