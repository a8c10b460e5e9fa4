/*
 * Plays the game through real touches instead of calling the controller, so its swipes pass the
 * same checks as a person's. Act looks at whose turn it is and either shoots or dives. One skill,
 * drawn at the start, governs both.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Rigori;

/// <summary>Swipes at the goal, sometimes too far aside, and as a keeper guesses or looks.</summary>
internal sealed class PenaltiesPerson : ScriptedPerson
{
    private const float Dullest = .2f, Keenest = .95f, WidestSwipe = 1.05f;
    private ControllerRigori level = null!;
    private float skill;
    private bool hasDived;

    protected override (float Low, float High) Pace => (.08f, .2f);

    protected override void Started()
    {
        level = GameObject.Need<ControllerRigori>();
        skill = Random.Between(Dullest, Keenest);
    }

    protected override void Act()
    {
        if (level.turno.ToSeat() == Seat)
        {
            // The low chance spreads the shots out: about one call in seven shoots.
            if (level.CanShoot && Random.NextSingle() < .15f) Shoot();
        }
        else if (!level.isLaunching) hasDived = false;
        else if (!hasDived) Dive();
    }

    private void Shoot()
    {
        // More skill keeps the swipe straighter: the factor is 1.25 at .2 and .875 at .95.
        float side = Random.Between(-WidestSwipe, WidestSwipe) * (1.35f - skill * .5f);
        Swipe(level.posizionePallaIniziale.Position2, new(side, 1));
    }

    private void Dive()
    {
        // Set even if the choice is to stay, or the next call would choose again.
        hasDived = true;
        float x = level.palla.Transform.Position.X;
        // Next leaves out its upper end, so a guess is -1, 0 or 1.
        int way = Random.NextSingle() < skill ? MathF.Abs(x) < .3f ? 0 : MathF.Sign(x) : Random.Next(-1, 2);
        if (way != 0) Swipe(level.posizionePortiereCentro.Position2, new(way, 0));
    }

    /// <summary>
    /// Three world units, well over the controller's ShortestSwipe.
    /// </summary>
    private void Swipe(Vector2 from, Vector2 way) => Run(SwipeCo(from, Vector2.Normalize(way) * 3));

    private System.Collections.IEnumerator SwipeCo(Vector2 from, Vector2 way)
    {
        Camera view = Camera.Main(World)!;
        Finger finger = World.Input.Press(view.ToScreen(from), FingerSource.Bot, Seat);
        for (int i = 1; i <= 4; i++)
        {
            yield return null;
            // Moves on by a quarter each frame: .75, 1.5, 2.25, 3. The product is a vector of
            // floats, so dividing by 4 loses nothing.
            World.Input.Move(finger, view.ToScreen(from + way * i / 4));
        }
        World.Input.Release(finger);
    }
}
