/*
 * Drives one car, with the same steering for a person and for the bot. In a physics step Think, if
 * the car is a CPU, writes a direction into the joystick; Guida then reads it, turns the drawn
 * body and pushes the rigid one. Frame shows what came of that: key, engine and tyre marks.
 * Triggers keep the car's place on the lap: checkpoints count laps, waypoints lead the bot, and
 * the track's surface decides sterrato. Steering waits for the controller's canTap.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Macchinina;

/// <summary>A toy car. Its nose turns to the stick and pushes it on, while the rest of it still slides where it was going.</summary>
public sealed class Macchinina : Component, IContacts2D, ITriggers2D
{
    private const float DriftThreshold = 1.9f, FullImpact = 9, KeyTurns = 55, PartyKeyTurns = 1500, PartySeconds = 1, Fright = .25f, FrightSeconds = .6f;
    /// <summary>
    /// The first keeps the speed given at creation, so that a second SlowDown does not multiply the
    /// first. The other two are seconds that run down.
    /// </summary>
    private float velocitaMassimaIniziale, party, distraction;
    private Vector2 slip;

    public required Giocatore giocatore { get; init; }
    public required Body2D myRigid { get; init; }

    /// <summary>What is drawn, and turns.</summary>
    public required Transform myTransform { get; init; }
    public required TrailRenderer sciaDx { get; init; }
    public required TrailRenderer sciaSx { get; init; }
    public required ParticleEmitter fumo { get; init; }

    /// <summary>The key on its back, which turns as fast as it drives.</summary>
    public required Transform chiave { get; init; }
    public required Figure pilot { get; init; }

    /// <summary>Two engines: one on the track, one beside it.</summary>
    public required AudioSource motore { get; init; }
    public required AudioSource motoreSterrato { get; init; }

    /// <summary>Force at full deflection.</summary>
    public required float accelerazione { get; init; }

    /// <summary>Units a second.</summary>
    public required float velocitaMassima { get; set; }

    /// <summary>The part of the remaining turn that it makes in a physics step.</summary>
    public required float potenzaSterzo { get; init; }
    public float modificatoreVolumeMotore { get; init; } = .05f;
    public float lerpVolumeMotore { get; init; } = 1;

    /// <summary>How far beside a waypoint the bot aims at worst, and the chance that it dreams on the way to the next one.</summary>
    public required float carelessness { get; init; }
    public required float distractionChance { get; init; }

    public required JoystickMobile joystick { get; init; }
    /// <summary>
    /// Looked up on first use, because the template adds the controller only after it has built the
    /// cars.
    /// </summary>
    public ControllerMacchinine controllerMacchinine => field ??= GameObject.NeedInParents<ControllerMacchinine>();
    public bool CPU { get; set; }

    /// <summary>Off the track.</summary>
    public bool sterrato { get; private set; }
    public int ultimoCheckPointToccato { get; private set; }
    public int ultimoWaypointToccato { get; private set; }
    public int waypointDaRaggiungere { get; private set; } = 1;

    /// <summary>The bot's top speed, by its strength.</summary>
    public void SlowDown(float power) => velocitaMassima = velocitaMassimaIniziale * power;

    /// <summary>
    /// A kinematic body would roll on at the speed it has, so the velocity goes to zero too. The
    /// trails end here because Frame leaves them alone once canTap is false.
    /// </summary>
    public void Blocca()
    {
        myRigid.Velocity = Vector2.Zero;
        myRigid.Kind = BodyKind.Kinematic;
        SetScia(false);
    }

    public void SetScia(bool valore)
    {
        // The right trail answers for both. Without this return, Frame would start or stop the
        // smoke again each time it runs.
        if (sciaDx.IsEmitting == valore) return;
        sciaDx.IsEmitting = sciaSx.IsEmitting = valore;
        if (valore) fumo.Play();
        else fumo.Stop();
    }

    /// <summary>The key whirls.</summary>
    public void Celebrate()
    {
        party = PartySeconds;
        pilot.Feel(Mood.Joy, PartySeconds);
    }

    protected override void Created() => velocitaMassimaIniziale = velocitaMassima;

    protected override void PhysicsStep()
    {
        if (!controllerMacchinine.canTap) return;
        if (CPU) Think();
        Guida();
        myRigid.CapSpeed(velocitaMassima);
    }

    protected override void Frame()
    {
        float seconds = World.Clock.DeltaTime, speed = myRigid.Velocity.Length();
        party = MathF.Max(party - seconds, 0);
        chiave.LocalAngle += seconds * (speed * KeyTurns + PartyKeyTurns * party);
        PlayEngine(speed * modificatoreVolumeMotore, lerpVolumeMotore * seconds);
        // Only speed across the nose counts: driving straight leaves no marks however fast,
        // sliding sideways at 2 does.
        if (controllerMacchinine.canTap) SetScia(MathF.Abs(Vector2.Dot(myRigid.Velocity, myTransform.Right.AsVector2())) > DriftThreshold);
    }

    void ITriggers2D.TriggerEnter(Collider2D own, Collider2D other)
    {
        if (other.GameObject.Tag == PistaMacchinine.Tag) sterrato = false;
        else if (other.GameObject.Get<CheckpointMacchinina>() is { } line) Cross(line.numeroCheckPoint);
        else if (other.GameObject.Get<WaypointMacchinina>() is { } waypoint) Reach(waypoint.numeroWaypoint);
    }

    void ITriggers2D.TriggerExit(Collider2D own, Collider2D other)
    {
        if (other.GameObject.Tag == PistaMacchinine.Tag) sterrato = true;
    }

    void IContacts2D.ContactEnter(in Contact2D contact)
    {
        // Only speed along the normal counts, so scraping along a rail is a soft knock. 4.5 gives
        // 4.5 / 9 = .5, and 9 or more gives 1. Below 2.25 there is a sound, but no squash and no
        // fright.
        float force = MathF.Min(MathF.Abs(Vector2.Dot(contact.RelativeVelocity, contact.Normal)) / FullImpact, 1);
        (contact.Other.Body is null ? Sounds.WallHit : Sounds.PuckHit).Knock(force, 1.3f);
        if (force < Fright) return;
        pilot.Squash(force);
        if (contact.Other.Body is null) return;
        pilot.Feel(Mood.Shocked, FrightSeconds);
        controllerMacchinine.Bumped(contact.Point);
    }

    private void Guida()
    {
        Vector2 stick = joystick.direzione;
        myTransform.LocalAngle = Rotations.TurnTowards(myTransform.LocalAngle, stick, potenzaSterzo);
        // The push follows the nose, not the stick, so the car swings wide until the nose has come
        // round. Half deflection gives half the force.
        myRigid.Push(myTransform.Up.AsVector2() * (stick.Length() * accelerazione));
    }

    private void PlayEngine(float loud, float lerp)
    {
        (motoreSterrato.Mute, motore.Mute) = (false, sterrato);
        if (sterrato) motoreSterrato.Volume = Math.Clamp(lerp, 0, 1) * loud * 100;
        else
        {
            // Back on the track, the dirt engine dies away ten times as fast as the other one
            // swells.
            motoreSterrato.Volume = float.Lerp(motoreSterrato.Volume, 0, Math.Clamp(10 * lerp, 0, 1));
            motore.Volume = float.Lerp(motore.Volume, loud, Math.Clamp(lerp, 0, 1));
        }
        AudioSource heard = sterrato ? motoreSterrato : motore;
        heard.Pitch = float.Lerp(heard.Pitch, 1 + .5f * loud, Math.Clamp(sterrato ? 10 * lerp : lerp, 0, 1));
    }

    private void Cross(int line)
    {
        // Lines count only in order: after 4 only 5 is taken, so turning back or cutting across
        // gains nothing. With ten lines, 0 after 9 closes the lap, while 0 with no other line
        // passed does nothing.
        if (line == ultimoCheckPointToccato + 1) ultimoCheckPointToccato = line;
        else if (line == 0 && ultimoCheckPointToccato + 1 == controllerMacchinine.numeroCheckPoint && ultimoCheckPointToccato > 0)
        {
            ultimoCheckPointToccato = 0;
            controllerMacchinine.GiroCompletato(giocatore);
        }
    }

    private void Reach(int waypoint)
    {
        int count = controllerMacchinine.listaWaypoint.Count;
        // With 20 waypoints, touching 18 aims at 19, touching 19 aims at 0, and 0 then aims at 1.
        // Other numbers return early, so the bot errs once for each waypoint gained.
        if (waypoint == ultimoWaypointToccato + 1) (ultimoWaypointToccato, waypointDaRaggiungere) = (waypoint, waypoint + 1 == count ? 0 : waypoint + 1);
        else if (waypoint == 0 && count == ultimoWaypointToccato + 1) (ultimoWaypointToccato, waypointDaRaggiungere) = (0, 1);
        else return;
        if (CPU) Err();
    }

    private void Think()
    {
        // While this is above zero, Think leaves the joystick as it was, and the bot misses the
        // bend.
        distraction -= World.Clock.PhysicsStep;
        if (distraction > 0 || waypointDaRaggiungere >= controllerMacchinine.listaWaypoint.Count
            || controllerMacchinine.listaWaypoint[waypointDaRaggiungere] is not { } next) return;
        joystick.SetDirezione(Vector2.Normalize(next.Transform.Position2 + slip - Transform.Position2));
    }

    /// <summary>Nobody takes every bend alike, and now and then somebody looks out of the window.</summary>
    private void Err()
    {
        // The error holds until the next waypoint. With a chance of .3 and a difficulty of .8, a
        // dream comes in .3 * .2 = 6 of 100 cases.
        slip = Chance.Direction(World.Random).AsVector2() * (carelessness * World.Random.NextSingle());
        if (World.Random.NextSingle() < distractionChance * (1 - controllerMacchinine.difficoltaCalcolata)) distraction = World.Random.Between(.15f, .4f);
    }
}
