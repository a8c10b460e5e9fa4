using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Shared.Utils;

namespace Doravix;

/// <summary>A world in which one game is played, for tests that move its pieces themselves.</summary>
public sealed class MatchTable
{
    private const float Patience = 30;

    public MatchTable(Gioco game, int seed = 1)
    {
        World = new(seed);
        ThreadUtil.Initialize();
        Match = MatchTemplate.Create();
        Match.giocoSelezionato = game;
    }

    public World World { get; }
    public MatchController Match { get; }

    /// <summary>Begins a match for two, or against the bot, and returns when the countdown runs.</summary>
    public T Open<T>(Difficolta? against = null) where T : LevelBase
    {
        if (against is null) Match.GiocoPlayerVSPlayer();
        else if (against == Difficolta.Online) Match.GiocoPlayerVSOnline();
        else Match.GiocoPlayerVSCPU(against.Value);
        Until(() => Match.cooldown.isPlaying);
        return Match.scenaAttiva!.Need<T>();
    }

    /// <summary>Begins a match and waits until somebody can act.</summary>
    public T Open<T>(Func<T, bool> ready, Difficolta? against = null) where T : LevelBase
    {
        T game = Open<T>(against);
        Until(() => ready(game));
        return game;
    }

    /// <summary>Goes back from a match that is still open.</summary>
    public void Leave()
    {
        Match.ChiudiScena();
        Until(() => Match.phase == MatchPhase.None);
    }

    public void Until(Func<bool> condition) => Assert.True(HeadlessHost.Run(World, condition, Patience), "What was waited for did not happen.");
    public void Wait(float seconds) => HeadlessHost.Run(World, seconds);

    /// <summary>Where a place in the game is on the screen.</summary>
    public Vector2 OnScreen(Vector2 place) => Camera.Main(World)!.ToScreen(place);

    public Finger Press(Vector2 place, FingerSource source = FingerSource.Touch) => World.Input.Press(OnScreen(place), source);

    /// <summary>A short touch. Its effects come with the next frames.</summary>
    public void Tap(Vector2 place) => World.Input.Release(Press(place));

    /// <summary>A finger comes down, moves evenly and is lifted, or taken away.</summary>
    public void Drag(Vector2 from, Vector2 to, bool isLifted = true)
    {
        const int Steps = 6;
        Finger finger = Press(from);
        for (int i = 1; i <= Steps; i++)
        {
            Wait(.03f);
            World.Input.Move(finger, OnScreen(Vector2.Lerp(from, to, (float)i / Steps)));
        }
        Wait(.03f);
        if (isLifted) World.Input.Release(finger);
        else World.Input.Cancel(finger);
    }
}
