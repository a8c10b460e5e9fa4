using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.NPlayers.FourInARow;

/// <summary>A coin that falls into its column, bounces, and goes back to sleep.</summary>
public sealed class FourInARowPin : Component, IContacts2D
{
    /// <summary>What coins land on: the floor, and other coins.</summary>
    public const string Wall = "Muro";
    public const float Bounciness = .38f;
    private const float SecondsToRest = .5f, BurstSize = .06f;
    private double landedAt;
    private Body2D body = null!;

    public bool HasCollided { get; private set; }
    public required Figure Face { get; init; }

    /// <summary>Where it belongs, seen from the board: it never lies anywhere else.</summary>
    public required Vector3 Place { get; init; }
    public Action? AudioPlayAction { get; init; }

    internal static FourInARowPin Crea(GameObject board, Player player, Vector3 start, Vector3 end, Action landed)
    {
        GameObject coin = board.Child("Coin");
        coin.Tag = Wall;
        coin.Transform.LocalPosition = start with { X = end.X };
        coin.Add(new CircleCollider { Radius = FourInARowTemplate.Cell / 2, Bounciness = Bounciness, Friction = 0 });
        Body2D body = coin.Add(new Body2D { FreezeX = true, FreezeRotation = true, IsBullet = true, CanSleep = false });
        Figure face = Figure.Add(coin, mood => FourInARowArt.Coin(player, mood), FourInARowTemplate.CoinSize, order: 10, Mood.Shocked);
        return coin.Add(new FourInARowPin { body = body, Face = face, Place = end, AudioPlayAction = landed });
    }

    public void ContactEnter(in Contact2D contact)
    {
        if (HasCollided || contact.Other.GameObject.Tag != Wall) return;
        (HasCollided, landedAt) = (true, World.Clock.Time);
        VFXManager.Instance.EsplosioneFrontView(TipoImpatto.Radiale, new(contact.Point, 0), new(0, 0, 0), BurstSize, 9);
        Face.Squash();
        Face.Feel(Mood.Dizzy, .5f);
        Face.Mood = Mood.Happy;
        AudioPlayAction?.Invoke();
    }

    /// <summary>After its last bounce it is part of the frame, so that a column never trembles.</summary>
    protected override void PhysicsStep()
    {
        if (!HasCollided || body.Kind == BodyKind.Static || World.Clock.Time < landedAt + SecondsToRest) return;
        body.Kind = BodyKind.Static;
        Transform.LocalPosition = Place;
    }
}
