/*
 * Checks where red's stick listens and where its control sits, against a person and against the
 * bot.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Doravix.Match.Tests;

public sealed class HalfFieldTests
{
    private readonly MatchStage stage = new();

    [Theory]
    [InlineData(null, false)]
    [InlineData(Difficolta.Easy, true)]
    public void Whoever_is_alone_steers_from_anywhere_and_keys_press_below(Difficolta? against, bool takesAll)
    {
        var level = stage.Play(new OldLevel(), against);
        JoystickMobile red = HalfField.Add(level.GameObject, Giocatore.ROSSO, new(10, 20)).AddStick();
        stage.Wait(.1f);
        Vector2 size = stage.World.Screen.Size;
        Assert.InRange(red.GameObject.GetInChildren<SeatControl>()!.ScreenPosition.Y / size.Y, .2f, .3f);
        // This point lies in the upper half, blue's side. Red's stick may take it only when a bot
        // plays blue.
        Finger finger = stage.World.Input.Press(size * new Vector2(.5f, .8f), FingerSource.Mouse);
        stage.Wait(.1f);
        Assert.Equal(takesAll, red.isPremuto);
        stage.World.Input.Release(finger);
    }
}
