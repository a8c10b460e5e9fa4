/*
 * Shows one word at a time by scaling its text: it springs up in .22 seconds, holds for .7 and
 * shrinks in .15. Say sets age to zero, so a new word replaces the current one at once, and Frame
 * derives visibility and scale from age.
 */
using System.Numerics;
using Doravix.Engine;

namespace Doravix.Lab.Toys;

/// <summary>A big word that jumps in, stays a moment and leaves.</summary>
internal sealed class TableShout : Component
{
    private const float In = .22f, Stay = .7f, Out = .15f;
    private TextRenderer text = null!;
    /// <summary>
    /// Leaves nothing of the word's time, so no text shows until Say is called.
    /// </summary>
    private float age = float.PositiveInfinity;
    private bool stays;

    public void Say(string word, bool stays = false)
    {
        text.Text = word;
        (age, this.stays) = (0, stays);
    }

    protected override void Created()
    {
        text = GameObject.Need<TextRenderer>();
        text.Enabled = false;
    }

    protected override void Frame()
    {
        // A word that stays has the whole of Out left in every frame, so it never starts to
        // shrink.
        float left = stays ? Out : In + Stay + Out - age;
        text.Enabled = left > 0;
        if (!text.Enabled) return;
        Transform.LocalScale = new Vector3(Overshoot(MathF.Min(age / In, 1)) * MathF.Min(left / Out, 1));
        age += World.Clock.DeltaTime;
    }

    private static float Overshoot(float t)
    {
        const float strength = 1.7f;
        float back = t - 1;
        // Runs from 0 to 1 but rises above 1 on the way: t = .5 gives 1 + .25 * .35, about 1.09.
        return 1 + back * back * ((strength + 1) * back + strength);
    }
}
