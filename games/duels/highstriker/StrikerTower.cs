using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.HammerHit;

/// <summary>The tower: a capsule for each side on the same track, ten lamps, two scales and the bell.</summary>
public sealed class StrikerTower : Component
{
    private const int Breath = 80;
    private const float WatcherHop = .7f;
    private static readonly Vector3 bellFlight = new(2.6f, 3.5f, 0);
    private Vector3 bellPlace;
    private Giocatore turn;
    private float height;
    private int lit;

    /// <summary>Where the capsule stands at 0 and at 100.</summary>
    public required Transform idlePosScoreIndecator { get; init; }
    public required Transform highestPosScoreIndecator { get; init; }
    public required Figure redPill { get; init; }
    public required Figure bluePill { get; init; }

    /// <summary>The capsules again: whoever has to wait stands beside the tower, and hopes for the worst.</summary>
    public required Figure redWatcher { get; init; }
    public required Figure blueWatcher { get; init; }

    /// <summary>From below.</summary>
    public required IReadOnlyList<SpriteRenderer> lamps { get; init; }
    public required IReadOnlyList<ParticleEmitter> passEffects { get; init; }
    public required Color lampColorWhenOff { get; init; }
    public required Sound passEffectSound { get; init; }
    public required float passEffectSoundPitchIncreaseRatio { get; init; }
    public required SpriteRenderer smallNumbers { get; init; }
    public required SpriteRenderer bigNumbers { get; init; }
    public required Shaker bell { get; init; }

    /// <summary>The score that climbs beside the capsule.</summary>
    public required TextRenderer count { get; init; }

    public Vector2 BellPlace => bell.Transform.Position2;

    /// <summary>Where the capsule of a score stands.</summary>
    public Vector3 PlaceOf(float score) => Vector3.Lerp(idlePosScoreIndecator.Position, highestPosScoreIndecator.Position, score / StrikerScore.Best);

    public void SetTurn(Giocatore side)
    {
        turn = side;
        redPill.Transform.Parent!.GameObject.SetActive(side == Giocatore.ROSSO);
        bluePill.Transform.Parent!.GameObject.SetActive(side == Giocatore.BLU);
        redWatcher.Transform.Parent!.GameObject.SetActive(side == Giocatore.BLU);
        blueWatcher.Transform.Parent!.GameObject.SetActive(side == Giocatore.ROSSO);
        Pill.Mood = Watcher.Mood = Mood.Happy;
        count.Text = "";
    }

    /// <summary>Lifts the capsule; it passes the lamps on its way, and holds its breath near the top.</summary>
    public void Lift(float score)
    {
        if ((int)score != (int)height || count.Text == "") count.Text = $"{(int)score}";
        height = score;
        Pill.Transform.Parent!.Position = PlaceOf(score);
        count.Transform.Position = PlaceOf(score) with { X = count.Transform.Position.X };
        Pill.Mood = score >= Breath ? Mood.Shocked : Mood.Joy;
        Watcher.Mood = Mood.Shocked;
        for (int mark = (int)score / 10; lit < mark; lit++) Pass(lit);
    }

    /// <summary>The capsule has stopped where it has got to.</summary>
    public void Arrive()
    {
        count.Text = $"{(int)MathF.Round(height)}";
        Pill.Mood = height >= Breath ? Mood.Joy : Mood.Sad;
        Pill.Squash(height >= Breath ? -1 : 1);
        Watcher.Mood = height >= Breath ? Mood.Sad : Mood.Joy;
        if (height < Breath) Watcher.Hop(WatcherHop, times: 3);
        VelmaroTween.Punch(count.GameObject, 1.5f, 1, .3f);
    }

    public void Ring(float seconds)
    {
        bell.OneShot(.5f, .15f);
        Pill.Squash(1.5f);
        VelmaroTween.DelayedCall(bell.GameObject, () =>
        {
            bell.Disattiva();
            VelmaroTween.Muovi(bell.GameObject, bellPlace + bellFlight, seconds).SetCurvaAnimazione(CurvaAnimazione.Logaritmica());
            VelmaroTween.Valore(bell.GameObject, 0, -540, seconds).SetOnUpdate(angle => bell.Transform.LocalAngle = angle);
        }, .15f);
    }

    /// <summary>The capsule slides down, the lamps go out, and somebody has found the bell.</summary>
    public void Reset(float seconds, Curve curve)
    {
        VelmaroTween.Valore(GameObject, height, 0, seconds).SetCurvaAnimazione(curve).SetOnUpdate(score => Pill.Transform.Parent!.Position = PlaceOf(score));
        foreach (SpriteRenderer lamp in lamps) lamp.Color = lampColorWhenOff;
        lit = 0;
        height = 0;
        count.Text = "";
        VelmaroTween.Cancella(bell.GameObject);
        bell.Transform.LocalAngle = 0;
        VelmaroTween.Muovi(bell.GameObject, bellPlace, seconds).SetOnComplete(bell.Attiva);
    }

    /// <summary>1 shows the fine scale, 0 the coarse one.</summary>
    public void FadeSmallNumbers(float alpha, float duration, Curve curve)
    {
        VelmaroTween.Alpha(smallNumbers, alpha, duration).SetCurvaAnimazione(curve);
        VelmaroTween.Alpha(bigNumbers, 1 - alpha, duration).SetCurvaAnimazione(curve);
    }

    protected override void Created() => bellPlace = bell.Transform.Position;

    private Figure Pill => turn == Giocatore.ROSSO ? redPill : bluePill;
    private Figure Watcher => turn == Giocatore.ROSSO ? blueWatcher : redWatcher;

    private void Pass(int mark)
    {
        lamps[mark].Color = Palette.Sun;
        passEffects[mark].Play();
        passEffectSound.Play(1 + passEffectSoundPitchIncreaseRatio * (mark + 1), channel: 8);
    }
}
