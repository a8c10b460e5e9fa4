using Harrowmint.Doravix.Loader;
using Harrowmint.Shared.Views;

namespace Harrowmint.Doravix.Menus;

/// <summary>Opens the terms or the privacy policy from a text that mentions them.</summary>
public sealed class TermsHyperlinkHandler : AbstractHyperlinkHandler
{
    protected override void OnLinkIDClick(string linkID)
    {
        if (linkID == "t") DoravixLoaderView.instance.OpenMenuWebViewTerms();
        else if (linkID == "p") DoravixLoaderView.instance.OpenMenuWebViewPrivacyPolicy();
        else throw new ArgumentException("unknown link-id: " + linkID);
    }
}
