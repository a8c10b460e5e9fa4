using Harrowmint.Shared.Utils;

namespace Harrowmint.Shared.Trackings;

/// <summary>Raises events for trackers.</summary>
public abstract class TrackingBase
{
    /// <summary>Calls every subscriber in turn. One that fails is logged, and the others are still called.</summary>
    protected static void Track<T>(T? multicastDelegate, Action<T> call) where T : Delegate => DelegateUtil.Invoke(multicastDelegate, call);
}
