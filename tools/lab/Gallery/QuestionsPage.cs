/*
 * Plans the whole show in advance as delayed calls counted from Build, in slots of four seconds.
 * Slots 0 to 3 hold the listed questions, slot 4 a second feedback menu, slot 5 the ValutaApp
 * window, and the loading sign follows at 24 seconds.
 */
using Doravix.Engine;
using Doravix.Games;
using Doravix.Lab.Playing;
using Harrowmint.Doravix;
using Harrowmint.Doravix.Menus;
using Harrowmint.Shared.Platforms;
using Harrowmint.Shared.Utils;

namespace Doravix.Lab.Gallery;

/// <summary>The older ways to ask people what they think, which no menu leads to, four seconds each; then the sign for a long wait.</summary>
internal sealed class QuestionsPage : IGalleryPage
{
    private const float Seconds = 4;

    public string Name => "questions";

    public void Build(World world)
    {
        world.Service<Platform>().Addresses = new() { Mail = "makers@localhost" };
        Controller hub = HubAlone.Open(GameCollection.All);
        UiBox pages = ControllerMenu.Instance!.pages.Need<UiBox>();
        var silent = new IdeaPost(hub, static _ => { });
        // The first entry builds MenuRateApp and MenuDislikeFeedback as its arguments, and later
        // entries look those types up, so the order of entries matters.
        MenuInterfaccia[] questions =
        [
            MenuEnjoyApp.Build(pages, MenuRateApp.Build(pages), MenuDislikeFeedback.Build(pages, silent)), ControllerMenu.Instance.Find<MenuRateApp>(),
            MenuRateValutaApp.Build(pages), ControllerMenu.Instance.Find<MenuDislikeFeedback>(),
        ];
        for (int i = 0; i < questions.Length; i++) ShowAt(i, questions[i]);
        // Changed before the next Build call, so the second feedback menu is built while a
        // Suggestions address is present and the first without one.
        world.Service<Platform>().Addresses = new() { Mail = "makers@localhost", Suggestions = "https://localhost/ideas" };
        ShowAt(questions.Length, MenuDislikeFeedback.Build(pages, silent));
        ValutaApp oldest = ValutaApp.Build(pages);
        ThreadUtil.CallLater(Seconds * 5, () => oldest.finestraValutazione.Appari());
        ThreadUtil.CallLater(Seconds * 6 - .5f, oldest.ValutaDopo);
        ThreadUtil.CallLater(Seconds * 6, hub.ActivateLoading);

        void ShowAt(int place, MenuInterfaccia question)
        {
            // Place 2 enters at 8.1 seconds and leaves at 11.5, before place 3 enters at 12.1.
            ThreadUtil.CallLater(Seconds * place + .1f, () => question.Entra());
            ThreadUtil.CallLater(Seconds * (place + 1) - .5f, () => question.Esci());
        }
    }
}
