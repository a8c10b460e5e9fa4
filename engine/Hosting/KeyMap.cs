using Microsoft.Xna.Framework.Input;

namespace Doravix.Engine;

internal static class KeyMap
{
    private static readonly Dictionary<Keys, Key> map = Make();

    public static Key? Find(Keys key) => map.TryGetValue(key, out Key known) ? known : null;

    private static Dictionary<Keys, Key> Make()
    {
        var made = new Dictionary<Keys, Key>
        {
            [Keys.Back] = Key.Backspace,
            [Keys.BrowserBack] = Key.Escape,
            [Keys.LeftControl] = Key.Control,
            [Keys.RightControl] = Key.Control,
            [Keys.OemComma] = Key.Comma,
            [Keys.OemPeriod] = Key.Period,
            [Keys.OemQuestion] = Key.Slash,
        };
        // The others have the same names on both sides.
        foreach (Key key in Enum.GetValues<Key>())
            if (Enum.TryParse(key.ToString(), out Keys same)) made[same] = key;
        return made;
    }
}
