/*
 * Turns whatever the ball touches into play. Solid contacts push it off along the normal, and
 * those with the fence add a sound and, near a post, an effect. Triggers either report a goal to
 * the controller or lead to Kick, which drives the ball towards the far goal and leaves the member
 * in controller.last.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix.Calcio;

/// <summary>Whoever touches it kicks it towards the enemy's goal.</summary>
public sealed class PalloneCalcio : Component, IContacts2D, ITriggers2D
{
    public const string Wall = "Muro", Goal = "Porta";
    private const float KickForce = .5f, LoudSpeed = 22, PostFrom = 2, PostTo = 5;

    public ControllerCalcio controller => field ??= GameObject.NeedInParents<ControllerCalcio>();
    public required Body2D myRigid { get; init; }

    /// <summary>The force, for one step, with which it leaves what it bumps into, and a foot.</summary>
    public required float potenzaRimbalzo { get; init; }
    public required float potenzaCalcio { get; init; }
    public required EggLook look { get; init; }
    public Sound suonoPalo { get; init; } = Sounds.Clang;

    void IContacts2D.ContactEnter(in Contact2D contact)
    {
        myRigid.Push(contact.Normal * potenzaRimbalzo);
        if (contact.Other.GameObject.Tag != Wall) return;
        Sounds.WallHit.Knock(contact.Speed / LoudSpeed);
        // Wall hits count as post hits while the ball's centre is 2 to 5 units from x = 0: the
        // posts stand at 5, so 4.2 clangs and 7 only thuds.
        if (MathF.Abs(myRigid.Position.X) is < PostFrom or > PostTo) return;
        VFXManager.Instance.Esplosione(TipoImpatto.Direzione, new(contact.Point, 0), Vector3.UnitZ, new(contact.Normal, 0), new(0, 0, 0), .5f, 100);
        suonoPalo.Play();
    }

    void ITriggers2D.TriggerEnter(Collider2D own, Collider2D other)
    {
        if (other.GameObject.Tag == Goal) controller.Goal(myRigid.Position.Y > 0 ? Giocatore.ROSSO : Giocatore.BLU);
        else if (other.GameObject.Tag == GiocatoreCalcio.Tag) Kick(other.GameObject.GetInParents<GiocatoreCalcio>()!);
    }

    private void Kick(GiocatoreCalcio member)
    {
        // Aims from the member, not from the ball, at the goal's middle: y = 18 for red, -18
        // otherwise.
        Vector2 goal = new(0, member.Get<TagRosso>() is not null ? TeamFootballPitch.HalfHeight : -TeamFootballPitch.HalfHeight);
        Sounds.Kick.Knock(KickForce);
        myRigid.Push(Vector2.Normalize(goal - member.myRigid.Position) * potenzaCalcio);
        member.look.Kick();
        controller.last = member;
    }
}
