using Doravix.Engine;
using Harrowmint.Shared.Platforms;

namespace Harrowmint.Doravix;

/// <summary>Brings an idea to the makers, if they have named an address for that, and tells how it went.</summary>
/// <param name="owner">Lives as long as the post may take.</param>
/// <param name="tell">Shows a message.</param>
public sealed class IdeaPost(Component owner, Action<StringaTradotta> tell)
{
    private readonly NetworkManager network = new(owner);

    /// <summary>What is written and has not arrived yet.</summary>
    public string Draft { get; set; } = "";
    public bool IsOnItsWay => network.isCaricandoValore;
    public bool IsPossible => Address != "";

    private string Address => owner.World.Service<Platform>().Addresses.Suggestions;

    public void Send()
    {
        string sent = Draft;
        network.CaricaValore(Address, sent, _ =>
        {
            if (Draft == sent) Draft = "";
            tell(new("opinion.thanks"));
        }, _ => tell(new("opinion.kept")));
    }
}
