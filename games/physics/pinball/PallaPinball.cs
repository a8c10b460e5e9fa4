/*
 * Plays one sound for arms and another for other contacts, scaled by speed: 11 gives a strength of
 * 1.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Pinball;

/// <summary>What the ball's knocks sound like.</summary>
public sealed class PallaPinball : Component, IContacts2D
{
    public const string Tag = "Porta";
    private const float HardKnock = 11;

    void IContacts2D.ContactEnter(in Contact2D contact) =>
        (contact.Other.Get<BraccioPinball>() is null ? Sounds.BallClick : Sounds.WallHit).Knock(contact.Speed / HardKnock);
}
