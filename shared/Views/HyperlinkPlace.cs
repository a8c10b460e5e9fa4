using Doravix.Engine;

namespace Harrowmint.Shared.Views;

/// <summary>Lies over a link, so that people can choose it.</summary>
internal sealed class HyperlinkPlace : Component, IPointerTarget
{
    public required Action Chosen { get; init; }

    bool IPointerTarget.TakesKeys => true;
    void IPointerTarget.PointerClick(in PointerEvent e) => Chosen();
}
