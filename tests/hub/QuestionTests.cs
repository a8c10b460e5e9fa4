/*
 * Tests older rating questions that are built by hand here, and some small pieces: the first
 * scene, a button that presses itself, the videos of other products and the sign for waiting. The
 * constructor provides a movable clock, a fake device and the addresses before a hub is opened.
 * Menus built by hand are hung under Pages, which exists only once Hub.Open has run. Time passes
 * in two ways: the world runs for seconds, while the calendar is moved by hand for days.
 */
using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Doravix.Menus;
using Harrowmint.Shared.Models;
using Harrowmint.Shared.Platforms;

namespace Doravix.Hub.Tests;

/// <summary>The older ways to ask people what they think, and small things that nothing in the program uses yet.</summary>
public sealed class QuestionTests : IDisposable
{
    private readonly World world = new(1);
    private readonly Calendar time = new();
    private readonly Network network = new();

    public QuestionTests()
    {
        world.Provide(new DeviceClock(time));
        world.Service<Platform>().Device = network;
        world.Service<Platform>().Addresses = new() { Store = "https://store.test/doravix", Mail = "makers@mail.test" };
    }

    private static UiBox Pages => ControllerMenu.Instance!.pages.Need<UiBox>();

    public void Dispose() => world.Close();

    [Theory]
    [InlineData("Yes!", "Praise", false)]
    [InlineData("Not really", "Feedback", true)]
    public void Who_likes_it_may_praise_it_and_who_does_not_may_say_why(string answer, string next, bool disliked)
    {
        Controller hub = Hub.Open(world);
        // The first question is given both of its follow-ups, so they are built before it. Ideas
        // are posted to a callback that ignores them.
        MenuEnjoyApp.Build(Pages, MenuRateApp.Build(Pages), MenuDislikeFeedback.Build(Pages, new IdeaPost(hub, _ => { }))).Entra();
        HeadlessHost.Run(world, 1);
        Hub.Tap(world, answer);
        HeadlessHost.Run(world, 1);
        Assert.Equal((next, disliked), (ControllerMenu.Instance!.menuAperto!.Name, RateApp.instance.disliked));
        Hub.Tap(world, disliked ? "OK" : "Rate it");
        // No step is run after the last tap, so the menu has to be closed and the rating noted at
        // once.
        Assert.Equal((null, !disliked), (ControllerMenu.Instance.menuAperto, RateApp.instance.rated));
    }

    [Fact]
    public void The_oldest_question_waits_for_starts_and_days_and_takes_one_answer()
    {
        Hub.Open(world);
        ValutaApp? question = null;
        var asked = new List<int>();
        // Each round stands for one start of the program: the old question is destroyed, a new one
        // is built, and .3 of a day goes by. What is remembered between rounds has to come from
        // outside the object. By start 16 it is 4.8 days, still too early; by start 17 it is 5.1
        // and the question is asked.
        for (int start = 1; start <= 20; start++)
        {
            question?.Destroy();
            question = ValutaApp.Build(Pages);
            HeadlessHost.Run(world, .1);
            // Fifteen starts are reached on the fourth day, when it is too early.
            time.Now += TimeSpan.FromDays(.3);
            if (question.ChiediValutazione()) asked.Add(start);
            // Later puts it off only for this start: the next line sees it silent at once, yet
            // start 19 asks again.
            if (start == 18) question.ValutaDopo();
            Assert.False(start == 18 && question.ChiediValutazione());
            // No is final, so start 20 does not ask, and 19 is the last in the list.
            if (start == 19) question.ValutaNo();
        }
        Assert.Equal([17, 18, 19], asked);
        question!.CancellaSalvataggio();
        Assert.False(world.Preferences.Has("ValutaApp_promptValutaMostrato"));
    }

    [Fact]
    public void A_first_scene_leads_to_the_programs_own_and_a_button_can_be_pressed_by_itself()
    {
        // The scene that PrimissimaScena leads to has to be registered before the world runs.
        world.Templates.Register("Gioco", root => root.Child("part"));
        new GameObject("first") { Scene = "First" }.Add(new PrimissimaScena());
        int pressed = 0;
        Bottone button = UiButtons.Crea(Canvas.Create("canvas"), new() { Size = new(300, 100) }, Palette.Green, onTap: () => pressed++);
        new GameObject("presser").Add(new InizializzaEventSystem { bottone = button.GameObject });
        HeadlessHost.Run(world, 1);
        // The first scene's object is gone after the change, and the button was pressed exactly
        // once though no finger touched it.
        Assert.Equal(("Gioco", false, 1), (world.Scene, world.Roots.Exists(root => root.Name == "first"), pressed));
    }

    [Fact]
    public void Scenes_of_other_products_play_only_while_they_are_well_in_sight()
    {
        Hub.Open(world);
        ControllerMenu.Instance!.Find<MenuMoreGames>().Entra();
        HeadlessHost.Run(world, 1.5);
        SchedaMoreGames[] cards = [.. world.FindAll<SchedaMoreGames>()];
        Assert.Equal([true, true, true], cards.Select(card => card.videoStreaming.isPlaying));
        UiBox first = cards[0].GameObject.Need<UiBox>();
        // Moves only the first card, by 900 units, out of sight; moving it back below has to start
        // the same video again.
        first.Offset += new System.Numerics.Vector2(0, 900);
        HeadlessHost.Run(world, .1);
        Assert.False(cards[0].videoStreaming.isPlaying);
        first.Offset -= new System.Numerics.Vector2(0, 900);
        HeadlessHost.Run(world, .1);
        Assert.True(cards[0].videoStreaming.isPlaying);
    }

    [Fact]
    public void Nobody_can_press_anything_under_the_sign_for_a_long_wait()
    {
        Controller hub = Hub.Open(world);
        hub.ActivateLoading();
        HeadlessHost.Run(world, .5);
        Assert.True(world.Input.Blocked);
        hub.DeactivateLoading();
        HeadlessHost.Run(world, .5);
        // The sign itself has to be gone too, not only the block on input.
        Assert.Equal((false, 0), (world.Input.Blocked, world.FindAll<Loader>().Count));
    }
}
