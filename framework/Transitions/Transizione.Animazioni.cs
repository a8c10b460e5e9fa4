using System.Numerics;
using Doravix.Engine;

public sealed partial class Transizione
{
    /// <summary>What happens at an entry or at an exit. Parts that are null do not take part.</summary>
    public sealed class AnimazioneCompleta
    {
        public AnimazioneScala? scala { get; init; }
        public AnimazioneMovimento? movimento { get; init; }
        public AnimazioneRotazione? rotazione { get; init; }
        public AnimazioneOpacita? opacita { get; init; }
        public ParametriSuono? suono { get; init; }
        public EventoWrapped eventoAnimazioneIniziata { get; } = new();
        public EventoWrapped eventoAnimazioneFinita { get; } = new();

        /// <summary>Seconds until the last visible part has ended. A sound may go on longer.</summary>
        public float TempoAnimazioneTotale() => Math.Max(Math.Max(Tempo(scala), Tempo(movimento)), Math.Max(Tempo(rotazione), Tempo(opacita)));

        private static float Tempo(Animazione? part) => part?.parametri.DurataComplessiva() ?? 0;
    }

    /// <summary>One part of a transition. Its values are where an entry begins and an exit ends; between them lies the object as it rests.</summary>
    public abstract record Animazione
    {
        public ParametriAnimazione parametri { get; init; } = new();
    }

    public sealed record AnimazioneScala(Vector3 scala) : Animazione;

    /// <summary>Euler angles in the parent's space.</summary>
    public sealed record AnimazioneRotazione(Vector3 rotazione) : Animazione;

    /// <summary>From 0 to 1, for the object and all below it.</summary>
    public sealed record AnimazioneOpacita(float opacita) : Animazione;

    /// <summary>A way as long as a vector, or one that ends at another object.</summary>
    public sealed record AnimazioneMovimento(Vector3 vettoreMovimento) : Animazione
    {
        /// <summary>Measures the vector in the parent's space instead of the world's.</summary>
        public bool coordinateLocali { get; init; }
        public Transform? posizioneMovimento { get; init; }
    }

    /// <summary>One of several sounds, after some seconds. An exit does not wait for its sound.</summary>
    public sealed record ParametriSuono(params Sound[] suono)
    {
        public float delay { get; init; }
        public float pitch { get; init; } = 1;
        public float randomPitch { get; init; }
        public float volume { get; init; } = 1;

        internal void Suona() => suono.Play(pitch, randomPitch, volume);
    }
}
