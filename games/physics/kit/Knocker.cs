using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Shots;

/// <summary>Lets a body be heard when it bumps into others, or into what stands still.</summary>
public sealed class Knocker : Component, IContacts2D
{
    public required Sound OnBodies { get; init; }
    public required Sound OnWalls { get; init; }

    /// <summary>Speeds, in units a second, that are heard at full volume.</summary>
    public required float BodySpeed { get; init; }
    public required float WallSpeed { get; init; }

    public void ContactEnter(in Contact2D contact)
    {
        float speed = MathF.Abs(Vector2.Dot(contact.RelativeVelocity, contact.Normal));
        if (contact.Other.Body is null) OnWalls.Knock(speed / WallSpeed);
        else OnBodies.Knock(speed / BodySpeed);
    }
}
