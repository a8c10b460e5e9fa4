namespace Harrowmint.Doravix.RedHands;

/// <summary>
/// Waits until all that has begun is over before it judges: a hand that flinched, but was then slapped at in vain, got away with it.
/// </summary>
public sealed class SlapReview
{
    private bool isOpen, hit, miss, flinch;
    private double end;

    /// <summary>Somebody acts, for so many seconds.</summary>
    public void Begin(double now, float seconds)
    {
        if (!isOpen) (isOpen, hit, miss, flinch) = (true, false, false, false);
        end = Math.Max(end, now + seconds);
    }

    public void Hit() => hit = true;
    public void Miss() => miss = true;
    public void Flinch() => flinch = true;

    /// <summary>Nothing until the time has come, and only then an outcome, once.</summary>
    public SlapOutcome Close(double now)
    {
        if (!isOpen || now < end) return SlapOutcome.Nothing;
        isOpen = false;
        return hit ? SlapOutcome.Hit : miss ? SlapOutcome.Miss : flinch ? SlapOutcome.Flinch : SlapOutcome.Nothing;
    }
}
