/*
 * Moves the parts of a button between their looks. Bottone.Anima hands a state to each Elemento,
 * which passes it to those of its four animations that are set; each picks a target value and its
 * timing, then sets the value at once or starts a tween. The initial values have to be taken
 * before the first animation, as Created and AggiungiElementoRuntime do, because the way back
 * leads to them.
 */
using System.Numerics;
using Doravix.Engine;

public sealed partial class Bottone
{
    /// <summary>
    /// Rilascia is also played when a long press is recognised, with the finger still down. A press
    /// that is lost plays Cancella, or Disattiva if the button has been switched off meanwhile.
    /// </summary>
    public enum TipoAnimazione { Premi, Rilascia, Cancella, Attiva, Disattiva }

    /// <summary>A part of the button that moves with its state. What is null stays as it is.</summary>
    public sealed class Elemento(GameObject oggetto)
    {
        public GameObject oggetto { get; } = oggetto;
        public Scala? scala { get; init; }
        public Movimento? movimento { get; init; }
        public Rotazione? rotazione { get; init; }
        public Colore? colore { get; init; }

        /// <summary>Takes the present look as the one to come back to.</summary>
        internal void PrendiValoriIniziali()
        {
            scala?.TakeInitialValue(oggetto);
            movimento?.TakeInitialValue(oggetto);
            rotazione?.TakeInitialValue(oggetto);
            colore?.TakeInitialValue(oggetto);
        }

        internal void Anima(TipoAnimazione tipo, bool istantaneo)
        {
            // Done once for the whole object, before any property starts its tween. Inside each
            // animation it would also end what the one before has just begun.
            VelmaroTween.Cancella(oggetto);
            scala?.Anima(oggetto, tipo, istantaneo);
            movimento?.Anima(oggetto, tipo, istantaneo);
            rotazione?.Anima(oggetto, tipo, istantaneo);
            colore?.Anima(oggetto, tipo, istantaneo);
        }
    }

    /// <summary>One property in the states of a button. All of it runs on unscaled time, so that buttons live while the game is paused.</summary>
    public abstract class Animazione<T> where T : struct
    {
        private static readonly ParametriAnimazione spring = new(0, .2f, CurvaAnimazione.BackOut());

        public ParametriAnimazione onPress { get; init; } = spring;
        public ParametriAnimazione onRelease { get; init; } = spring;
        public ParametriAnimazione onCancel { get; init; } = new(0, .5f, CurvaAnimazione.Logaritmica());
        public ParametriAnimazione onActivate { get; init; } = spring;
        public ParametriAnimazione onDeactivate { get; init; } = new(0, .2f, CurvaAnimazione.Logaritmica());
        /// <summary>
        /// Left out, this is the default of T, not "unchanged": a Rotazione turns to angles of 0,
        /// while a Movimento, which adds it to its place, stays put.
        /// </summary>
        public T valorePremuto { get; init; }
        public T valoreDisattivato { get; init; }
        /// <summary>
        /// Stays at the default of T until TakeInitialValue runs, and is overwritten whenever that
        /// runs again. Taken in the middle of an animation, the halfway look becomes the one to
        /// come back to.
        /// </summary>
        public T valoreIniziale { get; private set; }

        public ParametriAnimazione PrendiParametriInBaseAlTipoAnimazione(TipoAnimazione tipo) => tipo switch
        {
            TipoAnimazione.Rilascia => onRelease,
            TipoAnimazione.Cancella => onCancel,
            TipoAnimazione.Attiva => onActivate,
            TipoAnimazione.Disattiva => onDeactivate,
            _ => onPress,
        };

        internal void TakeInitialValue(GameObject oggetto) => valoreIniziale = Read(oggetto);

        internal void Anima(GameObject oggetto, TipoAnimazione tipo, bool istantaneo)
        {
            T target = Target(tipo);
            ParametriAnimazione parametri = PrendiParametriInBaseAlTipoAnimazione(tipo);
            // An instant change uses only the target; duration and curve play no part.
            if (istantaneo) Imposta(oggetto, target);
            else parametri.Apply(Play(oggetto, target, parametri.durata));
        }

        /// <summary>
        /// Release, cancel and activation share one target, the initial value, and differ only in
        /// their timing.
        /// </summary>
        protected virtual T Target(TipoAnimazione tipo) => tipo switch
        {
            TipoAnimazione.Premi => valorePremuto,
            TipoAnimazione.Disattiva => valoreDisattivato,
            _ => valoreIniziale,
        };

        protected abstract T Read(GameObject oggetto);
        protected abstract void Imposta(GameObject oggetto, T valore);
        protected abstract Tween Play(GameObject oggetto, T valore, float tempo);
    }

    /// <summary>Grows or shrinks to absolute scales, or to absolute sizes of the object's box.</summary>
    public sealed class Scala : Animazione<Vector3>
    {
        /// <summary>
        /// These are factors of scale. With usaRettangolo the same numbers count as a box size, 1.2
        /// by 1.2, so that mode needs values of its own.
        /// </summary>
        public Scala() => (valorePremuto, valoreDisattivato) = (new(1.2f), new(.8f));

        public bool usaRettangolo { get; init; }

        /// <summary>
        /// The 0 only fills the third component; Imposta and Play drop it again.
        /// </summary>
        protected override Vector3 Read(GameObject oggetto) => usaRettangolo ? new(Box(oggetto).Size, 0) : oggetto.Transform.LocalScale;

        protected override void Imposta(GameObject oggetto, Vector3 valore)
        {
            if (usaRettangolo) Box(oggetto).Size = valore.AsVector2();
            else oggetto.Transform.LocalScale = valore;
        }

        protected override Tween Play(GameObject oggetto, Vector3 valore, float tempo) => usaRettangolo
            ? VelmaroTween.Valore(oggetto, Box(oggetto).Size, valore.AsVector2(), tempo).SetOnUpdate((Vector2 size) => Box(oggetto).Size = size)
            : VelmaroTween.Scala(oggetto, valore, tempo);

        private static UiBox Box(GameObject oggetto) => oggetto.Need<UiBox>();
    }

    /// <summary>Moves by offsets from its place.</summary>
    public sealed class Movimento : Animazione<Vector3>
    {
        /// <summary>
        /// Offsets are added to the saved place, not to the present one, so repeated presses don't
        /// drift. From (10, 0, 0) with valorePremuto (0, -5, 0), a press leads to (10, -5, 0) and
        /// the release to (10, 0, 0), with nothing added.
        /// </summary>
        protected override Vector3 Target(TipoAnimazione tipo) => base.Target(tipo) + (tipo is TipoAnimazione.Premi or TipoAnimazione.Disattiva ? valoreIniziale : Vector3.Zero);
        protected override Vector3 Read(GameObject oggetto) => LayoutPlace.Read(oggetto);
        protected override void Imposta(GameObject oggetto, Vector3 valore) => oggetto.Transform.LocalPosition = LayoutPlace.ToLocal(oggetto, valore);
        /// <summary>
        /// ToLocal yields a local position, as Imposta uses it, so the tween has to run in local
        /// coordinates too. The conversion happens once, when the tween is created.
        /// </summary>
        protected override Tween Play(GameObject oggetto, Vector3 valore, float tempo) =>
            VelmaroTween.Muovi(oggetto, LayoutPlace.ToLocal(oggetto, valore), tempo).SetLocalCoordinate(true);
    }

    /// <summary>Turns to absolute Euler angles in the parent's space.</summary>
    public sealed class Rotazione : Animazione<Vector3>
    {
        protected override Vector3 Read(GameObject oggetto) => oggetto.Transform.LocalEulerAngles;
        protected override void Imposta(GameObject oggetto, Vector3 valore) => oggetto.Transform.LocalEulerAngles = valore;
        protected override Tween Play(GameObject oggetto, Vector3 valore, float tempo) => VelmaroTween.Ruota(oggetto, valore, tempo);
    }

    /// <summary>Tints the object's visual.</summary>
    public sealed class Colore : Animazione<Color>
    {
        /// <summary>
        /// The colour replaces the present one rather than multiplying it, so a tinted part turns
        /// white on a press unless valorePremuto is given.
        /// </summary>
        public Colore() => (valorePremuto, valoreDisattivato) = (Color.White, new(.5f, .5f, .5f));

        protected override Color Read(GameObject oggetto) => oggetto.Need<ITinted>().Color;
        protected override void Imposta(GameObject oggetto, Color valore) => oggetto.Need<ITinted>().Color = valore;
        protected override Tween Play(GameObject oggetto, Color valore, float tempo) => VelmaroTween.Colore(oggetto, valore, tempo);
    }
}
