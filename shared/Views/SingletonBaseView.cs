using Doravix.Engine;

namespace Harrowmint.Shared.Views;

/// <summary>A view that everybody can reach. Of several, the first counts; the others are switched off but keep their objects.</summary>
public abstract class SingletonBaseView<T> : Component where T : SingletonBaseView<T>
{
    /// <summary>The live one, or null.</summary>
    public static T? instance => World.Exists ? World.Current.Service<Registered<T>>().Live : null;

    protected override void Created()
    {
        Registered<T> place = World.Service<Registered<T>>();
        if (place.Live is not null) Enabled = false;
        else place.Live = (T)this;
    }
}
