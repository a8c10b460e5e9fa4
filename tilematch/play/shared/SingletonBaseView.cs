namespace Quillster.Mahjong.Shared.View;

/// <summary>A view that a game has once. Of two, the first stays and the second switches itself off.</summary>
public abstract class SingletonBaseView<T> : BaseView where T : SingletonBaseView<T>
{
    /// <summary>The live one of the running world, or none.</summary>
    public static T? instance => World.Exists ? World.Current.Service<Registered<T>>().Live : null;

    protected override void Created()
    {
        Registered<T> place = World.Service<Registered<T>>();
        if (place.Live is null) place.Live = (T)this;
        else Enabled = false;
    }

    protected override void Destroyed()
    {
        Registered<T> place = World.Service<Registered<T>>();
        if (place.Live == this || place.Live is null) place.Live = null;
        base.Destroyed();
    }
}
