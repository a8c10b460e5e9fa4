/*
 * Opens a clicked link by handing its id, unchanged, to ApplicationUtil.OpenURL as the address.
 */
using Harrowmint.Shared.Utils;

namespace Harrowmint.Shared.Views;

/// <summary>Links whose ids are addresses.</summary>
internal sealed class PageLinks : AbstractHyperlinkHandler
{
    protected override void OnLinkIDClick(string linkID) => ApplicationUtil.OpenURL(linkID);
}
