/*
 * Moves one soldier through its states and animates it by hand. Inizializza sets the route and
 * starts the march, Frame calls Walk until the route is done, and from then on Knock, whose blows
 * reach the enemy through Attacca. Esplodi ends it from outside. The property bombarda must be set
 * before Inizializza, which reads the length of the march from its controller. The field step
 * counts strides on the march and the phase of a knock at the castle.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Bombarda;

/// <summary>Marches straight to the enemy's castle and knocks there until a ball comes.</summary>
public sealed class SoldatoMedievale : Component, IChangesPictures
{
    private const float NoHelmet = .25f, StepsPerSecond = 2.6f, Sway = 9, Hop = .12f;
    private const float SecondsPerHit = .9f, Swing = .55f, Lunge = .45f, RaiseAngle = 70;
    private Vector2 departure, destination;
    private float durata, walked, step;
    /// <summary>
    /// A moment on the world clock, not a length of time; 0 means that nothing scares it.
    /// </summary>
    private double scaredUntil;

    public enum StatoSoldato { isCamminando, isAttaccando, isEsplodendo }

    public required Giocatore giocatore { get; init; }

    /// <summary>All that is seen of it, but its shadow.</summary>
    public required Transform figure { get; init; }
    public required SpriteRenderer corpo { get; init; }
    public required SpriteRenderer elmo { get; init; }

    /// <summary>The ladle it knocks with, held at its end.</summary>
    public required Transform weapon { get; init; }

    /// <summary>The side it fights for.</summary>
    public Bombarda bombarda { get; set; } = null!;
    public StatoSoldato stato { get; private set; }

    /// <summary>Units a second up the screen.</summary>
    public float velocita => stato == StatoSoldato.isCamminando ? (destination.Y - departure.Y) / durata : 0;

    /// <summary>
    /// Names pictures that the two renderers may change to later: the side's helmets, and the
    /// shocked body that Scare brings on.
    /// </summary>
    IEnumerable<(SpriteRenderer Sprite, Picture Picture)> IChangesPictures.PicturesToCome =>
        CastlesArt.Helmets(giocatore).Select(helmet => (elmo, helmet)).Append((corpo, CastlesArt.Soldier(giocatore, Mood.Shocked)));

    /// <summary>
    /// Sets route, progress and fear anew, so the same object can march again. The random step
    /// keeps soldiers from swinging in unison, and durata is fixed here, so a later change of pace
    /// leaves this march alone.
    /// </summary>
    public void Inizializza(Vector2 puntoSpawn, Vector2 puntoArrivo)
    {
        (departure, destination, walked, scaredUntil) = (puntoSpawn, puntoArrivo, 0, 0);
        step = World.Random.NextSingle();
        durata = bombarda.controller.velocitaSoldati;
        // Bare-headed about one time in four; the picture is chosen even then.
        elmo.Enabled = World.Random.NextSingle() > NoHelmet;
        elmo.Picture = CastlesArt.Helmets(giocatore).RandomElemento();
        CambiaStato(StatoSoldato.isCamminando);
    }

    public void CambiaStato(StatoSoldato stato) => this.stato = stato;

    public void ArrivatoAlCastello()
    {
        CambiaStato(StatoSoldato.isAttaccando);
        step = 0;
    }

    /// <summary>One knock.</summary>
    public void Attacca() => bombarda.controller.PrendiGiocatoreInverso(bombarda).PrendiDanno();

    /// <summary>Sees a ball coming.</summary>
    public void Scare(float duration) => scaredUntil = World.Clock.Time + duration;

    /// <summary>
    /// Switches the object off and leaves it in its pool, whose readers here skip whatever is not
    /// active.
    /// </summary>
    public void Esplodi()
    {
        CambiaStato(StatoSoldato.isEsplodendo);
        bombarda.Polverone(Transform.Position2);
        GameObject.SetActive(false);
    }

    protected override void Frame()
    {
        float seconds = World.Clock.DeltaTime;
        bool isScared = World.Clock.Time < scaredUntil;
        // Fear changes only the face: a scared soldier walks or knocks on.
        corpo.Picture = CastlesArt.Soldier(giocatore, isScared ? Mood.Shocked : Mood.Angry);
        if (stato == StatoSoldato.isCamminando) Walk(seconds);
        else Knock(seconds);
    }

    private void Walk(float seconds)
    {
        // Share of the way, from 0 to 1. The cap makes it exactly 1 at the end, which the test for
        // arrival below relies on.
        walked = MathF.Min(walked + seconds / durata, 1);
        // One full swing is two steps, hence the half: 2.6 steps a second make 1.3 swings.
        step += seconds * StepsPerSecond / 2;
        Transform.Position2 = Vector2.Lerp(departure, destination, walked);
        float swing = MathF.Sin(step * MathF.Tau);
        figure.LocalAngle = swing * Sway;
        // Highest, at .12, as the body passes upright, and on the ground at either end of the
        // swing.
        figure.LocalPosition = new(0, (1 - swing * swing) * Hop, 0);
        weapon.LocalAngle = -swing * Sway;
        if (walked == 1) ArrivatoAlCastello();
    }

    /// <summary>Draws back slowly, and strikes.</summary>
    private void Knock(float seconds)
    {
        float before = step;
        step += seconds / SecondsPerHit;
        // Up to .55 the blow sinks from 0 to -.4, the drawing back; after that half a sine carries
        // it from 0 to 1 and back.
        float blow = step < Swing ? -.4f * step / Swing : MathF.Sin((step - Swing) / (1 - Swing) * MathF.PI);
        figure.LocalAngle = 0;
        figure.LocalPosition = new(0, blow * Lunge * giocatore.ToForward(), 0);
        weapon.LocalAngle = -blow * RaiseAngle;
        // Middle of the strike, .775, where the sine is at its peak: (.775 - .55) / .45 = .5.
        float impact = (1 + Swing) / 2;
        // Compares the phase before and after this frame, so a knock counts once however long the
        // frames are; even a jump from .5 to 1.2 still strikes before the phase starts again.
        if (before < impact && step >= impact) Attacca();
        if (step >= 1) step = 0;
    }
}
