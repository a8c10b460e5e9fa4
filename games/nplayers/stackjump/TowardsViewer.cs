using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.NPlayers.StackJump;

/// <summary>Whenever its object appears, it grows as if it flew into the viewer's face.</summary>
internal sealed class TowardsViewer : Component
{
    private const float Size = 2.4f, Seconds = .7f;

    protected override void OnEnabled() => VelmaroTween.Scala(GameObject, Size, Seconds).SetFrom(Vector3.One).SetCancellaTweenSimili(true);
}
