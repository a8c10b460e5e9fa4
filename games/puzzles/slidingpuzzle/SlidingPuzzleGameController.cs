using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.SlidingPuzzle;

/// <summary>Shuffles a picture, and lets somebody put it in order again.</summary>
public sealed class SlidingPuzzleGameController : ControllerLivello
{
    private const float FadeSeconds = .8f, EndSeconds = 2.1f, WaveSeconds = .34f;

    /// <summary>Seconds in which the solved picture is seen before it is shuffled.</summary>
    private const float LookSeconds = .6f;
    private const int StepsAFrame = 2, FramesBetweenSounds = 7;

    /// <summary>Two fingers of one touch come down within this time.</summary>
    private const float TogetherSeconds = .1f;
    private int moving;
    private bool isShuffled;

    public required SlidingPuzzleLayoutOrganizer layout { get; init; }

    /// <summary>A small print of the whole picture.</summary>
    public required SpriteRenderer ImageReference { get; init; }

    /// <summary>The picture without joints, for the end.</summary>
    public required WinImage winImage { get; init; }
    public required ParticleEmitter winParticles { get; init; }

    /// <summary>Seconds of a slide.</summary>
    public float moveSeconds { get; init; } = .12f;

    public SlidingBoard Board { get; private set; } = null!;

    /// <summary>Tiles may be tapped.</summary>
    public bool CanMove => canTap && isShuffled && moving == 0 && !vinto;

    /// <summary>Slides the tile on a cell, and all between it and the gap.</summary>
    public void Tap(int cell)
    {
        if (!CanMove || cell == Board.emptyCell) return;
        IReadOnlyList<SlidingBoard.Slide> slides = Board.Tap(cell);
        if (slides.Count == 0)
        {
            layout[Board[cell]].Refuse();
            Sounds.Locked.Play();
            return;
        }
        moving = slides.Count;
        foreach (SlidingBoard.Slide slide in slides) layout[slide.tile].MoveToPosition(layout.PlaceOf(slide.to), moveSeconds, PositionCheck);
        Sounds.WoodSlide.Play(1.1f, .06f, .8f);
        CountMove();
    }

    protected override void Started()
    {
        base.Started();
        controller.ShowBannerAd();
        controller.MettiUIEsciInAlto();
        controller.MettiUIPunteggioInAlto();
        (int size, IReadOnlyList<SlidingScene> images) = impostazioneDifficolta switch
        {
            Difficolta.Easy => (3, SlidingScenes.Easy),
            Difficolta.Medium => (4, SlidingScenes.Medium),
            _ => (5, SlidingScenes.Hard),
        };
        SlidingScene scene = images[World.Random.Next(images.Count)];
        Board = new(size);
        layout.Organize(scene, size);
        ImageReference.Picture = scene.Whole(SlidingPuzzleArt.PrintSide);
        winImage.Setup(scene, layout.Side);
        Run(ShufflePieces(size * size * 10));
    }

    protected override void Frame()
    {
        if (!CanMove || World.Input.Pointer is not { Phase: FingerPhase.Began } finger || IsOneOfTwo(finger)) return;
        if (layout.CellAt(Camera.Main(World)!.ToWorld(finger.Position).AsVector2()) is { } cell) Tap(cell);
    }

    /// <summary>Two fingers at once mean something else. One that lay there before only rests.</summary>
    private bool IsOneOfTwo(Finger finger)
    {
        foreach (Finger other in World.Input.Fingers)
            if (other != finger && other.IsDown && finger.BeganAt < other.BeganAt + TogetherSeconds) return true;
        return false;
    }

    private void CountMove()
    {
        punteggioRosso++;
        controller.PuntoSingle(punteggioRosso);
    }

    private IEnumerator ShufflePieces(int steps)
    {
        yield return Wait.Seconds(LookSeconds);
        for (int step = 0; step < steps || Board.isSolved; step++)
        {
            SlidingBoard.Slide slide = Board.ShuffleStep(World.Random);
            layout[slide.tile].InstantMove(layout.PlaceOf(slide.to));
            if (step % (StepsAFrame * FramesBetweenSounds) == 0) Sounds.WoodPlace.Play(1.4f, .1f, .3f);
            if (step % StepsAFrame == 0) yield return null;
        }
        isShuffled = true;
    }

    private void PositionCheck()
    {
        if (--moving == 0 && Board.isSolved) EndGame();
    }

    /// <summary>The joints vanish, and who lives in the picture waves.</summary>
    private void EndGame()
    {
        GameFinishedSingle(GameFinishedState.SINGLE_WIN, EndSeconds);
        Sounds.Star.Play();
        winParticles.Play();
        winImage.Appear(FadeSeconds, WaveSeconds);
    }
}
