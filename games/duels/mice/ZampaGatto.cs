/*
 * Runs one cat's paw through its strike. Entra starts EnterCo, which shows the threat, slides the
 * holder in, calls AbbassaZampa after one second and slides out again. LowerCo does the slam: it
 * switches the hurting and the solid collider on and off and lifts the paw. The two coroutines run
 * side by side and are matched only by their waiting times, so a change to one duration has to be
 * checked in both. Frame meanwhile grows the shadow from the moment that Threaten noted.
 */
using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Topolini;

/// <summary>
/// A cat's paw that comes in from the side, hangs over the floor while its shadow grows, and slams down. It hurts for an instant only, and then lies
/// in the way for a while.
/// </summary>
public sealed class ZampaGatto : Component
{
    private const float AimSeconds = 1, SpreadSeconds = .45f, DownSeconds = 1, HurtSeconds = .1f, StaySeconds = 1.1f, PatPause = .28f;
    private const float FirstShadow = .45f, Pat = .94f;
    private const int TopOrder = 100;
    private int fur;
    /// <summary>
    /// Infinity means that no threat is running: the age in Frame becomes minus infinity and the
    /// shadow is left alone.
    /// </summary>
    private double aimsSince = double.PositiveInfinity;

    /// <summary>Size of the paw in the air and on the floor.</summary>
    public required float scalaAlto { get; init; }
    public required float scalaBasso { get; init; }

    // Seconds of each movement, and how it goes.
    public required float velocitaZampaGiu { get; init; }
    public required Curve curvaZampaGiu { get; init; }
    public required float velocitaZampaSu { get; init; }
    public required Curve curvaZampaSu { get; init; }
    public required float velocitaEntrata { get; init; }
    public required Curve curvaEntrata { get; init; }
    public required float velocitaUscita { get; init; }
    public required Curve curvaUscita { get; init; }

    public required Collider2D colliderZampaFisico { get; init; }
    public required GameObject colliderDanno { get; init; }

    /// <summary>The place that it threatens, for whoever can look up.</summary>
    public required GameObject shadowCollider { get; init; }
    public required SpriteRenderer zampaRenderer { get; init; }
    public required SpriteRenderer ombra { get; init; }
    public required Transform zampa { get; init; }
    public required Vector3 posizioneZampaGiu { get; init; }
    public required Vector3 posizioneZampaSu { get; init; }

    /// <summary>Where the holder is out of view, at its nearest and at its farthest.</summary>
    public required float posizioneFuori { get; init; }
    public required float posizioneLato { get; init; }
    public required float posizioneCentrale { get; init; }
    public required GameObject bloccoX { get; init; }

    public bool isAbbassandoZampa { get; private set; }
    public bool isOccupata { get; private set; }

    /// <param name="posizione">How far it reaches, from 0 to 1.</param>
    public void Entra(float posizione)
    {
        // A call during a strike is dropped, not queued. With the template's values the paw is
        // free again 2.7 seconds after it began.
        if (!isOccupata) Run(EnterCo(Math.Clamp(posizione, 0, 1)));
    }

    public void AbbassaZampa()
    {
        if (!isAbbassandoZampa) Run(LowerCo());
    }

    protected override void Started()
    {
        // Lower rows get higher orders, so they overlap those above: y 7.4 gives 93 and y -7.4
        // gives 107.
        zampaRenderer.Order = TopOrder - (int)Transform.Position.Y;
        bloccoX.Transform.LocalPosition = new(posizioneFuori, 0, 0);
        (zampa.LocalPosition, zampa.LocalScale) = (posizioneZampaSu, new(scalaAlto));
        Threaten(false);
        colliderZampaFisico.Enabled = false;
        colliderDanno.SetActive(false);
    }

    protected override void Frame()
    {
        float age = (float)(World.Clock.Time - aimsSince) / AimSeconds;
        // Half a second into the threat the scale is 0.45 + 0.55 * 0.5 = 0.725, and after one
        // second it stays at 1.
        if (age >= 0) ombra.Transform.LocalScale = new(float.Lerp(FirstShadow, 1, MathF.Min(age, 1)));
    }

    private IEnumerator EnterCo(float reach)
    {
        isOccupata = true;
        // Kept in a field because LowerCo needs the same fur when it closes the paw again.
        fur = World.Random.Next(MiceArt.Furs);
        zampaRenderer.Picture = MiceArt.Paw(fur, false);
        Threaten(true);
        // A reach of 0.5 puts a left paw at -1.4, halfway between -4.4 and 1.6. The slide has to
        // fit into the second before the slam.
        VelmaroTween.MuoviX(bloccoX, float.Lerp(posizioneLato, posizioneCentrale, reach), velocitaEntrata).SetLocalCoordinate(true).SetCurvaAnimazione(curvaEntrata);
        yield return Wait.Seconds(AimSeconds - SpreadSeconds);
        zampaRenderer.Picture = MiceArt.Paw(fur, true);
        yield return Wait.Seconds(SpreadSeconds);
        AbbassaZampa();
        // Counted from the start of the slam. LowerCo begins lifting after 1 second and needs
        // velocitaZampaSu for it, so the paw is up 0.1 seconds before it leaves.
        yield return Wait.Seconds(velocitaZampaSu + StaySeconds);
        VelmaroTween.MuoviX(bloccoX, posizioneFuori, velocitaUscita).SetLocalCoordinate(true).SetCurvaAnimazione(curvaUscita);
        yield return Wait.Seconds(velocitaUscita);
        isOccupata = false;
    }

    private IEnumerator LowerCo()
    {
        isAbbassandoZampa = true;
        Muovi(posizioneZampaGiu, scalaBasso, velocitaZampaGiu, curvaZampaGiu);
        yield return Wait.Seconds(velocitaZampaGiu);
        // A mouse touched now is stunned and made kinematic by Topolino, so the solid arm does not
        // push it aside. One that comes later only bumps into the arm.
        colliderDanno.SetActive(true);
        colliderZampaFisico.Enabled = true;
        Sounds.Slap.Play(.8f, .04f, .45f);
        yield return Wait.Seconds(HurtSeconds);
        colliderDanno.SetActive(false);
        Threaten(false);
        // It feels for the mouse.
        for (int i = 0; i < 2; i++)
        {
            VelmaroTween.Punch(zampa.GameObject, scalaBasso * Pat, scalaBasso, PatPause / 2);
            yield return Wait.Seconds(PatPause);
        }
        // Fills up what is left of DownSeconds: 1 - 0.12 - 0.1 - 0.56 = 0.22. Keep
        // velocitaZampaGiu at 0.34 or less, or this turns negative.
        yield return Wait.Seconds(DownSeconds - velocitaZampaGiu - HurtSeconds - 2 * PatPause);
        // The way is clear as soon as the paw starts to rise, and isAbbassandoZampa also ends here
        // and not when the paw is up.
        colliderZampaFisico.Enabled = false;
        zampaRenderer.Picture = MiceArt.Paw(fur, false);
        Muovi(posizioneZampaSu, scalaAlto, velocitaZampaSu, curvaZampaSu);
        isAbbassandoZampa = false;
    }

    /// <summary>
    /// Acts on zampa, while the slides act on bloccoX, so the two movements do not fight over one
    /// position.
    /// </summary>
    private void Muovi(Vector3 place, float scale, float seconds, Curve curve)
    {
        VelmaroTween.Muovi(zampa.GameObject, place, seconds).SetLocalCoordinate(true).SetCurvaAnimazione(curve);
        VelmaroTween.Scala(zampa.GameObject, scale, seconds).SetCurvaAnimazione(curve);
    }

    /// <summary>
    /// The collider is what mice notice: they count it as a shadow, and the bot's search covers its
    /// layer.
    /// </summary>
    private void Threaten(bool isThreat)
    {
        aimsSince = isThreat ? World.Clock.Time : double.PositiveInfinity;
        ombra.Transform.LocalScale = new(isThreat ? FirstShadow : 1);
        shadowCollider.SetActive(isThreat);
    }
}
