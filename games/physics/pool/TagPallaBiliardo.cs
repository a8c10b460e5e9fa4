using Doravix.Engine;

namespace Harrowmint.Doravix.Pool;

/// <summary>Every ball: it knows what it is, and wakes up while it rolls.</summary>
public sealed class TagPallaBiliardo : Component, IContacts2D
{
    private const float Wakes = 5, FallsAsleep = 1.2f;

    public required TipoPallaBiliardo tipoPalla { get; init; }
    public required Body2D myRigidbody { get; init; }

    /// <summary>Eyes that are only there while the ball rolls.</summary>
    public GameObject? eyes { get; init; }

    /// <summary>Cushions that it touched during the present shot.</summary>
    public int cushions { get; set; }

    public void ContactEnter(in Contact2D contact)
    {
        if (contact.Other.Body is null) cushions++;
    }

    protected override void Frame()
    {
        if (eyes is null || myRigidbody.Velocity.Length() > (eyes.IsActive ? FallsAsleep : Wakes) == eyes.IsActive) return;
        eyes.SetActive(!eyes.IsActive);
    }
}
