public sealed partial class Bottone
{
    /// <summary>What a button tells.</summary>
    public sealed class Callback
    {
        /// <summary>Pressed and lifted, without having left, dragged a list or been held long.</summary>
        public EventoWrapped onTap { get; } = new();
        public EventoWrapped onLongPress { get; } = new();
        public EventoWrapped onPress { get; } = new();

        /// <summary>In every frame while the button is held.</summary>
        public EventoWrapped onKeep { get; } = new();

        /// <summary>The end of every press, after <see cref="onTap"/>.</summary>
        public EventoWrapped onRelease { get; } = new();

        /// <summary>The finger slid off, a list took it, or the button was switched off.</summary>
        public EventoWrapped onExit { get; } = new();
        public EventoWrapped onBeginDrag { get; } = new();

        /// <summary>Inside a scroll view the list hears this instead, as it does the end of the drag.</summary>
        public EventoWrapped onDrag { get; } = new();
        public EventoWrapped onEndDrag { get; } = new();
        public EventoWrapped onAttiva { get; } = new();
        public EventoWrapped onDisattiva { get; } = new();
    }
}
