using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Shots;
using static Harrowmint.NPlayers.PingPong.PingPongTable;

namespace Harrowmint.NPlayers.PingPong;

/// <summary>A paddle that follows its finger. How the finger moves when it meets the ball decides where that goes, and bends its way afterwards.</summary>
public sealed class Racchetta : Component
{
    private const float Softest = -.5f, Still = 1e-5f;

    // The bot: where it waits, how far behind the ball it stands, and how often it aims badly.
    private const float ServeLine = 8, WaitingLine = 15, BehindBall = 4, NearestLine = 10, MissChance = .125f, Miss = 2, WidestAim = .8f;

    /// <summary>Even a weak bot walks to the ball when it has to serve.</summary>
    private const float SlowestServe = .05f;
    private Vector3 oldPosizione, offsetCasualeCPU;
    private LeadingFinger dito;

    public required Player giocatore { get; init; }
    public bool CPU { get; set; }

    /// <summary>The way of the last physics step.</summary>
    public Vector3 velocita { get; private set; }

    /// <summary>Times the bot's strength, the part of its way that it makes in a step; drawn anew after each of its hits.</summary>
    public float velocitaCPU { get; set; } = 2;
    public required Vector2 intervalloVelocitaCPU { get; init; }
    public float lerpVelocitaRacchetta { get; init; } = .5f;
    public ControllerPingPong controllerLivello => field ??= GameObject.NeedInParents<ControllerPingPong>();
    public Parametri parametri { get; } = new();
    public float altezzaRacchetta { get; init; } = PaddleHeight;
    public Pallina pallina { get; set; } = null!;
    public Vector3 posizionePallinaCPU { get; private set; }

    public void OnKeep(Tocco tocco)
    {
        if (!controllerLivello.canTap || CPU || !tocco.isOnObject || !tocco.oggettoPremuto || !dito.Take(tocco)) return;
        float forward = giocatore.ToForward();
        Vector3 finger = tocco.posizioneWorld, way = tocco.deltaPosizioneWorld;
        float z = forward > 0 ? Math.Clamp(finger.Z, -Furthest, -Nearest) : Math.Clamp(finger.Z, Nearest, Furthest);
        Transform.Position = Vector3.Lerp(Transform.Position, new(finger.X, altezzaRacchetta, z), Math.Clamp(lerpVelocitaRacchetta, 0, 1));
        parametri.spin = Math.Clamp(way.X, -1, 1);
        parametri.potenza = Math.Clamp(way.Z * forward, Softest, 1);
        parametri.direzione = way.Length() < Still ? 0 : way.X / way.Length();
    }

    public void OnRelease(Tocco tocco)
    {
        if (dito.Is(tocco)) parametri.Azzera();
    }

    /// <summary>The bot has hit: chance decides where the ball goes and how well it will stand next time.</summary>
    public void CPUCaso()
    {
        Vector3 sphere = PointInSphere();
        offsetCasualeCPU = World.Random.NextSingle() < MissChance ? new(Miss * sphere.X, 0, Miss * sphere.Z) : Vector3.Zero;
        parametri.direzione = World.Random.Between(-WidestAim, WidestAim);
        velocitaCPU = World.Random.Between(intervalloVelocitaCPU.X, intervalloVelocitaCPU.Y);
        parametri.potenza = controllerLivello.difficultyCalculated;
    }

    protected override void Started() => oldPosizione = Transform.Position;

    protected override void PhysicsStep()
    {
        velocita = Transform.Position - oldPosizione;
        if (CPU && controllerLivello.canTap) Chase();
        oldPosizione = Transform.Position;
    }

    private void Chase()
    {
        Vector3 ball = pallina.Transform.Position;
        // Whoever aims badly at a ball that hangs still would never serve.
        if (pallina.isServing) offsetCasualeCPU = Vector3.Zero;
        float left = controllerLivello.vincoloSX.Position.X, right = controllerLivello.vincoloDX.Position.X;
        float x = Math.Clamp(Math.Clamp(ball.X, left, right) + offsetCasualeCPU.X, left, right);
        float z = pallina.isServing ? ServeLine : ball.Z < 0 ? WaitingLine : Math.Clamp(ball.Z + BehindBall, NearestLine, Furthest);
        posizionePallinaCPU = new(x, altezzaRacchetta + offsetCasualeCPU.Y, z + offsetCasualeCPU.Z);
        float pace = controllerLivello.difficultyCalculated * velocitaCPU;
        if (pallina.isServing) pace = MathF.Max(pace, SlowestServe);
        Transform.Position = Vector3.Lerp(Transform.Position, posizionePallinaCPU, Math.Clamp(pace, 0, 1));
    }

    private Vector3 PointInSphere()
    {
        Vector3 point;
        do point = new(World.Random.Between(-1, 1), World.Random.Between(-1, 1), World.Random.Between(-1, 1));
        while (point.LengthSquared() > 1);
        return point;
    }

    /// <summary>What the present swing does to the ball.</summary>
    public sealed class Parametri
    {
        public float spin { get; set; }
        public float direzione { get; set; }
        public float potenza { get; set; }

        public void Azzera() => spin = direzione = potenza = 0;
    }
}
