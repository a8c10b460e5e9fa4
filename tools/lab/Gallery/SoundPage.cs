/*
 * Fills the screen with a grid of keys, one for each sound and piece of music. Each key carries
 * its own AudioSource and a SoundKey, which checks the fingers in every frame, so several sounds
 * can play side by side. The camera makes world and screen units equal, which lets SoundKey
 * compare a finger's position directly with the key's bounds.
 */
using System.Numerics;
using Doravix.Engine;

namespace Doravix.Lab.Gallery;

/// <summary>Every sound by name: press one to hear it, press a loop again to end it.</summary>
internal sealed class SoundPage : IGalleryPage
{
    private const int Columns = 3;

    public string Name => "sounds";

    public void Build(World world)
    {
        Sound[] sounds = [.. Sounds.All, .. Music.All];
        // Rounds up, so a last row that is not full still gets its space: 10 sounds need 4 rows.
        int rows = (sounds.Length + Columns - 1) / Columns;
        Vector2 cell = new Vector2(Screen.Width - 60, world.Screen.Height - 60) / new Vector2(Columns, rows);
        var eye = new GameObject("Eye") { Tag = Camera.MainTag };
        eye.Transform.Position2 = world.Screen.Center;
        eye.Add(new Camera { HalfHeight = world.Screen.Height / 2, Background = Palette.Cream });
        for (int i = 0; i < sounds.Length; i++)
        {
            var key = new GameObject(sounds[i].Name);
            // Counts rows from the top although y grows upward: with 4 rows, index 4 sits 1.5
            // cells across and 2.5 cells up.
            key.Transform.Position2 = new Vector2(30, 30) + cell * new Vector2(i % Columns + .5f, rows - i / Columns - .5f);
            key.Add(new SpriteRenderer { Area = cell - new Vector2(8), Color = Palette.Sand });
            key.Add(new TextRenderer { Text = sounds[i].Name, Size = 34, MaxWidth = cell.X - 30, Color = Palette.Ink, Order = 1 });
            key.Add(new AudioSource { Sound = sounds[i], Loop = sounds[i].Loops });
            key.Add(new SoundKey());
        }
    }

    private sealed class SoundKey : Component
    {
        protected override void Frame()
        {
            AudioSource source = GameObject.Need<AudioSource>();
            SpriteRenderer ground = GameObject.Need<SpriteRenderer>();
            foreach (Finger finger in World.Input.Fingers)
            {
                if (finger.Phase != FingerPhase.Began || !ground.Bounds.Contains(finger.Position)) continue;
                // Only a loop that is playing gets stopped; a short sound pressed again is played
                // again.
                if (source is { IsPlaying: true, Loop: true }) source.Stop();
                else source.Play();
            }
            ground.Color = source.IsPlaying ? Palette.Sun : Palette.Sand;
        }
    }
}
