using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.NPlayers.StackJump;

/// <summary>The bird: it stands, jumps, and is knocked off by what it did not jump over.</summary>
public sealed class CharacterStackJump : Component, IContacts2D
{
    /// <summary>Marks the bird's feet for whatever slides under them.</summary>
    public const string FeetTag = "Player";

    public const int Standing = 0, Jumping = 1, Hit = 2;
    private const float BurstSize = .5f, JumpForce = .6f;
    private const int BurstOrder = 70;
    private float safetyDelay;

    public StackJump gameInstance { get; private set; } = null!;
    public required Body2D body { get; init; }

    /// <summary>Shows one look for each state.</summary>
    public required BirdLook look { get; init; }

    /// <summary>Where the bird touches what it stands on, and how far around that it looks for ground.</summary>
    public required Transform bottom { get; init; }
    public required float bottomHitboxSize { get; init; }

    /// <summary>The layers that it can stand on, a bit for each.</summary>
    public required int whatIsGround { get; init; }

    /// <summary>Seconds on the ground before the next jump.</summary>
    public float jumpSpamSafetyDelay { get; init; } = .1f;
    public required ParticleEmitter landingEffect { get; init; }
    public required ParticleEmitter fallingTrail { get; init; }

    public bool canJump { get; private set; }
    public int currentState { get; private set; }

    public void Jump(float jumpPower, Sound jumpSound)
    {
        jumpSound.Knock(JumpForce);
        body.Velocity = Vector2.Zero;
        body.Impulse(new(0, jumpPower));
        SetState(Jumping);
        look.Stretch();
    }

    /// <summary>Changes the look. Who was hit stays so until <see cref="SetStateForced"/>.</summary>
    public void SetState(int state)
    {
        if (currentState != Hit) Show(state);
    }

    public void SetStateForced(int state)
    {
        fallingTrail.Clear();
        Show(state);
    }

    /// <summary>Tumbles off the tower.</summary>
    public void Fall(Vector2 force)
    {
        SetState(Hit);
        fallingTrail.Play();
        body.FreezeX = body.FreezeRotation = false;
        body.Push(force);
    }

    /// <summary>From now on the bird goes where it is led.</summary>
    public void BeginFlight(Vector2 from)
    {
        SetStateForced(Jumping);
        (body.Velocity, body.AngularVelocity) = (Vector2.Zero, 0);
        body.Kind = BodyKind.Kinematic;
        body.Position = from;
    }

    public void EndFlight()
    {
        body.Kind = BodyKind.Dynamic;
        (body.Velocity, body.AngularVelocity) = (Vector2.Zero, 0);
        body.FreezeX = body.FreezeRotation = true;
        SetState(Standing);
    }

    public void PlayLandingEffect() => landingEffect.Play();

    protected override void Created() => gameInstance = GameObject.GetInParents<StackJump>()!;

    protected override void Frame()
    {
        if (World.Physics2D.OverlapCircle(bottom.Position2, bottomHitboxSize, whatIsGround) is null) canJump = false;
        else if (!canJump)
        {
            safetyDelay -= World.Clock.DeltaTime;
            if (safetyDelay > 0) return;
            (canJump, safetyDelay) = (true, jumpSpamSafetyDelay);
        }
    }

    void IContacts2D.ContactEnter(in Contact2D contact)
    {
        if (contact.Other.GameObject.Get<BrickStackJump>() is not { } brick || gameInstance.isDead) return;
        if (currentState == Jumping) look.Squash();
        SetState(Standing);
        if (gameInstance.controller.gameWon) return;
        // The lower brick of a double one can only be met from the side.
        if (!brick.isBrickPassed || brick.brickAbove is not null)
        {
            VFXManager.Instance.EsplosioneFrontView(TipoImpatto.Radiale, new(contact.Point, 0), gameInstance.player.GetColor(), BurstSize, BurstOrder);
            gameInstance.FailedJump(brick);
        }
        else if (!brick.scoreCalculated) gameInstance.SuccessfulJump(brick);
    }

    private void Show(int state)
    {
        if (state == currentState) return;
        currentState = state;
        look.Show(state);
    }
}
