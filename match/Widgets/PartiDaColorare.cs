using Doravix.Engine;

/// <summary>Paints parts of a game in a side's colour and lets them flash.</summary>
public sealed class PartiDaColorare : Component
{
    private const float Swollen = 1.2f, SwellSeconds = .3f;

    public Color coloreRosso { get; init; } = Palette.Red;
    public Color coloreBlu { get; init; } = Palette.Blue;

    /// <summary>Paints for <see cref="giocatore"/> as soon as the game starts.</summary>
    public bool onStart { get; init; }
    public Giocatore giocatore { get; set; }
    public List<SpriteRenderer> listaSprite { get; init; } = [];
    public List<LineRenderer> listaLineRenderer { get; init; } = [];

    private Color Colore => giocatore == Giocatore.ROSSO ? coloreRosso : coloreBlu;

    public void ColoraRosso() => Colora(Giocatore.ROSSO);
    public void ColoraBlu() => Colora(Giocatore.BLU);
    public void Colora(Giocatore giocatore)
    {
        this.giocatore = giocatore;
        foreach (SpriteRenderer sprite in listaSprite)
        {
            // A flash would fade back to the colour before.
            VelmaroTween.Cancella(sprite.GameObject, TipoTween.Colore);
            sprite.Color = Colore;
        }
        foreach (LineRenderer linea in listaLineRenderer) linea.StartColor = linea.EndColor = Colore;
    }

    public void Lampeggia() => Lampeggia(Color.White, .2f);
    public void Lampeggia(Color coloreLampeggio, float durataLampeggio)
    {
        foreach (SpriteRenderer sprite in listaSprite)
        {
            VelmaroTween.Colore(sprite, Colore, durataLampeggio).SetFrom(coloreLampeggio);
            VelmaroTween.Punch(sprite.GameObject, Swollen, 1, SwellSeconds);
        }
    }

    protected override void Started()
    {
        if (onStart) Colora(giocatore);
    }
}
