using Doravix.Engine;

namespace Harrowmint.Doravix.Menus;

/// <summary>Shows which keys belong to whom, until somebody touches the screen instead.</summary>
internal sealed class KeysReminder : Component
{
    protected override void OnEnabled() => Look();
    protected override void Frame() => Look();

    private void Look()
    {
        if (World.Input.HasTouchScreen) GameObject.SetActive(false);
    }
}
