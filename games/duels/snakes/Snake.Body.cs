using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Snake;

// The body: joints that follow each other, grow at the tail, and run into the head when it stops.
public sealed partial class Snake
{
    internal const int Neck = 3;
    private const float FadeSeconds = .1f, FadeStep = .05f, LongestFade = .7f, ResetSeconds = .5f, Slim = .55f, Fuller = .15f;
    private const float BumpStep = .04f, LongestBumps = .7f, BumpSeconds = .3f, Crushed = .45f, BumpPitch = .05f, HighestPitch = 1.6f, BumpPause = .12f, BumpVolume = .65f;

    /// <summary>The neck, which touches nobody.</summary>
    public required SpriteRenderer primoPezzo { get; init; }
    public required PoolSystem poolCorpo { get; init; }
    public required float sogliaSecondiNuovoPezzo { get; init; }

    /// <summary>How long a joint takes to where the one ahead of it is.</summary>
    public required float jointSeconds { get; init; }

    /// <summary>Drawing order of the joint behind the neck; each further one lies below.</summary>
    public required int livelloSprite { get; init; }

    /// <summary>From the head to the tail.</summary>
    public List<GameObject> listaPezziAggiunti { get; } = [];

    /// <summary>
    /// The head has stopped, and the body runs into it like a train. Then all of it fades, the tail first. Tells the seconds until the next round.
    /// </summary>
    /// <param name="isHeard">One of two trains is enough for the ear.</param>
    public float Bump(bool isHeard = true)
    {
        int n = listaPezziAggiunti.Count;
        float step = MathF.Min(BumpStep, LongestBumps / MathF.Max(n, 1)), fade = MathF.Min(FadeStep, LongestFade / MathF.Max(n, 1)), train = n * step, heard = 0;
        Vector3[] way = [primoPezzo.Transform.Position, .. listaPezziAggiunti.Select(joint => joint.Transform.Position)];
        for (int i = 0; i < n; i++)
        {
            GameObject joint = listaPezziAggiunti[i];
            float pitch = MathF.Min(1 + i * BumpPitch, HighestPitch);
            VelmaroTween.Valore(joint, i + 1, (i + 1) * Crushed, BumpSeconds).SetDelay(i * step).SetCurvaAnimazione(CurvaAnimazione.BackOut())
                .SetOnUpdate(place => joint.Transform.Position = Along(way, place));
            if (isHeard && i * step >= heard)
            {
                heard += BumpPause;
                VelmaroTween.DelayedCall(joint, () => Sounds.Bounce.Play(pitch, volume: BumpVolume), i * step);
            }
            VelmaroTween.Alpha(joint, 0, FadeSeconds).SetDelay(train + BumpSeconds + (n - i) * fade);
        }
        train += BumpSeconds;
        float last = train + MathF.Max(n - 1, 0) * fade + ResetSeconds / 2;
        figure.Daze(last);
        foreach (SpriteRenderer part in new[] { primoPezzo, figure.Sprite }) VelmaroTween.Alpha(part, 0, FadeSeconds).SetDelay(last);
        return train + n * fade + ResetSeconds;
    }

    private void AggiungiPezzo()
    {
        GameObject last = listaPezziAggiunti.Count > 0 ? listaPezziAggiunti[^1] : primoPezzo.GameObject;
        if (poolCorpo.Istanzia(last.Transform.Position) is not { } joint) return;
        SeguiCatenaFisso follower = joint.Need<SeguiCatenaFisso>();
        follower.target = last.Transform;
        follower.SvuotaLista();
        follower.attivo = true;
        int index = listaPezziAggiunti.Count;
        listaPezziAggiunti.Add(joint);
        joint.Transform.LocalScale = new(Slim);
        SpriteRenderer look = joint.Need<SpriteRenderer>();
        (look.Order, look.Picture) = (livelloSprite - index, SnakesArt.Joint(giocatore, index % 2 == 0));
        // It tapers towards its tail; the joints further ahead have their full size.
        for (int i = Math.Max(0, index - (int)MathF.Ceiling((1 - Slim) / Fuller)); i <= index; i++)
            VelmaroTween.Scala(listaPezziAggiunti[i], MathF.Min(Slim + (index - i) * Fuller, 1), AppearSeconds).SetCancellaTweenSimili(true);
    }

    /// <summary>All joints but the first go back.</summary>
    private void SvuotaCoda()
    {
        for (int i = 1; i < listaPezziAggiunti.Count; i++) listaPezziAggiunti[i].SetActive(false);
        if (listaPezziAggiunti.Count > 1) listaPezziAggiunti.RemoveRange(1, listaPezziAggiunti.Count - 1);
    }

    private void Segui(bool follows)
    {
        primoPezzo.GameObject.Need<SeguiCatenaFisso>().attivo = follows;
        foreach (GameObject joint in listaPezziAggiunti) joint.Need<SeguiCatenaFisso>().attivo = follows;
    }

    /// <summary>A place between the recorded ones. Two that lie at opposite edges have nothing between them.</summary>
    private Vector3 Along(Vector3[] way, float place)
    {
        int before = Math.Clamp((int)place, 0, way.Length - 1), after = Math.Min(before + 1, way.Length - 1);
        bool isCut = Vector3.Distance(way[before], way[after]) > controllerLivello.larghezzaTeletrasporto * 4;
        return isCut ? way[before] : Vector3.Lerp(way[before], way[after], place - before);
    }

    private static void Put(GameObject joint, Vector3 place)
    {
        joint.Need<SeguiCatenaFisso>().SvuotaLista();
        joint.Transform.Position = place;
    }

    private bool IsNeck(GameObject other)
    {
        for (int i = 0; i < Math.Min(Neck, listaPezziAggiunti.Count); i++)
            if (listaPezziAggiunti[i] == other) return true;
        return false;
    }
}
