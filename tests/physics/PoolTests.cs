using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Doravix.Pool;
using Harrowmint.Shared.Utils;

namespace Doravix.Games.Physics.Tests;

public sealed class PoolTests
{
    private readonly World world = new(1);
    private readonly Controller hub;
    private ControllerPool game = null!;

    public PoolTests()
    {
        ThreadUtil.Initialize();
        hub = HubTemplate.Create();
        hub.giocoSelezionato = PoolGame.Gioco;
        hub.GiocoPlayerVSPlayer();
        Until(() => hub.cooldown.isPlaying);
        game = hub.scenaAttiva!.Need<ControllerPool>();
        Until(() => game.PuoTirare);
        Wait(1);
    }

    [Fact]
    public void Keys_pull_the_white_ball_back_and_shoot_it()
    {
        (Key take, Key back) = game.turno == Giocatore.ROSSO ? (Key.Space, Key.S) : (Key.Enter, Key.Up);
        world.Input.Press(take);
        world.Input.Press(back);
        Wait(1.2f);
        world.Input.Release(back);
        world.Input.Release(take);
        Wait(.1f);
        Vector2 speed = game.Bianca.Velocity;
        Assert.True(speed.Length() > 15 && MathF.Abs(speed.X) < .01f, $"{speed}");
    }

    [Fact]
    public void Losing_the_focus_while_aiming_is_no_shot()
    {
        Vector2 white = game.Bianca.Position;
        Finger finger = world.Input.Press(At(white), FingerSource.Mouse);
        Wait(.1f);
        world.Input.Move(finger, At(white + new Vector2(0, 3)));
        Wait(.3f);
        Assert.True(game.fionda.IsAiming);
        world.Input.LetGo();
        Wait(.2f);
        Assert.False(game.fionda.IsAiming);
        Assert.True(game.isAzioneFinita);
    }

    private Vector2 At(Vector2 place) => Camera.Main(world)!.ToScreen(place);
    private void Wait(float seconds) => HeadlessHost.Run(world, seconds);
    private void Until(Func<bool> condition) => Assert.True(HeadlessHost.Run(world, condition, 20));
}
