/*
 * Acts out what happens to a castle: a hit flashes the wall, startles the towers and breaks a
 * tooth, while a shot, joy and defeat move the towers alone or with the flag. The sprites, figures
 * and flag are handed in from outside, and the methods change only their look. The randomizer is
 * its own state; it is made in Started, so Colpisci must come after that.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Bombarda;

/// <summary>A castle that is one big mouth: battlements for teeth, and an eye on each tower.</summary>
public sealed class Castello : Component, IChangesPictures
{
    private const float TempoLampo = .05f, TempoRitorno = .1f, Dolore = .5f, Salita = .4f;
    private RandomizerNonRipete randomizerMerletti = null!;

    public required Giocatore giocatore { get; init; }
    public required SpriteRenderer sfondoCastello { get; init; }
    public required Color coloreDannoCastello { get; init; }
    public required IReadOnlyList<SpriteRenderer> listaMerletti { get; init; }
    public required IReadOnlyList<Figure> torri { get; init; }

    /// <summary>The white flag, hidden, and how far it rises.</summary>
    public required GameObject bandiera { get; init; }
    public required Vector2 altezzaBandiera { get; init; }

    /// <summary>
    /// Which tooth will break is not known beforehand, so the first one stands for the whole row in
    /// each pair.
    /// </summary>
    IEnumerable<(SpriteRenderer Sprite, Picture Picture)> IChangesPictures.PicturesToCome =>
        CastlesArt.Broken(giocatore).Select(tooth => (listaMerletti[0], tooth));

    public void Colpisci()
    {
        // A second hit may come while the wall still flashes; without this, two tweens would pull
        // at one colour.
        VelmaroTween.Cancella(sfondoCastello.GameObject, TipoTween.Colore);
        VelmaroTween.Colore(sfondoCastello.GameObject, coloreDannoCastello, TempoLampo)
            .SetOnComplete(() => VelmaroTween.Colore(sfondoCastello.GameObject, Color.White, TempoRitorno));
        foreach (Figure tower in torri)
        {
            tower.Squash(.6f);
            tower.Feel(Mood.Shocked, Dolore);
        }
        // Once the draws have covered the row, a hit still flashes and squashes but changes no
        // more teeth.
        if (randomizerMerletti.haEstrattoTuttiAlmenoUnaVolta) return;
        SpriteRenderer tooth = listaMerletti[randomizerMerletti.Estrai()];
        tooth.Picture = CastlesArt.Broken(giocatore).RandomElemento();
    }

    /// <summary>The cannon in its mouth went off.</summary>
    public void Sputa()
    {
        foreach (Figure tower in torri) tower.Squash(-.4f);
    }

    public void Festeggia()
    {
        foreach (Figure tower in torri) tower.Cheer();
    }

    public void Arrendi()
    {
        foreach (Figure tower in torri) tower.Sulk();
        bandiera.SetActive(true);
        // The goal is counted from where the flag stands now, so a second call would lift it
        // further.
        VelmaroTween.Muovi(bandiera, bandiera.Transform.LocalPosition + new Vector3(altezzaBandiera, 0), Salita).SetLocalCoordinate(true).SetCurvaAnimazione(CurvaAnimazione.BackOut());
    }

    protected override void Started() => randomizerMerletti = new(0, listaMerletti.Count);
}
