using Doravix.Engine;

namespace Doravix;

/// <summary>A hand at the keyboard.</summary>
public static class KeyHand
{
    /// <summary>Holds some keys at once. What their release does comes with the next frames.</summary>
    public static void Hold(this World world, float seconds, params ReadOnlySpan<Key> keys)
    {
        foreach (Key key in keys) world.Input.Press(key);
        HeadlessHost.Run(world, seconds);
        for (int i = keys.Length; i-- > 0;) world.Input.Release(keys[i]);
    }

    /// <summary>Touches a key, and waits for what that does.</summary>
    public static void Strike(this World world, Key key, float seconds = .1f, float then = .1f)
    {
        world.Hold(seconds, key);
        HeadlessHost.Run(world, then);
    }
}
