using System.Numerics;
using Doravix.Engine;

// How the parts of an object move between its look at rest and the edge of a transition.
public sealed partial class Transizione
{
    /// <summary>Fades the whole object as one, whatever it consists of.</summary>
    private CanvasGroup Veil => GameObject.Get<CanvasGroup>() ?? GameObject.Add(new CanvasGroup());

    /// <summary>Starts from the edge. What only the exit changed is put right at once.</summary>
    private void Entra(AnimazioneCompleta entrance, AnimazioneCompleta exit)
    {
        if ((entrance.scala ?? exit.scala) is not null) Transform.LocalScale = entrance.scala?.scala ?? scalaIniziale;
        if ((entrance.rotazione ?? exit.rotazione) is not null) Transform.LocalEulerAngles = entrance.rotazione?.rotazione ?? rotazioneIniziale;
        // A game may have put the object elsewhere, so an exit alone does not bring it back.
        if (entrance.movimento is { } way) Transform.LocalPosition = Punto(way, Rest);
        if ((entrance.opacita ?? exit.opacita) is not null) Veil.Alpha = entrance.opacita?.opacita ?? opacitaIniziale;
        Muovi(entrance, scalaIniziale, rotazioneIniziale, Rest, opacitaIniziale);
    }

    private void Esci(AnimazioneCompleta exit) =>
        Muovi(exit, exit.scala?.scala ?? default, exit.rotazione?.rotazione ?? default,
            exit.movimento is { } way ? Punto(way, statico ? Rest : Transform.LocalPosition) : default, exit.opacita?.opacita ?? default);

    private void Muovi(AnimazioneCompleta parts, Vector3 scala, Vector3 rotazione, Vector3 posizione, float opacita)
    {
        if (parts.scala is { } s) Apply(s, VelmaroTween.Scala(GameObject, scala, s.parametri.durata));
        if (parts.rotazione is { } r) Apply(r, VelmaroTween.Ruota(GameObject, rotazione, r.parametri.durata));
        if (parts.movimento is { } m) Apply(m, VelmaroTween.Muovi(GameObject, posizione, m.parametri.durata).SetLocalCoordinate(true));
        if (parts.opacita is not { } o) return;
        CanvasGroup veil = Veil;
        Apply(o, VelmaroTween.Valore(GameObject, veil.Alpha, opacita, o.parametri.durata).SetOnUpdate((float alpha) => veil.Alpha = alpha));
    }

    private void Apply(Animazione part, Tween tween) => part.parametri.Apply(tween, timeIndipendent);

    /// <summary>The far end of a movement, in the parent's space.</summary>
    private Vector3 Punto(AnimazioneMovimento way, Vector3 from)
    {
        Transform? parent = Transform.Parent;
        if (way is { coordinateLocali: true, posizioneMovimento: null }) return from + way.vettoreMovimento;
        Vector3 world = way.posizioneMovimento?.Position ?? (parent?.ToWorld(from) ?? from) + way.vettoreMovimento;
        return parent?.ToLocal(world) ?? world;
    }
}
