namespace Doravix.Engine;

/// <summary>
/// What a struck body is made of: the ratios and levels of its modes, the seconds that a mode at 440 Hz takes to fade by 60 dB,
/// how much faster higher modes fade (1 = twice the pitch, half the time), and the share of contact noise.
/// </summary>
public sealed record SoundMaterial(float[] Ratios, float[] Levels, float Ring, float Loss, float Knock)
{
    public static readonly SoundMaterial
        Wood = new([1, 1.71f, 2.62f, 3.44f, 4.73f, 6.1f], [1, .7f, .5f, .42f, .25f, .15f], .17f, .8f, .35f),
        Board = new([1, 1.52f, 2.08f, 2.71f, 3.3f, 4.15f, 5.2f], [1, .75f, .6f, .4f, .3f, .2f, .12f], .11f, .75f, .2f),
        Stone = new([1, 1.46f, 2.13f, 2.89f, 3.62f], [1, .8f, .6f, .35f, .2f], .3f, 1, .45f),
        Glass = new([1, 1.004f, 2.32f, 4.25f, 6.63f, 9.38f], [1, .22f, .8f, .55f, .3f, .15f], 1.5f, .5f, .12f),
        Steel = new([1, 1.007f, 1.48f, 1.93f, 2.55f, 2.63f, 3.9f, 5.15f, 6.78f], [.8f, .25f, 1, .9f, .9f, .7f, .9f, .7f, .6f], 1.9f, .45f, .2f),
        Ceramic = new([1, 1.83f, 2.9f, 4.1f, 5.6f], [1, .6f, .45f, .3f, .15f], .5f, .9f, .3f),
        Membrane = new([1, 1.59f, 2.14f, 2.3f, 2.65f, 2.92f], [1, .5f, .35f, .25f, .2f, .12f], .22f, .5f, .25f),
        Marimba = new([1, 1.003f, 3.93f, 9.6f], [1, .2f, .42f, .18f], 1.02f, .5f, .35f),
        Kalimba = new([1, 2.76f, 6.5f, 9.9f], [1, .06f, .4f, .2f], .8f, .5f, .4f),
        Chime = new([1, 1.002f, 2.74f, 5.36f, 8.93f], [1, .18f, .1f, .46f, .14f], 2.2f, .6f, .12f);
}
