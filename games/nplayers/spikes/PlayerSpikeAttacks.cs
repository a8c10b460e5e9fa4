/*
 * Moves one player's dog and carries it through a hit. In PhysicsStep the input, or a bot's answer
 * to it, becomes velocity; contact with a striking spike leads to GetHit, which takes a life and
 * starts the knockout. From there Frame flies the skin about by moving the mesh alone, Inflate
 * restores the look and StandUp hands back control, while isKnockedOut keeps out movement and
 * further hits. Setup has to come first, as the rest relies on the controller it stores.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.SpikeAttacks;

/// <summary>A balloon dog. One prick and it is a limp skin for a while, until it has blown itself up again.</summary>
public sealed class PlayerSpikeAttacks : Component, IContacts2D
{
    public const string SpikeTag = "Palla";
    private const float HarmlessSpeed = .5f, Waddle = 8, StepsPerSecond = 3, LimpShare = .8f, FlightShare = .55f, FlightReach = 1.7f;
    private const int FlightLoops = 2, FlightSpins = 3, FlightOrder = 39;
    private ControllerSpikeAttacks gameController = null!;
    private SpikeBot? bot;
    private Vector2 playerInput;
    private double hitAt;
    private float hitAngle, flightSeconds;
    private int restingOrder;

    public required Player player { get; init; }

    /// <summary>Units a second.</summary>
    public required float playerSpeed { get; init; }
    public required Body2D rb { get; init; }
    public required Collider2D body { get; init; }

    /// <summary>Turns to where the dog goes.</summary>
    public required Transform mesh { get; init; }
    public required Figure figure { get; init; }
    public required Picture dullEffect { get; init; }
    public required ParticleEmitter hitEffect { get; init; }
    public required AudioSource walkingNoise { get; init; }
    public required GameObject crown { get; init; }
    public required ParticleEmitter sweat { get; init; }

    public bool isKnockedOut { get; private set; }

    /// <summary>Where its person wants it to go, for the next physics step.</summary>
    public Vector2 Input { set => playerInput = value; }

    public void SetCrownActive(bool active) => crown.SetActive(active);

    public void SetSweatActive(bool active)
    {
        if (active) sweat.Play();
        else sweat.Stop();
    }

    public void Setup(ControllerSpikeAttacks controller, Vector2 place)
    {
        gameController = controller;
        restingOrder = figure.Sprite.Order;
        rb.Position = place;
        // Faces the middle of the lawn; a dog in the very middle has no direction to it and looks
        // up instead.
        mesh.Up = new(place == Vector2.Zero ? Vector2.UnitY : -place, 0);
        walkingNoise.Pitch = World.Random.Between(.9f, 1.1f);
        if (controller.IsBots(player)) bot = new(this, controller);
    }

    /// <summary>
    /// Hurts only a dog that is up, and only when the tagged part has a body faster than .5 and its
    /// parent is a fork not on its way back. A part without a body or a parent does nothing.
    /// </summary>
    void IContacts2D.ContactEnter(in Contact2D contact)
    {
        GameObject other = contact.Other.GameObject;
        if (isKnockedOut || other.Tag != SpikeTag || contact.Other.Body is not { } spike || spike.Velocity.Length() <= HarmlessSpeed) return;
        if (other.Parent?.Get<SpikesController>() is { isRetreating: false }) GetHit();
    }

    /// <summary>The air leaves it, and the skin whizzes about over everything before it drops where it was.</summary>
    protected override void Frame()
    {
        if (flightSeconds == 0) return;
        float part = MathF.Min((float)(World.Clock.Time - hitAt) / flightSeconds, 1);
        // Two rounds about the dog's place, widest half way: reach is 1.2 at a quarter, 1.7 at a
        // half and back to zero at the end. Three whole spins bring the mesh back to hitAngle.
        float way = (hitAngle + 360 * FlightLoops * part) * MathF.PI / 180, reach = FlightReach * MathF.Sin(part * MathF.PI);
        mesh.LocalPosition = new(MathF.Cos(way) * reach, MathF.Sin(way) * reach, 0);
        mesh.Angle = hitAngle + 360 * FlightSpins * part;
        // Zero stands for no flight and is set only after the last placement, so the mesh ends
        // where it began.
        if (part >= 1) flightSeconds = 0;
    }

    protected override void PhysicsStep()
    {
        if (isKnockedOut || !gameController.inited || gameController.gameWon)
        {
            rb.Velocity = Vector2.Zero;
            walkingNoise.Volume = 0;
            figure.Lean = 0;
            return;
        }
        rb.Velocity = playerInput * playerSpeed;
        if (playerInput != Vector2.Zero) mesh.Up = new(playerInput, 0);
        // Used up in each step, so the dog stops unless Input is set again before the next one.
        playerInput = Vector2.Zero;
        if (bot is not null) rb.Velocity = bot.PlayCpu(rb.Velocity);
        float share = rb.Velocity.Length() / playerSpeed;
        walkingNoise.Volume = share;
        figure.Lean = MathF.Sin((float)World.Clock.Time * StepsPerSecond * MathF.Tau) * Waddle * MathF.Min(share, 1);
    }

    private void GetHit()
    {
        // Read once, so a tempo that quickens meanwhile does not shift this knockout. With 2
        // seconds the skin is limp for 1.6, flies for the first .88 of them, and the dog is up
        // again at 2.
        float seconds = gameController.tempo.knockOut;
        SpikesSounds.Bang.Play(channel: 2);
        isKnockedOut = body.IsTrigger = true;
        hitEffect.Play();
        figure.Strike(dullEffect, seconds * LimpShare);
        figure.Squash();
        (hitAt, hitAngle, flightSeconds) = (World.Clock.Time, mesh.Angle, seconds * LimpShare * FlightShare);
        figure.Sprite.Order = FlightOrder;
        gameController.DecreasePlayerScore(player, victoryScreenDelay: gameController.delayBeforeGameEndsTwoPlayer);
        // Has to follow the loss of the life, as it reads the scores anew.
        gameController.UpdateCrownsAndSweats();
        VelmaroTween.DelayedCall(GameObject, Inflate, seconds * LimpShare);
        VelmaroTween.DelayedCall(GameObject, StandUp, seconds);
    }

    private void Inflate()
    {
        // The order goes back even after a win; only the puff and its sound are left out then.
        figure.Sprite.Order = restingOrder;
        if (gameController.gameWon) return;
        figure.Squash(-1.5f);
        SpikesSounds.Inflate.Play();
    }

    private void StandUp()
    {
        rb.Velocity = Vector2.Zero;
        isKnockedOut = body.IsTrigger = false;
    }
}
