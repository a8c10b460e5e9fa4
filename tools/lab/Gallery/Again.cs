using Doravix.Engine;

namespace Doravix.Lab.Gallery;

/// <summary>Does something at once and then again and again.</summary>
internal sealed class Again(float seconds, Action act) : Component
{
    private double next;

    protected override void Frame()
    {
        if (World.Clock.Time < next) return;
        next = World.Clock.Time + seconds;
        act();
    }
}
