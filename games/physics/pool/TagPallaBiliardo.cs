using Doravix.Engine;

namespace Harrowmint.Doravix.Pool;

/// <summary>Every ball: it knows what it is, and wakes up while it rolls.</summary>
public sealed class TagPallaBiliardo : Component, IContacts2D
{
    private const float Wakes = 5, FallsAsleep = 1.2f;

    public required TipoPallaBiliardo tipoPalla { get; init; }
    public required Body2D myRigidbody { get; init; }

    /// <summary>Eyes that are only there while the ball rolls.</summary>
    public GameObject? occhi { get; init; }

    /// <summary>Cushions that it touched during the present shot.</summary>
    public int sponde { get; set; }

    public void ContactEnter(in Contact2D contact)
    {
        if (contact.Other.Body is null) sponde++;
    }

    protected override void Frame()
    {
        if (occhi is null || myRigidbody.Velocity.Length() > (occhi.IsActive ? FallsAsleep : Wakes) == occhi.IsActive) return;
        occhi.SetActive(!occhi.IsActive);
    }
}
