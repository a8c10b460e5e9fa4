using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Bombarda;

/// <summary>Marches straight to the enemy's castle and knocks there until a ball comes.</summary>
public sealed class SoldatoMedievale : Component, IChangesPictures
{
    private const float SenzaElmo = .25f, PassiAlSecondo = 2.6f, Dondolio = 9, Saltello = .12f;
    private const float SecondiPerColpo = 1.7f, Slancio = .55f, Affondo = .45f, AngoloAlzata = 70;
    private Vector2 partenza, arrivo;
    private float durata, cammino, passo;
    private double pauraFino;

    public enum StatoSoldato { isCamminando, isAttaccando, isEsplodendo }

    public required Giocatore giocatore { get; init; }

    /// <summary>All that is seen of it, but its shadow.</summary>
    public required Transform figura { get; init; }
    public required SpriteRenderer corpo { get; init; }
    public required SpriteRenderer elmo { get; init; }

    /// <summary>The ladle it knocks with, held at its end.</summary>
    public required Transform arma { get; init; }

    /// <summary>The side it fights for.</summary>
    public Bombarda bombarda { get; set; } = null!;
    public StatoSoldato stato { get; private set; }

    /// <summary>Units a second up the screen.</summary>
    public float velocita => stato == StatoSoldato.isCamminando ? (arrivo.Y - partenza.Y) / durata : 0;

    IEnumerable<(SpriteRenderer Sprite, Picture Picture)> IChangesPictures.PicturesToCome =>
        CastlesArt.Helmets(giocatore).Select(helmet => (elmo, helmet)).Append((corpo, CastlesArt.Soldier(giocatore, Mood.Shocked)));

    public void Inizializza(Vector2 puntoSpawn, Vector2 puntoArrivo)
    {
        (partenza, arrivo, cammino, pauraFino) = (puntoSpawn, puntoArrivo, 0, 0);
        passo = World.Random.NextSingle();
        durata = bombarda.controller.velocitaSoldati;
        elmo.Enabled = World.Random.NextSingle() > SenzaElmo;
        elmo.Picture = CastlesArt.Helmets(giocatore).RandomElemento();
        CambiaStato(StatoSoldato.isCamminando);
    }

    public void CambiaStato(StatoSoldato stato) => this.stato = stato;

    public void ArrivatoAlCastello()
    {
        CambiaStato(StatoSoldato.isAttaccando);
        passo = 0;
    }

    /// <summary>One knock.</summary>
    public void Attacca() => bombarda.controller.PrendiGiocatoreInverso(bombarda).PrendiDanno();

    /// <summary>Sees a ball coming.</summary>
    public void Spaventa(float secondi) => pauraFino = World.Clock.Time + secondi;

    public void Esplodi()
    {
        CambiaStato(StatoSoldato.isEsplodendo);
        bombarda.Polverone(Transform.Position2);
        GameObject.SetActive(false);
    }

    protected override void Frame()
    {
        float seconds = World.Clock.DeltaTime;
        bool isScared = World.Clock.Time < pauraFino;
        corpo.Picture = CastlesArt.Soldier(giocatore, isScared ? Mood.Shocked : Mood.Angry);
        if (stato == StatoSoldato.isCamminando) Cammina(seconds);
        else Bussa(seconds);
    }

    private void Cammina(float seconds)
    {
        cammino = MathF.Min(cammino + seconds / durata, 1);
        passo += seconds * PassiAlSecondo / 2;
        Transform.Position2 = Vector2.Lerp(partenza, arrivo, cammino);
        float swing = MathF.Sin(passo * MathF.Tau);
        figura.LocalAngle = swing * Dondolio;
        figura.LocalPosition = new(0, (1 - swing * swing) * Saltello, 0);
        arma.LocalAngle = -swing * Dondolio;
        if (cammino == 1) ArrivatoAlCastello();
    }

    /// <summary>Draws back slowly, and strikes.</summary>
    private void Bussa(float seconds)
    {
        float before = passo;
        passo += seconds / SecondiPerColpo;
        float blow = passo < Slancio ? -.4f * passo / Slancio : MathF.Sin((passo - Slancio) / (1 - Slancio) * MathF.PI);
        figura.LocalAngle = 0;
        figura.LocalPosition = new(0, blow * Affondo * giocatore.ToForward(), 0);
        arma.LocalAngle = -blow * AngoloAlzata;
        float impact = (1 + Slancio) / 2;
        if (before < impact && passo >= impact) Attacca();
        if (passo >= 1) passo = 0;
    }
}
