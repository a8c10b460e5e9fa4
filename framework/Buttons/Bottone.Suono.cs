/*
 * Holds the sounds of a button, one optional entry for each kind of event. Bottone.Suona looks up
 * the entry for the event and plays it with its pitch, random pitch and volume; a null entry, or a
 * button without a Suono, plays nothing.
 */
using Doravix.Engine;

public sealed partial class Bottone
{
    public enum TipoSuono { OnPress, OnTap, OnLongPress, OnCancel, OnActivate, OnDeactivate }

    /// <summary>What a button sounds like; what is not given is silent.</summary>
    public sealed record Suono
    {
        /// <summary>
        /// Sounds on a tap alone; as a record it can be varied using "with", which leaves this
        /// shared instance as it is.
        /// </summary>
        public static readonly Suono Normal = new() { onTap = new(Sounds.Tap) };

        public ParametriSuono? onPress { get; init; }
        public ParametriSuono? onTap { get; init; }
        public ParametriSuono? onLongPress { get; init; }
        public ParametriSuono? onCancel { get; init; }
        public ParametriSuono? onActivate { get; init; }
        public ParametriSuono? onDeactivate { get; init; }

        public ParametriSuono? PrendiParametriInBaseAlTipoSuono(TipoSuono tipo) => tipo switch
        {
            TipoSuono.OnTap => onTap,
            TipoSuono.OnLongPress => onLongPress,
            TipoSuono.OnCancel => onCancel,
            TipoSuono.OnActivate => onActivate,
            TipoSuono.OnDeactivate => onDeactivate,
            _ => onPress,
        };
    }

    /// <summary>One sound and how it is played.</summary>
    public sealed record ParametriSuono(Sound suono, float pitch = 1, float randomPitch = 0, float volume = 1);
}
