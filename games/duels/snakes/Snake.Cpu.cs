using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Snake;

// How the bot steers: where it wants to, unless that leads into trouble.
public sealed partial class Snake
{
    private const float Steering = .1f, LookSeconds = .1f;
    private Outlook? outlook;
    private float timerCambioDirezione, sogliaSecondiCambioDirezione = .01f, timerLook;
    private Vector2 wantedDirezione;
    private Vector2? detour;

    /// <summary>Seconds that the bot looks ahead, from the weakest to the strongest.</summary>
    public required Vector2 botSight { get; init; }

    internal Outlook Outlook => outlook ??= new(this);

    private void Guida(float seconds)
    {
        timerCambioDirezione += seconds;
        if (timerCambioDirezione > sogliaSecondiCambioDirezione)
        {
            timerCambioDirezione = 0;
            sogliaSecondiCambioDirezione = VelmaroFramework.Random(controllerLivello.GetActionThreshold());
            Snake red = controllerLivello.serpenteRosso;
            Vector2 noise = Chance.Direction(World.Random).AsVector2(), away = Transform.Position2 - red.Transform.Position2;
            wantedDirezione = controllerLivello.impostazioneDifficolta switch
            {
                Difficolta.Hard => -red.Forward,
                Difficolta.Easy => noise + (away == Vector2.Zero ? away : Vector2.Normalize(away)),
                _ => noise - red.Forward,
            };
            if (wantedDirezione != Vector2.Zero) wantedDirezione = Vector2.Normalize(wantedDirezione);
        }
        Vector2 wish = Vector2.Lerp(direzione, wantedDirezione, Steering);
        timerLook += seconds;
        if (timerLook > LookSeconds)
        {
            timerLook = 0;
            // The stronger it is, the earlier it sees what it would run into.
            Vector2 safe = Outlook.Choose(wish, VelmaroFramework.Lerpa(botSight, controllerLivello.difficoltaCalcolata));
            detour = safe == wish ? null : safe;
        }
        direzione = detour ?? wish;
        joystick.SetDirezione(direzione);
    }
}
