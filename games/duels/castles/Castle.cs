/*
 * Shows on the castle what the duel does to it. Bombarda calls Colpisci when an enemy soldier
 * knocks and the duel is not yet won, and Spit when its ball leaves. Celebrate and Surrender give
 * the towers their closing moods. Started makes the randomizer that picks teeth, so it has to run
 * before the first hit.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Bombarda;

/// <summary>A castle that is one big mouth: battlements for teeth, and an eye on each tower.</summary>
public sealed class Castle : Component, IChangesPictures
{
    private const float FlashTime = .05f, ReturnTime = .1f, Pain = .5f, Rise = .4f;
    private RandomizerNonRipete randomizerMerletti = null!;

    public required Giocatore giocatore { get; init; }
    public required SpriteRenderer sfondoCastello { get; init; }
    public required Color coloreDannoCastello { get; init; }
    public required IReadOnlyList<SpriteRenderer> listaMerletti { get; init; }
    public required IReadOnlyList<Figure> towers { get; init; }

    /// <summary>The white flag, hidden, and how far it rises.</summary>
    public required GameObject flag { get; init; }
    public required Vector2 flagHeight { get; init; }

    /// <summary>
    /// Offers the broken pictures ahead of use; the first tooth stands in for the row, as the
    /// template gives the teeth one size.
    /// </summary>
    IEnumerable<(SpriteRenderer Sprite, Picture Picture)> IChangesPictures.PicturesToCome =>
        CastlesArt.Broken(giocatore).Select(tooth => (listaMerletti[0], tooth));

    public void Colpisci()
    {
        // Stops a flash that is still running, or its way back to white would fight with the new
        // one.
        VelmaroTween.Cancella(sfondoCastello.GameObject, TipoTween.Colore);
        VelmaroTween.Colore(sfondoCastello.GameObject, coloreDannoCastello, FlashTime)
            .SetOnComplete(() => VelmaroTween.Colore(sfondoCastello.GameObject, Color.White, ReturnTime));
        foreach (Figure tower in towers)
        {
            tower.Squash(.6f);
            tower.Feel(Mood.Shocked, Pain);
        }
        // The towers and the wall react to each hit, but teeth stop changing once the randomizer
        // has been through them.
        if (randomizerMerletti.haEstrattoTuttiAlmenoUnaVolta) return;
        SpriteRenderer tooth = listaMerletti[randomizerMerletti.Estrai()];
        tooth.Picture = CastlesArt.Broken(giocatore).RandomElemento();
    }

    /// <summary>The cannon in its mouth went off.</summary>
    public void Spit()
    {
        foreach (Figure tower in towers) tower.Squash(-.4f);
    }

    public void Celebrate()
    {
        foreach (Figure tower in towers) tower.Cheer();
    }

    public void Surrender()
    {
        foreach (Figure tower in towers) tower.Sulk();
        flag.SetActive(true);
        // Local and relative: with a height of (0, 2.6), a flag at y -9.75 ends at -7.15.
        VelmaroTween.Muovi(flag, flag.Transform.LocalPosition + new Vector3(flagHeight, 0), Rise).SetLocalCoordinate(true).SetCurvaAnimazione(CurvaAnimazione.BackOut());
    }

    protected override void Started() => randomizerMerletti = new(0, listaMerletti.Count);
}
