using Doravix.Engine;
using Doravix.Games.Tabletop;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.Collapse;

/// <summary>Stands a bag of popcorn on the table.</summary>
internal static class ChainReactionTemplate
{
    public const int BurstOrder = 60;
    private const int Side = 5;

    /// <summary>Over the heap of popcorn, where nothing is in play.</summary>
    private const float ShoutPlace = 5.6f;

    private static readonly Particles popcorn = new()
    {
        Pictures = [ChainReactionArt.Crumb],
        Burst = 5,
        Duration = 0,
        Life = (.4f, .8f),
        Size = (.4f, .75f),
        Speed = (3, 7),
        Gravity = new(0, -14),
        Angle = (0, 360),
        Spin = (-400, 400),
        EndSize = .6f,
    };

    public static void Build(GameObject game)
    {
        Camera eye = GameCamera.Add(game, new(10.9f, 12.8f), Palette.Rose, SeatStyle.Bars);
        GameGround.Add(eye, Pattern.Stripes);
        GameObject board = game.Child("Board");
        board.Add(new SpriteRenderer { Picture = ChainReactionArt.Bag, Size = 1 });
        Shout shout = Shout.Add(game, 1.5f, 9);
        shout.Transform.LocalPosition = new(0, ShoutPlace, 0);
        game.Add(new CollapseController
        {
            // Points are pieces, and all of them win.
            scoreToWin = Side * Side,
            boardLayout = new(Side, Side, 1),
            board = board,
            turns = game.Add(new Turns { Eye = eye }),
            shout = shout,
            crumbs = game.Child("Crumbs").Add(new ParticleEmitter { Particles = popcorn, Order = BurstOrder + 1 }),
            expandAnimationDuration = .3f,
            expandAnimationEase = CurvaAnimazione.CubicaOut(),
            // How attentive the bot is; its rules for each level do the rest.
            difficultyInvervalEasy = new(1, 1),
            difficultyInvervalMedium = new(.55f, .55f),
            difficultyInvervalHard = new(.88f, .88f),
            difficultyInvervalOnline = new(.5f, .5f),
            delayToStartTurnCPU = new(.35f, .7f),
        });
    }
}
