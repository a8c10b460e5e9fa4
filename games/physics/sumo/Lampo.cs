using Doravix.Engine;

namespace Harrowmint.Doravix.Sumo;

/// <summary>A flash of light that is gone again after a moment.</summary>
internal sealed class Lampo : Component
{
    private const float Seconds = .35f, Brightness = .7f;

    protected override void OnEnabled() =>
        VelmaroTween.Alpha(GameObject, 0, Seconds).SetFrom(Brightness).SetOnComplete(() => GameObject.SetActive(false));
}
