using System.Collections;
using Doravix.Engine;
using Doravix.Lab.Playing;
using Harrowmint.NPlayers.Mahjong;
using Harrowmint.Shared.Models;
using Quillster.Mahjong.Game.View;

namespace Doravix.Lab.Gallery;

/// <summary>The tile game at a place of its map, with a script that begins when the board is free.</summary>
internal static class MahjongStage
{
    public static void Build(World world, int level, Func<IEnumerator> script)
    {
        GameUser.FindOrInitialize(MahjongController.GAME_ID).levelNumber = level;
        Playables.Find(MahjongController.GAME_ID).Start(world, PlayMode.Bot, BotLevel.Easy);
        new GameObject("Stage").Add(new Script(script));
    }

    private sealed class Script(Func<IEnumerator> script) : Component
    {
        protected override void Started() => Run(PlayCo());

        private IEnumerator PlayCo()
        {
            while (LevelView.instance is not { levelRunning: true, levelViewInitialized: true, inputBlocked: false }) yield return null;
            yield return script();
        }
    }
}
