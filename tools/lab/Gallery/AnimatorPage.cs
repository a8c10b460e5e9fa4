/*
 * Builds four frogs in a tray: three play a single clip, the fourth switches between the clips by
 * rules. Build hands an Animator to Frog, which makes the objects that the clips move and wires a
 * tap and a timer to the same trigger. The clips find their parts by name, so "Frog", "Shadow" and
 * "Dust" must be spelled alike in the clips and in the method Frog.
 */
using Doravix.Engine;
using Harrowmint.Shared.Animation;

namespace Doravix.Lab.Gallery;

/// <summary>A frog that stands, walks and jumps by itself, each clip alone beside it. A tap makes it jump.</summary>
internal sealed class AnimatorPage : IGalleryPage
{
    /// <summary>
    /// hop has two peaks while sway swings once to either side, so the frog makes two steps for one
    /// full sway. The first and last values of a curve are equal, which lets the looping clips
    /// start over without a jerk.
    /// </summary>
    private static readonly Curve
        hop = Curve.Through((0, 0), (.25f, .3f), (.5f, 0), (.75f, .3f), (1, 0)),
        sway = Curve.Through((0, 0), (.25f, 9), (.5f, 0), (.75f, -9), (1, 0)),
        breath = Curve.Through((0, 1), (.5f, 1.03f), (1, 1));

    /// <summary>
    /// The marks of the jump belong together: the height leaves 0 at .18, peaks at .45 and is back
    /// at .72; the shadow is smallest at .45 and the dust bursts at .72. Whoever moves one has to
    /// move the others.
    /// </summary>
    private static readonly Clip
        stand = new Clip("Stand", 2, loops: true).Scale("Frog", Curve.Through((0, 1), (1, 1)), breath),
        walk = new Clip("Walk", .7f, loops: true).Move("Frog", y: hop).Turn("Frog", sway),
        // It crouches, stretches on its way up, and lands flat.
        jump = new Clip("Jump", .8f)
            .Move("Frog", y: Curve.Through((0, 0), (.18f, 0), (.45f, 1.5f), (.72f, 0), (1, 0)))
            .Scale("Frog", Curve.Through((0, 1), (.14f, 1.18f), (.24f, .88f), (.45f, 1), (.7f, .92f), (.76f, 1.18f), (.9f, .97f), (1, 1)),
                Curve.Through((0, 1), (.14f, .84f), (.24f, 1.14f), (.45f, 1), (.7f, 1.1f), (.76f, .84f), (.9f, 1.04f), (1, 1)))
            .Scale("Shadow", Curve.Through((0, 1), (.18f, 1), (.45f, .55f), (.72f, 1), (1, 1)))
            .Call(.72f, frog => frog.Find("Dust")!.Need<ParticleEmitter>().Burst(8));

    public string Name => "animator";

    public void Build(World world)
    {
        var tray = new Tray(world, 2, 2, Palette.Lagoon);
        // A looping clip needs no rule. The jump ends, so it gets one that starts it over on the
        // trigger "Again", without a fade.
        foreach (Clip clip in new[] { stand, walk, jump })
            Frog(tray.Next(clip.Name), new() { Clips = [clip], Rules = clip.Loops ? [] : [new(clip.Name, "Again", Fade: 0)] }, "Again");
        GameObject frog = Frog(tray.Next("all, by rules"), new()
        {
            Clips = [stand, walk, jump],
            Rules = [new("Jump", "Jump", Fade: .05f), new("Stand", From: "Jump"), new("Walk", "Walks"), new("Stand", "Walks", Is: 0)],
        }, "Jump");
        // Again acts in its first frame, so Walks becomes true at once and then flips every 1.4
        // seconds.
        bool walks = false;
        frog.Add(new Again(1.4f, () => frog.Need<Animator>().SetBool("Walks", walks = !walks)));
    }

    private static GameObject Frog(GameObject room, Animator animator, string trigger)
    {
        GameObject frog = room.Child("frog");
        frog.Transform.LocalPosition = new(0, -1.2f, 0);
        frog.Child("Shadow").Add(new SpriteRenderer { Picture = new("lab/oval-shadow", 100, 30, k => k.Shadow(Shape.Oval(0, 0, 44, 11), 0, .4f), 20), Size = 2, Order = -1 });
        // It stands on its object, so that it squashes towards the ground.
        frog.Child("Frog").Add(new SpriteRenderer { Picture = Actors.Named("frog"), Size = 2.4f, Pivot = new(.5f, .06f) });
        frog.Child("Dust").Add(new ParticleEmitter
        {
            Particles = new() { Colors = [((Color)Palette.Cream).WithAlpha(.7f)], Size = (.3f, .6f), Speed = (1, 2.5f), Spread = 170, Drag = 4, Life = .4f, Box = new(1.4f, 0) },
        });
        frog.Add(animator);
        // The box is on the root, which the clips leave alone, so the area to tap stays put during
        // a jump. It reaches from 0 to 2.4 above the point the frog stands on.
        frog.Add(new BoxCollider { Size = new(2.4f, 2.4f), Offset = new(0, 1.2f) });
        frog.Add(new Touchable()).eventiTocco.onPress.Wire(_ => animator.SetTrigger(trigger));
        frog.Add(new Again(3, () => animator.SetTrigger(trigger)));
        return frog;
    }
}
