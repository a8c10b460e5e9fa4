using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Shots;

/// <summary>Lets a body be heard when it bumps into others, or into what stands still.</summary>
public sealed class Knocker : Component, IContacts2D
{
    public required Blows OnBodies { get; init; }
    public required Blows OnWalls { get; init; }

    public void ContactEnter(in Contact2D contact) =>
        (contact.Other.Body is null ? OnWalls : OnBodies).Hit(MathF.Abs(Vector2.Dot(contact.RelativeVelocity, contact.Normal)));
}
