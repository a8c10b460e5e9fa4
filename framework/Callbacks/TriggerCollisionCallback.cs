/*
 * Passes each contact that the engine reports, flat or with depth, on to the event for its phase.
 * All handlers end in Call, which drops what is too slow or wrongly tagged, then raises the event
 * and last writes the log. Touches of triggers have no speed here, so only the tags can hold them
 * back.
 */
using System.Runtime.CompilerServices;
using Doravix.Engine;

/// <summary>Turns what its object touches into events that a template can wire.</summary>
public sealed class TriggerCollisionCallback : Component, IContacts2D, ITriggers2D, IContacts3D, ITriggers3D
{
    /// <summary>Only objects with one of these tags count; all do without it.</summary>
    public string[]? listaTag { get; init; }

    /// <summary>Collisions slower than this are ignored.</summary>
    public float sogliaImpatto { get; set; }

    /// <summary>Writes every event to the log.</summary>
    public bool debugLog { get; set; }

    /// <summary>
    /// Trigger events carry the other collider, collision events the whole contact, from which a
    /// listener can also read the speed.
    /// </summary>
    public EventoWrapped<Collider2D> eventoTriggerEnter2D { get; } = new();
    public EventoWrapped<Collider2D> eventoTriggerStay2D { get; } = new();
    public EventoWrapped<Collider2D> eventoTriggerExit2D { get; } = new();
    public EventoWrapped<Contact2D> eventoCollisionEnter2D { get; } = new();
    public EventoWrapped<Contact2D> eventoCollisionStay2D { get; } = new();
    public EventoWrapped<Contact2D> eventoCollisionExit2D { get; } = new();
    public EventoWrapped<Collider3D> eventoTriggerEnter { get; } = new();
    public EventoWrapped<Collider3D> eventoTriggerStay { get; } = new();
    public EventoWrapped<Collider3D> eventoTriggerExit { get; } = new();
    public EventoWrapped<Contact3D> eventoCollisionEnter { get; } = new();
    public EventoWrapped<Contact3D> eventoCollisionStay { get; } = new();
    public EventoWrapped<Contact3D> eventoCollisionExit { get; } = new();

    public void TriggerEnter(Collider2D own, Collider2D other) => Call(eventoTriggerEnter2D, other, other);
    public void TriggerStay(Collider2D own, Collider2D other) => Call(eventoTriggerStay2D, other, other);
    public void TriggerExit(Collider2D own, Collider2D other) => Call(eventoTriggerExit2D, other, other);
    /// <summary>
    /// The speed has to be handed over: left out, it would count as infinite and pass any
    /// threshold.
    /// </summary>
    public void ContactEnter(in Contact2D contact) => Call(eventoCollisionEnter2D, contact, contact.Other, contact.Speed);
    public void ContactStay(in Contact2D contact) => Call(eventoCollisionStay2D, contact, contact.Other, contact.Speed);
    public void ContactExit(in Contact2D contact) => Call(eventoCollisionExit2D, contact, contact.Other, contact.Speed);
    public void TriggerEnter(Collider3D own, Collider3D other) => Call(eventoTriggerEnter, other, other);
    public void TriggerStay(Collider3D own, Collider3D other) => Call(eventoTriggerStay, other, other);
    public void TriggerExit(Collider3D own, Collider3D other) => Call(eventoTriggerExit, other, other);
    public void ContactEnter(in Contact3D contact) => Call(eventoCollisionEnter, contact, contact.Other, contact.Speed);
    public void ContactStay(in Contact3D contact) => Call(eventoCollisionStay, contact, contact.Other, contact.Speed);
    public void ContactExit(in Contact3D contact) => Call(eventoCollisionExit, contact, contact.Other, contact.Speed);

    /// <summary>
    /// The compiler fills in phase with the calling handler's name, such as "ContactEnter"; the
    /// name of T in the log then tells flat contacts from those with depth.
    /// </summary>
    private void Call<T>(EventoWrapped<T> evento, T what, Component other, float speed = float.PositiveInfinity, [CallerMemberName] string phase = "")
    {
        // A speed equal to the threshold passes: at 2, a contact of 1.9 is dropped and one of 2
        // counts. Exits are measured too, so a listener may get an enter without its exit. Without
        // a list the comparison yields null, not false, and lets all through, while an empty list
        // blocks everything.
        if (speed < sogliaImpatto || listaTag?.Contains(other.GameObject.Tag) == false) return;
        evento.Invoke(what);
        if (debugLog) EngineLog.Info($"{Name}: {phase} {typeof(T).Name} {other.Name}");
    }
}
