using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.DiscoDance;

/// <summary>A note on its way from a speaker over a pad to the edge. Where it is follows from the song alone.</summary>
public sealed class NotaDiscoDance : Component
{
    private const float Vanish = .13f, Swell = 1.5f;

    public required Giocatore giocatore { get; init; }

    /// <summary>Travelling: it can be caught.</summary>
    public bool attivo { get; private set; }

    /// <summary>The bot has made up its mind about it.</summary>
    public bool identificata { get; set; }

    /// <summary>The beat on which it lies in the middle of its pad.</summary>
    public float arrival { get; private set; }
    private float departure;

    /// <summary>Sets out on one beat to arrive on another.</summary>
    public void Parti(float departure, float arrival)
    {
        (this.departure, this.arrival, attivo, identificata) = (departure, arrival, true, false);
        Transform.LocalScale = Vector3.One;
        GameObject.SetActive(true);
    }

    /// <summary>How far it is, from 0 at the speaker to 1 over the pad, and on.</summary>
    public float Progress(float beat) => (beat - departure) / (arrival - departure);

    public void Presa()
    {
        attivo = false;
        VelmaroTween.Scala(GameObject, Swell, Vanish).SetOnComplete(Disattiva);
        VelmaroTween.Alpha(GameObject, 0, Vanish).SetFrom(1);
    }

    public void Disattiva()
    {
        attivo = false;
        GameObject.SetActive(false);
    }

    protected override void OnEnabled() => GameObject.Need<SpriteRenderer>().Color = Color.White;
}
