/*
 * Reads the input in a component's Frame and prints fingers in any phase but Held, then keys that
 * KeyDown reports, so a finger that merely rests does not flood the console.
 */
using Doravix.Engine;

namespace Doravix.Lab.Gallery;

/// <summary>Writes what every finger does to the console.</summary>
internal sealed class InputPage : IGalleryPage
{
    public string Name => "input";
    public void Build(World world) => new GameObject("Fingers").Add(new Witness());

    private sealed class Witness : Component
    {
        protected override void Frame()
        {
            foreach (Finger finger in World.Input.Fingers)
                if (finger.Phase != FingerPhase.Held) Console.WriteLine(finger);
            foreach (Key key in Enum.GetValues<Key>())
                if (World.Input.KeyDown(key)) Console.WriteLine(key);
        }
    }
}
