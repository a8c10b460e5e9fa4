using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.DiscoDance;

/// <summary>A note on its way from a speaker over a pad to the edge. Where it is follows from the song alone.</summary>
public sealed class NotaDiscoDance : Component
{
    private const float Scomparsa = .13f, Gonfia = 1.5f;

    public required Giocatore giocatore { get; init; }

    /// <summary>Travelling: it can be caught.</summary>
    public bool attivo { get; private set; }

    /// <summary>The bot has made up its mind about it.</summary>
    public bool identificata { get; set; }

    /// <summary>The beat on which it lies in the middle of its pad.</summary>
    public float arrivo { get; private set; }
    private float partenza;

    /// <summary>Sets out on one beat to arrive on another.</summary>
    public void Parti(float partenza, float arrivo)
    {
        (this.partenza, this.arrivo, attivo, identificata) = (partenza, arrivo, true, false);
        Transform.LocalScale = Vector3.One;
        GameObject.SetActive(true);
    }

    /// <summary>How far it is, from 0 at the speaker to 1 over the pad, and on.</summary>
    public float Percorso(float battito) => (battito - partenza) / (arrivo - partenza);

    public void Presa()
    {
        attivo = false;
        VelmaroTween.Scala(GameObject, Gonfia, Scomparsa).SetOnComplete(Disattiva);
        VelmaroTween.Alpha(GameObject, 0, Scomparsa).SetFrom(1);
    }

    public void Disattiva()
    {
        attivo = false;
        GameObject.SetActive(false);
    }

    protected override void OnEnabled() => GameObject.Need<SpriteRenderer>().Color = Color.White;
}
