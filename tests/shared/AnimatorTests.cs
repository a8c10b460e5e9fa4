/*
 * Tests clips, state rules, timed calls, waiting routines and scene tree helpers in a world that
 * moves only when Steps steps it. Sixty steps make one second, so a clip of .5 seconds is half
 * done after 15. xUnit makes a new instance for each test, so world, frog and log are not shared
 * between tests. Within one test the order counts, since each assertion goes on from the state the
 * last one left.
 */
using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Animation;
using Harrowmint.Shared.Utils;

namespace Doravix.Shared.Tests;

public sealed class AnimatorTests
{
    /// <summary>
    /// The curve one holds 1 and multiplies the scale at rest: 2 stays 2, while a curve that
    /// replaced it would give 1.
    /// </summary>
    private static readonly Curve rise = CurvaAnimazione.Lineare(), one = new(new CurveKey(0, 1));
    /// <summary>
    /// Initializers run from top to bottom, so the world exists before frog, which is not told its
    /// world.
    /// </summary>
    private readonly World world = new();
    private readonly GameObject frog = new("frog");
    private readonly Transform body;
    private readonly List<string> log = [];

    public AnimatorTests() => body = frog.Child("body").Transform;

    [Fact]
    public void A_clip_counts_from_the_rest_and_leaves_alone_what_it_does_not_move()
    {
        body.LocalPosition = new(1, 1, 0);
        body.LocalScale = new(2);
        Animator animator = frog.Add(new Animator { Clips = [new Clip("Idle", 1), new Clip("Up", .5f).Move("body", y: rise).Scale("body", one)] });
        animator.Play("Up");
        Steps(15);
        Assert.Equal(1.5f, body.LocalPosition.Y, 2);
        // Others may move the part meanwhile, and turn it as they like.
        body.LocalPosition = new(5, 5, 0);
        body.LocalAngle = 30;
        Steps(40);
        // After 15 + 40 steps the clip is over and holds its end: 1 on top of the new rest of 5
        // gives 6, not 2 as from the old rest of 1.
        Assert.Equal((new Vector3(5, 6, 0), new Vector3(2)), (body.LocalPosition, body.LocalScale));
        Assert.Equal(30, body.LocalAngle, 3);
        animator.CrossFade("Idle", .2f);
        Steps(7);
        // After 7 of the 12 steps of the fade, the offset of 1 has shrunk to about .42, so y is
        // near 5.42.
        Assert.InRange(body.LocalPosition.Y, 5.2f, 5.8f);
        Steps(10);
        Assert.Equal(5, body.LocalPosition.Y, 3);
    }

    [Fact]
    public void Rules_choose_the_state_and_a_jump_plays_to_its_end()
    {
        // The rule from Jump to Stand has no condition, so it has to wait for the end of the clip.
        Animator animator = frog.Add(new Animator
        {
            Clips = [new("Stand", 1, true), new("Walk", 1, true), new("Jump", .5f)],
            Rules = [new("Jump", "Jump"), new("Stand", From: "Jump"), new("Walk", "Walks"), new("Stand", "Walks", Is: 0)],
        });
        string States(int steps)
        {
            Steps(steps);
            return animator.State.Name;
        }
        Assert.Equal("Stand", States(5));
        animator.SetBool("Walks", true);
        Assert.Equal("Walk", States(2));
        animator.SetTrigger("Jump");
        Assert.Equal("Jump", States(2));
        // That is step 27 of the 30 that Jump lasts.
        Assert.Equal("Jump", States(25));
        // Past its end Jump gives way to Stand, and Walks, still true, leads on to Walk. The
        // trigger must be used up by now, or Jump would start again.
        Assert.Equal("Walk", States(10));
        Assert.Equal("Walk", States(40));
    }

    [Fact]
    public void Calls_come_once_a_round_also_at_both_ends()
    {
        Animator animator = frog.Add(new Animator
        {
            Clips =
            [
                new Clip("Step", .1f, true).Call(0, _ => log.Add("left")).Call(.5f, _ => log.Add("right")),
                new Clip("Blow", .1f).Call(0, _ => log.Add("swing")).Call(1, _ => log.Add("hit")),
            ],
        });
        // A round takes 6 steps, so the calls fall on 0, 3, 6, 9 and 12.
        Steps(13);
        Assert.Equal(["left", "right", "left", "right", "left"], log);
        log.Clear();
        animator.Play("Blow");
        Steps(20);
        Assert.Equal(["swing", "hit"], log);
    }

    [Fact]
    public void Waiting_ends_with_the_state_with_another_one_and_with_the_object()
    {
        Animator animator = frog.Add(new Animator { Clips = [new("Idle", 1, true), new("Blow", .2f)] });
        // The routines run on an object of their own, because the last case destroys frog while
        // one is waiting.
        Component host = new GameObject("host").Add(new SpriteRenderer());
        // Gives the number of steps until the routine is done, or -1 after 100. What happens
        // meanwhile comes before the sixth step, so a routine that reacts at once gives 6.
        int Waited(IEnumerator routine, Action? meanwhile = null)
        {
            Routine running = host.Run(routine);
            for (int frames = 0; frames < 100; frames++)
            {
                if (running.IsDone) return frames;
                if (frames == 5) meanwhile?.Invoke();
                world.Step();
            }
            return -1;
        }
        Steps(1);
        Assert.InRange(Waited(AnimatorUtil.PlayUntilFinishedCo(animator, "Blow")), 12, 13);
        Assert.Equal(1, Waited(AnimatorUtil.WaitUntilFinishedCo(animator, "Blow")));
        Assert.Equal(6, Waited(AnimatorUtil.PlayUntilFinishedCo(animator, "Blow"), () => animator.Play("Idle")));
        // Needs the Idle that the case before has left playing.
        Assert.Equal(6, Waited(AnimatorUtil.WaitForStateCo(animator, "Blow"), () => animator.Play("Blow")));
        Assert.Equal(1, Waited(AnimatorUtil.PlayUntilFinishedCo(animator, "Missing")));
        Assert.Equal(6, Waited(AnimatorUtil.WaitForStateCo(animator, "Idle"), frog.Destroy));
    }

    [Fact]
    public void Trees_are_named_faded_and_emptied()
    {
        Assert.Equal("frog/body", SceneObjectUtil.GetPath(body.GameObject));
        frog.Add(new SpriteRenderer()).Run(SceneObjectUtil.CrossFadeAlphaCo(frog, 1, 0, .5f));
        Steps(15);
        Assert.Equal(.5f, frog.Need<CanvasGroup>().Alpha, 2);
        Steps(20);
        Assert.Equal(0, frog.Need<CanvasGroup>().Alpha);
        frog.Child("hat");
        SceneObjectUtil.DeleteAllChildren(frog);
        Assert.Equal((0, false), (frog.Transform.ChildCount, body.GameObject.IsAlive));
        Steps(1);
        Assert.DoesNotContain(body.GameObject, world.Roots);
        GameObject effect = SceneObjectUtil.PlayEffect(e => e.Add(new ParticleEmitter { Particles = new() { Life = .3f, Burst = 3 } }), frog);
        // A life of .3 seconds is 18 steps: the effect is still there after 17 and gone after 20.
        Steps(17);
        Assert.True(effect.IsAlive);
        Steps(3);
        Assert.False(effect.IsAlive);
    }

    private void Steps(int count)
    {
        for (int i = 0; i < count; i++) world.Step();
    }
}
