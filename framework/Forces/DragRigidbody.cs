using System.Numerics;
using Doravix.Engine;

/// <summary>
/// Lets fingers take any solid body that they meet and carry it about, at the distance from the camera where it was. They come through the
/// object's <see cref="Touchable"/>, which may be a large one behind all those bodies.
/// </summary>
public sealed class DragRigidbody : Component
{
    // Of the way to the finger, how often a second a body goes it.
    private const float Pull = 12;

    private readonly List<OggettoPreso> listaOggettiPresi = [];

    public float distanzaRaggio { get; init; } = 100;

    /// <summary>The layers of the bodies, a bit for each.</summary>
    public int layerMask { get; init; } = ~0;

    /// <summary>While more bodies than this are held, no other is taken.</summary>
    public int tocchiMassimi { get; set; } = 5;
    public Camera? telecamera { get; set; }
    public Touchable? scriptTouchable { get; set; }
    public int numeroOggettiPresi => listaOggettiPresi.Count;

    public void OnPress(Tocco tocco)
    {
        if (numeroOggettiPresi > tocchiMassimi || telecamera is not { } view) return;
        Ray ray = view.RayThrough(tocco.posizionePixel.AsVector2());
        if (World.Physics3D.Raycast(ray, distanzaRaggio, layerMask) is not { Body: { } body } hit) return;
        listaOggettiPresi.Add(new(tocco, body, hit.Distance, hit.Point, body.Transform.Position));
    }

    public void OnRelease(Tocco tocco) => listaOggettiPresi.RemoveAll(held => held.toccoAssociato == tocco);

    protected override void Started()
    {
        telecamera ??= Camera.Main(World);
        if (telecamera is null) EngineLog.Warning("Drag rigidbody: non trovo nessuna telecamera");
        scriptTouchable ??= GameObject.Need<Touchable>();
        scriptTouchable.eventiTocco.onPress.Wire(OnPress);
        scriptTouchable.eventiTocco.onRelease.Wire(OnRelease);
        scriptTouchable.eventiTocco.onCancel.Wire(OnRelease);
    }

    protected override void PhysicsStep()
    {
        listaOggettiPresi.RemoveAll(static held => !held.rigidbodyAssociato.IsAlive);
        foreach (OggettoPreso held in listaOggettiPresi)
        {
            Vector3 finger = telecamera!.RayThrough(held.toccoAssociato.posizionePixel.AsVector2()).At(held.distanzaDallaTelecamera);
            Vector3 goal = held.posizioneIniziale + finger - held.posizioneViewportIniziale;
            held.rigidbodyAssociato.Velocity = (goal - held.rigidbodyAssociato.Transform.Position) * Pull;
        }
    }

    /// <param name="toccoAssociato">The finger that holds it.</param>
    /// <param name="rigidbodyAssociato">What it holds.</param>
    /// <param name="distanzaDallaTelecamera">How far from the eye it was met.</param>
    /// <param name="posizioneViewportIniziale">Where in the world the finger was then.</param>
    /// <param name="posizioneIniziale">Where the body was then.</param>
    private sealed record OggettoPreso(
        Tocco toccoAssociato, Body3D rigidbodyAssociato, float distanzaDallaTelecamera, Vector3 posizioneViewportIniziale, Vector3 posizioneIniziale);
}
