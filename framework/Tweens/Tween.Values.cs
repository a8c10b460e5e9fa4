using System.Numerics;
using Doravix.Engine;

public sealed partial class Tween
{
    private Transform Posa => oggetto.Transform;
    private Vector3 Posizione => localCoordinate ? Posa.LocalPosition : Posa.Position;

    private void Inizializza()
    {
        inizializzato = true;
        if (cancellaTweenDelloStessoTipo) VelmaroTween.CancellaTranne(oggetto, this, tipoTween);
        if (tipoTweenDaControllare is { } altro && VelmaroTween.IsTweening(oggetto, altro, this))
        {
            // Not cancelled but never begun, so one that may not be cancelled goes too.
            velmaroTween.RimuoviTween(this);
            return;
        }
        if (tipoTween is TipoTween.Colore or TipoTween.Alfa)
            tints = new(Elemento, agisceSuiChildren ? oggetto : null, hasSetFrom ? ValoreIniziale : null, tipoTween == TipoTween.Alfa);
        LeggiInizio();
        if (AsseSingolo >= 0) ValoreDaRaggiungere = new(ValoreIniziale.AsVector3().Modifica((Asse)AsseSingolo, ValoreDaRaggiungere.X), 0);
        if (!isAdditivo) return;
        ValoreDaRaggiungere = tipoTween == TipoTween.Ruota
            ? (ValoreIniziale.AsQuaternion() * ValoreDaRaggiungere.AsQuaternion()).AsVector4()
            : ValoreIniziale + ValoreDaRaggiungere;
    }

    private void LeggiInizio()
    {
        if (hasSetFrom)
        {
            if (AsseSingolo < 0) return;
            ValoreIniziale = new(Posizione.Modifica((Asse)AsseSingolo, ValoreIniziale.X), 0);
            return;
        }
        switch (tipoTween)
        {
            case TipoTween.Muovi:
                ValoreIniziale = new(Posizione, 0);
                break;
            case TipoTween.Salto:
                ValoreIniziale = new(Posizione, 0);
                ValoreDaRaggiungere += ValoreIniziale;
                break;
            case TipoTween.Scala:
                ValoreIniziale = new(Posa.LocalScale, 0);
                break;
            case TipoTween.Punch:
                ValoreIniziale = new(Posa.LocalScale, 0);
                ValoreDaRaggiungere *= ValoreIniziale;
                break;
            case TipoTween.Ruota:
                ValoreIniziale = (localCoordinate ? Posa.LocalRotation : Posa.Rotation).AsVector4();
                break;
            case TipoTween.Audio:
                ValoreIniziale = new(Sorgente!.Volume, 0, 0, 0);
                break;
            case TipoTween.Colore or TipoTween.Alfa when tints!.First is { } first:
                ValoreIniziale = tipoTween == TipoTween.Alfa ? new(first.A, 0, 0, 0) : first.Vector;
                break;
        }
    }

    /// <summary>Back curves may overshoot a place or a size, but not a colour or a volume.</summary>
    private void Applica(float f)
    {
        Vector4 free = ValoreIniziale + (ValoreDaRaggiungere - ValoreIniziale) * f;
        float c = Math.Clamp(f, 0, 1);
        switch (tipoTween)
        {
            case TipoTween.Muovi or TipoTween.Salto:
                Vector3 place = Percorso?.GetPosizione(f) ?? free.AsVector3();
                if (localCoordinate) Posa.LocalPosition = place;
                else Posa.Position = place;
                break;
            case TipoTween.Scala or TipoTween.Punch:
                Posa.LocalScale = free.AsVector3();
                break;
            case TipoTween.Ruota:
                Quaternion turn = Rotations.SlerpUnclamped(ValoreIniziale.AsQuaternion(), ValoreDaRaggiungere.AsQuaternion(), f);
                if (localCoordinate) Posa.LocalRotation = turn;
                else Posa.Rotation = turn;
                break;
            case TipoTween.ValoreFloat:
                Invoke(eventoOnUpdateFloat, free.X);
                break;
            case TipoTween.ValoreVector2:
                Invoke(eventoOnUpdateVector2, free.AsVector2());
                break;
            case TipoTween.ValoreVector3:
                Invoke(eventoOnUpdateVector3, free.AsVector3());
                break;
            case TipoTween.Colore:
                tints!.Tint(Color.From(ValoreDaRaggiungere), c);
                Invoke(eventoOnUpdateColor, Color.Lerp(Color.From(ValoreIniziale), Color.From(ValoreDaRaggiungere), c));
                break;
            case TipoTween.Alfa:
                tints!.Fade(ValoreDaRaggiungere.X, c);
                break;
            case TipoTween.Audio:
                Sorgente!.Volume = ValoreIniziale.X + (ValoreDaRaggiungere.X - ValoreIniziale.X) * c;
                break;
        }
    }
}
