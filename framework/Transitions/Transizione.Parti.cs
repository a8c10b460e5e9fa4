using System.Numerics;
using Doravix.Engine;

// How the parts of an object move between its look at rest and the edge of a transition.
public sealed partial class Transizione
{
    /// <summary>Fades the whole object as one, whatever it consists of.</summary>
    private CanvasGroup Velo => GameObject.Get<CanvasGroup>() ?? GameObject.Add(new CanvasGroup());

    /// <summary>Starts from the edge. What only the exit changed is put right at once.</summary>
    private void Entra(AnimazioneCompleta entrata, AnimazioneCompleta uscita)
    {
        if ((entrata.scala ?? uscita.scala) is not null) Posa.LocalScale = entrata.scala?.scala ?? scalaIniziale;
        if ((entrata.rotazione ?? uscita.rotazione) is not null) Posa.LocalEulerAngles = entrata.rotazione?.rotazione ?? rotazioneIniziale;
        // A game may have put the object elsewhere, so an exit alone does not bring it back.
        if (entrata.movimento is { } way) Posa.LocalPosition = Punto(way, Riposo);
        if ((entrata.opacita ?? uscita.opacita) is not null) Velo.Alpha = entrata.opacita?.opacita ?? opacitaIniziale;
        Muovi(entrata, scalaIniziale, rotazioneIniziale, Riposo, opacitaIniziale);
    }

    private void Esci(AnimazioneCompleta uscita) =>
        Muovi(uscita, uscita.scala?.scala ?? default, uscita.rotazione?.rotazione ?? default,
            uscita.movimento is { } way ? Punto(way, statico ? Riposo : Posa.LocalPosition) : default, uscita.opacita?.opacita ?? default);

    private void Muovi(AnimazioneCompleta parti, Vector3 scala, Vector3 rotazione, Vector3 posizione, float opacita)
    {
        if (parti.scala is { } s) Applica(s, VelmaroTween.Scala(GameObject, scala, s.parametri.durata));
        if (parti.rotazione is { } r) Applica(r, VelmaroTween.Ruota(GameObject, rotazione, r.parametri.durata));
        if (parti.movimento is { } m) Applica(m, VelmaroTween.Muovi(GameObject, posizione, m.parametri.durata).SetLocalCoordinate(true));
        if (parti.opacita is not { } o) return;
        CanvasGroup velo = Velo;
        Applica(o, VelmaroTween.Valore(GameObject, velo.Alpha, opacita, o.parametri.durata).SetOnUpdate((float alpha) => velo.Alpha = alpha));
    }

    private void Applica(Animazione part, Tween tween) => part.parametri.Applica(tween, timeIndipendent);

    /// <summary>The far end of a movement, in the parent's space.</summary>
    private Vector3 Punto(AnimazioneMovimento way, Vector3 from)
    {
        Transform? parent = Posa.Parent;
        if (way is { coordinateLocali: true, posizioneMovimento: null }) return from + way.vettoreMovimento;
        Vector3 world = way.posizioneMovimento?.Position ?? (parent?.ToWorld(from) ?? from) + way.vettoreMovimento;
        return parent?.ToLocal(world) ?? world;
    }
}
