using Doravix.Engine;
using Doravix.Games;
using Doravix.Lab.Playing;
using Harrowmint.Doravix.Menus;
using Harrowmint.Shared.Platforms;
using Harrowmint.Shared.Utils;

namespace Doravix.Lab.Gallery;

/// <summary>What the hub offers beside games, four seconds each: the end of the list, other products, the question for stars, the sheet for ideas.</summary>
internal sealed class OpinionPage : IGalleryPage
{
    private const float Seconds = 4;

    public string Name => "opinion";

    public void Build(World world)
    {
        world.Service<Platform>().Addresses = new() { Suggestions = "https://localhost/ideas" };
        HubAlone.Open(GameCollection.All);
        ControllerMenu menus = ControllerMenu.Instance!;
        MenuInterfaccia[] pages = [menus.Find<MenuMoreGames>(), menus.Find<MenuRateAppV4>(), menus.Find<MenuSuggestion>()];
        ThreadUtil.CallLater(.2f, () => world.FindAll<ScrollView>()[0].NormalizedPosition = default);
        for (int i = 0; i < pages.Length; i++)
        {
            MenuInterfaccia page = pages[i];
            ThreadUtil.CallLater(Seconds * (i + 1), () => page.Entra());
            ThreadUtil.CallLater(Seconds * (i + 2) - .5f, () => page.Esci());
        }
    }
}
