/*
 * Runs a match as referee: it decides who gets the crown, when it changes heads and when the next
 * drink lies in the garden. Each physics step compares distances: until the crown has a head, the
 * nearer figure in reach collects it, and after that a touch between the two hands it over. The
 * figures in turn look for the drink, mud and mower, count their seconds with the crown and report
 * back, such as through PrendiEnergyDrink. Started needs both figures to have their half of the
 * screen already.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix.KingYard;

/// <summary>
/// Two in pyjamas run through a garden that is larger than their views, after one crown. Each second on the head is a point, and whoever runs
/// into its wearer has it.
/// </summary>
public sealed class ControllerKingYard : ControllerLivello
{
    /// <summary>
    /// Measured from centre to centre; it counts only for the crown in the grass, as a theft
    /// compares the two figures instead.
    /// </summary>
    private const float CrownReach = 1.1f;
    private const float DividerTime = .5f;
    private const int Order = 100;
    /// <summary>
    /// The first counts up while no drink is out, the second down from tempoInvincibilita after a
    /// theft.
    /// </summary>
    private float timerEnergyDrink, timerInvincibilita;
    private RandomizerNonRipete randomizerPosizioniEnergyDrink = null!;

    /// <summary>Seconds without a drink until the next one, and after a theft until the next one.</summary>
    public float tempoEnergyDrink { get; init; } = 10;
    public float tempoInvincibilita { get; init; } = 1;
    public required Corona corona { get; init; }
    public required GiocatoreKingYard giocatoreRosso { get; init; }
    public required GiocatoreKingYard giocatoreBlu { get; init; }
    public required LawnMower tagliaErba { get; init; }
    public required GameObject energyDrink { get; init; }
    public required IReadOnlyList<Vector2> posizioniEnergyDrink { get; init; }
    public required IReadOnlyList<MudPuddle> mud { get; init; }
    public bool isEnergyDrinkAttivo { get; private set; }

    public GiocatoreKingYard Of(Giocatore side) => side == Giocatore.ROSSO ? giocatoreRosso : giocatoreBlu;
    public float PrendiDistanzaGiocatori() => Vector2.Distance(giocatoreRosso.Transform.Position2, giocatoreBlu.Transform.Position2);

    /// <summary>
    /// Called by the figure that drinks. Clearing the flag lets Frame count again, from the zero it
    /// was set to when the can appeared, so a full tempoEnergyDrink passes first.
    /// </summary>
    public void PrendiEnergyDrink()
    {
        isEnergyDrinkAttivo = false;
        energyDrink.Scompari();
    }

    /// <summary>Nobody moves any more.</summary>
    public void BloccaTutto()
    {
        foreach (Giocatore side in Enum.GetValues<Giocatore>()) Of(side).Blocca();
    }

    public override void Vittoria(Giocatore? giocatore, float tempoAttesa = 1)
    {
        BloccaTutto();
        base.Vittoria(giocatore, tempoAttesa);
    }

    protected override void Started()
    {
        base.Started();
        giocatoreBlu.CPU = CPU;
        // Squashes the seams to no height, so that Inizializza can let them grow back to 1.
        foreach (Giocatore side in Enum.GetValues<Giocatore>()) Of(side).half.Seam!.Transform.LocalScale = new(1, 0, 1);
        randomizerPosizioniEnergyDrink = new(0, posizioniEnergyDrink.Count);
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        foreach (Giocatore side in Enum.GetValues<Giocatore>()) VelmaroTween.ScalaY(Of(side).half.Seam!, 1, DividerTime).SetCurvaAnimazione(CurvaAnimazione.BackOut());
    }

    protected override void Frame()
    {
        if (!isEnergyDrinkAttivo) timerEnergyDrink += World.Clock.DeltaTime;
        if (timerEnergyDrink >= tempoEnergyDrink)
        {
            timerEnergyDrink = 0;
            energyDrink.Transform.Position2 = posizioniEnergyDrink[randomizerPosizioniEnergyDrink.Estrai()];
            energyDrink.Appari();
            isEnergyDrinkAttivo = true;
        }
        if (timerInvincibilita > 0) timerInvincibilita -= World.Clock.DeltaTime;
    }

    protected override void PhysicsStep()
    {
        if (!canTap) return;
        // Corona.Go gives the crown a head and nothing takes it away again, so Collect succeeds
        // once and later changes go through Steal.
        if (corona.testa is null) Collect();
        else if (timerInvincibilita <= 0 && PrendiDistanzaGiocatori() < 2 * giocatoreBlu.raggioGiocatore) Steal();
    }

    private void Collect()
    {
        if (MathF.Min(DistanceToCrown(giocatoreRosso), DistanceToCrown(giocatoreBlu)) < CrownReach)
            Of(Reach.Nearer(corona.Transform.Position2, giocatoreRosso.Transform, giocatoreBlu.Transform)).PrendiCorona();
    }

    private void Steal()
    {
        // Somebody wears the crown whenever this runs, so if it isn't blue it is red.
        GiocatoreKingYard wearer = giocatoreBlu.hasCorona ? giocatoreBlu : giocatoreRosso, thief = Of(wearer.giocatore.Inverso());
        // Keeps a knocked figure from taking the crown straight back: it is dizzy for 2 seconds,
        // longer than the default second of tempoInvincibilita.
        if (thief.isPrendendoDanno) return;
        Vector2 away = Vector2.Normalize(wearer.Transform.Position2 - thief.Transform.Position2);
        // The result is ignored on purpose of the rule: a wearer who is dizzy already isn't thrown
        // again but still loses the crown.
        wearer.PrendiDanno(away * giocatoreBlu.potenzaDannoGiocatore);
        wearer.LasciaCorona();
        thief.PrendiCorona();
        VFXManager.Instance.EsplosioneFrontView(TipoImpatto.Radiale, new((wearer.Transform.Position2 + thief.Transform.Position2) / 2, 0), thief.giocatore.ToColor(), 1, Order);
        World.Clock.Hold(.05f);
        timerInvincibilita = tempoInvincibilita;
    }

    private float DistanceToCrown(GiocatoreKingYard player) => Vector2.Distance(player.Transform.Position2, corona.Transform.Position2);
}
