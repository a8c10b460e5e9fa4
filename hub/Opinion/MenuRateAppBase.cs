using Harrowmint.Shared.Models;
using Harrowmint.Shared.Utils;

namespace Harrowmint.Doravix.Menus;

/// <summary>A question what somebody thinks of the program, and what each answer leads to.</summary>
public abstract class MenuRateAppBase : MenuInterfaccia
{
    /// <summary>Thanks with a session without advertising, and leads to where the program can be praised.</summary>
    public void YesPressed()
    {
        RateApp.instance.Praise();
        Esci();
        ApplicationUtil.RequestStoreReview();
    }

    /// <summary>Whoever does not like it is not asked again.</summary>
    public void DislikePressed()
    {
        RateApp.instance.Dislike();
        Esci();
    }

    public void LaterPressed() => Esci();
}
