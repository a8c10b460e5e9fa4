/*
 * Fixes where a tween starts and ends, then writes each step's value to its object or callback.
 * Inizializza runs once, from Play or from the first Step: it settles conflicts with other tweens,
 * collects what is to be tinted, reads the start and makes an additive target absolute. Step then
 * passes the curve's output to Apply, which blends InitialValue and TargetValue.
 */
using System.Numerics;
using Doravix.Engine;

public sealed partial class Tween
{
    private Transform Pose => oggetto.Transform;
    private Vector3 Posizione => localCoordinate ? Pose.LocalPosition : Pose.Position;

    private void Inizializza()
    {
        inizializzato = true;
        // Rivals go before ReadStart, so the start is what they left behind.
        if (cancellaTweenDelloStessoTipo) VelmaroTween.CancellaTranne(oggetto, this, tipoTween);
        if (tipoTweenDaControllare is { } other && VelmaroTween.IsTweening(oggetto, other, this))
        {
            // Not cancelled but never begun, so one that may not be cancelled goes too.
            velmaroTween.RimuoviTween(this);
            return;
        }
        // ReadStart takes the start colour from tints, so they must exist first.
        if (tipoTween is TipoTween.Colore or TipoTween.Alfa)
            tints = new(Elemento, agisceSuiChildren ? oggetto : null, hasSetFrom ? InitialValue : null, tipoTween == TipoTween.Alfa);
        ReadStart();
        // The coordinate arrives in X whatever the axis. For axis 1, start (1, 2, 3) and target 9
        // give (1, 9, 3), so the other axes hold still.
        if (SingleAxis >= 0) TargetValue = new(InitialValue.AsVector3().Modifica((Asse)SingleAxis, TargetValue.X), 0);
        if (!isAdditivo) return;
        // Quaternions combine by product, not by sum; with the start on the left, the added turn
        // acts about the object's own axes.
        TargetValue = tipoTween == TipoTween.Ruota
            ? (InitialValue.AsQuaternion() * TargetValue.AsQuaternion()).AsVector4()
            : InitialValue + TargetValue;
    }

    private void ReadStart()
    {
        // A given start skips the switch, so Salto and Punch then keep their target as it came,
        // neither added to nor multiplied by the present value.
        if (hasSetFrom)
        {
            if (SingleAxis < 0) return;
            InitialValue = new(Posizione.Modifica((Asse)SingleAxis, InitialValue.X), 0);
            return;
        }
        switch (tipoTween)
        {
            case TipoTween.Muovi:
                InitialValue = new(Posizione, 0);
                break;
            case TipoTween.Salto:
                InitialValue = new(Posizione, 0);
                TargetValue += InitialValue;
                break;
            case TipoTween.Scala:
                InitialValue = new(Pose.LocalScale, 0);
                break;
            case TipoTween.Punch:
                InitialValue = new(Pose.LocalScale, 0);
                // The target arrives as factors: 1.2 on a scale of 2 becomes 2.4.
                TargetValue *= InitialValue;
                break;
            case TipoTween.Ruota:
                InitialValue = (localCoordinate ? Pose.LocalRotation : Pose.Rotation).AsVector4();
                break;
            case TipoTween.Audio:
                InitialValue = new(Source!.Volume, 0, 0, 0);
                break;
            // With nothing tinted the guard fails and InitialValue stays as it was.
            case TipoTween.Colore or TipoTween.Alfa when tints!.First is { } first:
                InitialValue = tipoTween == TipoTween.Alfa ? new(first.A, 0, 0, 0) : first.Vector;
                break;
        }
    }

    /// <summary>Back curves may overshoot a place or a size, but not a colour or a volume.</summary>
    private void Apply(float f)
    {
        // From 0 to 10, f = 1.1 gives 11 here, while a blend by c stops at 10.
        Vector4 free = InitialValue + (TargetValue - InitialValue) * f;
        float c = Math.Clamp(f, 0, 1);
        switch (tipoTween)
        {
            case TipoTween.Muovi or TipoTween.Salto:
                Vector3 place = Path?.GetPosizione(f) ?? free.AsVector3();
                if (localCoordinate) Pose.LocalPosition = place;
                else Pose.Position = place;
                break;
            case TipoTween.Scala or TipoTween.Punch:
                Pose.LocalScale = free.AsVector3();
                break;
            case TipoTween.Ruota:
                // A blend of the four components would not keep unit length, so turns follow the
                // arc.
                Quaternion turn = Rotations.SlerpUnclamped(InitialValue.AsQuaternion(), TargetValue.AsQuaternion(), f);
                if (localCoordinate) Pose.LocalRotation = turn;
                else Pose.Rotation = turn;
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
                tints!.Tint(Color.From(TargetValue), c);
                Invoke(eventoOnUpdateColor, Color.Lerp(Color.From(InitialValue), Color.From(TargetValue), c));
                break;
            case TipoTween.Alfa:
                tints!.Fade(TargetValue.X, c);
                break;
            case TipoTween.Audio:
                Source!.Volume = InitialValue.X + (TargetValue.X - InitialValue.X) * c;
                break;
        }
    }
}
