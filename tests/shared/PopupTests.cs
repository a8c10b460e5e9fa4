/*
 * These tests drive a PopupManager with small popups that write each stage of opening and closing
 * into one shared list, so that a whole course of events can be compared as text. Do translates a
 * line of short steps into calls on the manager and Run moves the world on by frames. The popups
 * can also be told to fail at a chosen stage, which shows whether the manager carries on with the
 * next one.
 */
using System.Collections;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;
using Harrowmint.Shared.Utils;
using Harrowmint.Shared.Views;

namespace Doravix.Shared.Tests;

public sealed class PopupTests
{
    private readonly World world = new();
    private readonly PopupManager manager;
    /// <summary>
    /// All talking popups share this list, so it shows their order among each other and not just
    /// within one popup.
    /// </summary>
    private readonly List<string> told = [];

    public PopupTests()
    {
        ThreadUtil.Initialize();
        GameObject place = new("Popups");
        manager = place.Add(new PopupManager());
        Add(place, "A", new APopupView { Told = told });
        Add(place, "B", new BPopupView { Told = told });
        Add(place, "C", new CPopupView { Told = told });
        // The popups are added before this call, because the manager takes in the ones it finds
        // here; a second call is refused.
        manager.Initialize();
        world.Step();
    }

    // Steps: +A opens, ?A queues, -A closes, ! closes all, . lets everything come to rest. Told: A> opens, A= stands, <A closes, A| is gone.
    [Theory]
    [InlineData("+A . -A .", "A> A= <A A|")]
    [InlineData("+B ?A ?A . -B . -A . -A .", "B> B= <B B| A> A= <A A| A> A= <A A|")]
    [InlineData("+A +B ?C . -B . -A .", "A> A= B> B= <B B| <A A| C> C=")]
    [InlineData("+A +B +C ?A ?B ! .", "A> A= B> B= C> C= <C C| <B B| <A A|")]
    [InlineData("+A . -A ?B .", "A> A= <A A| B> B=")]
    [InlineData("+A . -A +A .", "A> A= <A A| A> A=")]
    [InlineData("+A -A ?B .", "A> A= <A A| B> B=")]
    public void Popups_move_one_after_the_other_in_the_order_of_the_calls(string steps, string expected)
    {
        // An opened popup may lie over another, but a queued one waits until none is left. In "+B
        // ?A ?A . -B . -A . -A ." the first A waits for B and the second for the first A. With "!"
        // the popups close from the top down, C, B, A, and whatever was queued is dropped, so no A
        // or B follows.
        Do(steps);
        Assert.Equal(expected, string.Join(' ', told));
    }

    [Theory]
    [InlineData(Fault.Open)]
    [InlineData(Fault.OpenAnimation)]
    [InlineData(Fault.OpenFinished)]
    [InlineData(Fault.CloseStarted)]
    [InlineData(Fault.CloseAnimation)]
    [InlineData(Fault.CloseFinished)]
    public void A_popup_that_fails_never_holds_up_the_next(Fault fault)
    {
        manager.GetPopupView<APopupView>().Fails = fault;
        Do("+A ?B .");
        // Depending on the stage that fails, A is either closed by the manager or left open. In
        // the second case it must be closed here, since B is queued behind it.
        if (manager.IsPopupOpen<APopupView>()) Do("-A .");
        // How many words A got out before failing differs from case to case, so only the last two
        // are compared.
        Assert.Equal(["B>", "B="], told[^2..]);
        Assert.Equal(["BPopupView"], manager.openPopupNames);
        Assert.False(manager.hasClosingPopups);
        // Even when its own close methods throw, the failed popup must end up switched off, or it
        // would stay on the screen.
        Assert.False(manager.GetPopupView<APopupView>().GameObject.IsActive);
    }

    [Fact]
    public void Wrong_calls_are_refused_and_change_nothing()
    {
        Do("+A .");
        bool wasFilled = false;
        Assert.EndsWith("APopupView already open!", Assert.Throws<InvalidOperationException>(() => manager.OpenPopup<APopupView>(_ => wasFilled = true)).Message);
        // The callback has run although the opening was refused, so it is called before the
        // exception is thrown.
        Assert.True(wasFilled);
        Assert.EndsWith(" not open!", Assert.Throws<InvalidOperationException>(() => manager.ClosePopup<BPopupView>()).Message);
        Assert.Equal("PopupView not found!", Assert.Throws<InvalidOperationException>(() => manager.ClosePopup(manager.GameObject)).Message);
        Assert.Equal("Missing PopupView: DPopupView", Assert.Throws<KeyNotFoundException>(() => manager.GetPopupView<DPopupView>()).Message);
        Assert.Equal("Already initialized", Assert.Throws<InvalidOperationException>(manager.Initialize).Message);
        // After all the refusals the A opened at the start is still the only open popup.
        Assert.Equal(1, manager.openPopupsCount);
    }

    [Fact]
    public void A_later_scene_brings_popups_and_an_unsound_one_does_not_spoil_the_others()
    {
        GameObject scene = new("scene");
        // The first three each have a flaw: an object name that does not fit its view, a kind of
        // popup the manager already has, and a Prepare that throws. D comes last, so it is reached
        // only if none of them stops the loading.
        Add(scene, "Wrong", new DPopupView { Told = told });
        Add(scene, "A", new APopupView { Told = told });
        Add(scene, "Broken", new BrokenPopupView { Told = told });
        Add(scene, "D", new DPopupView { Told = told });
        scene.Add(new PopupsContainer());
        Run(2);
        // The popup must still open after its scene is gone, so the manager has to have taken it
        // out of the scene.
        scene.Destroy();
        Run(2);
        manager.OpenPopup<DPopupView>();
        Run(60);
        Assert.Equal(["D>", "D="], told);
        Assert.Null(manager.GetPopupView<BrokenPopupView>(allowNull: true));
    }

    [Fact]
    public void Work_for_the_time_after_popups_waits_for_the_last_one_and_holds_the_next_back()
    {
        manager.QueueCoroutineAfterAllClosed(Work());
        // With no popup open the work still does not start: the list begins with "A>", so it waits
        // for a popup to have closed first.
        Run(60);
        Do("+A . -A");
        // Twenty frames are not enough for A to leave and the work to finish, so B is asked for in
        // between and has to wait for "done".
        Run(20);
        Do("+B .");
        Assert.Equal(["A>", "A=", "<A", "A|", "work", "done", "B>", "B="], told);

        IEnumerator Work()
        {
            told.Add("work");
            // The pause spreads the work over many frames; without it a B that did not wait could
            // go unnoticed.
            yield return Wait.Seconds(.5f);
            told.Add("done");
        }
    }

    [Fact]
    public void Waiting_for_a_popup_ends_when_it_has_left_the_screen()
    {
        Routine waits = manager.Run(manager.OpenAndWaitForPopupCo<APopupView>());
        Run(60);
        Assert.False(waits.IsDone);
        manager.ClosePopup<APopupView>();
        world.Step();
        // One step after ClosePopup the popup is still on its way out, so the wait must not have
        // ended yet.
        Assert.False(waits.IsDone);
        Run(60);
        Assert.True(waits.IsDone);
    }

    /// <summary>
    /// A time scale of 0 stops the game's clock; the popup can open and close then only if its
    /// transition runs on unscaled time.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(0)]
    public void A_popup_with_a_transition_comes_and_goes_even_while_the_game_stands_still(float timeScale)
    {
        GameObject scene = new("scene");
        // Add returns the object and not the view, so the transition lands on the same object as
        // the popup.
        Add(scene, "Glide", new GlidePopupView()).Add(Transitions.Snap());
        manager.AddPopupsContainer(scene);
        world.Clock.TimeScale = timeScale;
        GlidePopupView popup = manager.OpenPopup<GlidePopupView>();
        Run(60);
        Assert.False(popup.opening);
        popup.Close();
        Run(60);
        Assert.False(popup.GameObject.IsActive);
        Assert.False(manager.hasClosingPopups);
    }

    /// <summary>
    /// The object starts switched off, so a popup stays hidden until the manager opens it.
    /// </summary>
    private static GameObject Add(GameObject parent, string name, PopupView popup)
    {
        GameObject thing = parent.Child(name, active: false);
        thing.Add(popup);
        return thing;
    }

    private void Do(string steps)
    {
        foreach (string step in steps.Split(' '))
        {
            // The last character names the popup; "." and "!" concern no single one and give null.
            PopupView? popup = step[^1] switch
            {
                'A' => manager.GetPopupView<APopupView>(),
                'B' => manager.GetPopupView<BPopupView>(),
                'C' => manager.GetPopupView<CPopupView>(),
                _ => null,
            };
            // 240 frames leave time for the popups in these stories to finish moving, and for a
            // queued one to come in as well.
            if (step == ".") Run(240);
            else if (step == "!") manager.CloseAllPopups();
            else if (step[0] == '+') manager.OpenPopup(popup!);
            else if (step[0] == '-') popup!.Close();
            else if (popup is APopupView) manager.QueuePopup<APopupView>();
            else if (popup is BPopupView) manager.QueuePopup<BPopupView>();
            else manager.QueuePopup<CPopupView>();
        }
    }

    private void Run(int frames)
    {
        for (int i = 0; i < frames; i++) world.Step();
    }

    /// <summary>
    /// None is the default value, so a popup fails only where a test has set a stage.
    /// </summary>
    public enum Fault { None, Open, OpenAnimation, OpenFinished, CloseStarted, CloseAnimation, CloseFinished }

    private abstract class TalkingPopupView : PopupView
    {
        public required List<string> Told { get; init; }
        public Fault Fails { get; set; }

        public override void Open()
        {
            Act(Fault.Open, null);
            base.Open();
        }

        /// <summary>
        /// There is no yield in this method, so the word is noted or the exception thrown when the
        /// method is called, not when its result is first advanced.
        /// </summary>
        public override IEnumerator AnimateOpenCo()
        {
            Act(Fault.OpenAnimation, Name + ">");
            return base.AnimateOpenCo();
        }

        /// <summary>
        /// The base method runs first, so a failure here strikes a popup whose opening is already
        /// complete as far as its base class is concerned.
        /// </summary>
        public override void OpenFinished()
        {
            base.OpenFinished();
            Act(Fault.OpenFinished, Name + "=");
        }

        public override void CloseStarted() => Act(Fault.CloseStarted, null);

        public override IEnumerator AnimateCloseCo()
        {
            Act(Fault.CloseAnimation, "<" + Name);
            return base.AnimateCloseCo();
        }

        public override void CloseFinished() => Act(Fault.CloseFinished, Name + "|");

        /// <summary>
        /// The fault is checked before the word is added, so a stage that fails leaves no trace in
        /// the list.
        /// </summary>
        private void Act(Fault place, string? word)
        {
            if (Fails == place) throw new InvalidOperationException("on purpose");
            if (word is not null) Told.Add(word);
        }
    }

    private sealed class APopupView : TalkingPopupView;
    private sealed class BPopupView : TalkingPopupView;
    private sealed class CPopupView : TalkingPopupView;
    private sealed class DPopupView : TalkingPopupView;
    private sealed class GlidePopupView : OsmerithPopupView;

    private sealed class BrokenPopupView : TalkingPopupView
    {
        /// <summary>
        /// It fails while being taken in, so the manager must end up without it and GetPopupView
        /// gives null.
        /// </summary>
        protected override void Prepare() => throw new InvalidOperationException("on purpose");
    }
}
