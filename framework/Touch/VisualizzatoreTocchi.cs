using System.Numerics;
using Doravix.Engine;

/// <summary>
/// Shows where the screen is touched, for films and demonstrations: one finger as a hand, several as halos. Sits on a canvas in front.
/// </summary>
public sealed class VisualizzatoreTocchi : Component
{
    private GameObject[] listaAloni = [];
    private GameObject dito = null!;

    /// <summary>The most fingers that are shown at once.</summary>
    public int numeroDitaMassime { get; init; } = 10;

    /// <summary>Makes the marker of a single finger, and that of one among several.</summary>
    public Action<GameObject> modelloDito { get; init; } = static it => Disegna(it, 150, Palette.Sun);
    public Action<GameObject> modelloAlone { get; init; } = static it => Disegna(it, 120, Palette.White);

    /// <summary>The hand points at it; without one it stays upright.</summary>
    public Transform? targetDito { get; set; }

    /// <summary>What holds the halos, if not this object: they may lie behind something that the hand covers.</summary>
    public GameObject? containerAloni { get; init; }

    protected override void Created()
    {
        dito = Templates.Create("dito", modelloDito, GameObject, active: false);
        listaAloni = new GameObject[numeroDitaMassime];
        for (int i = 0; i < listaAloni.Length; i++) listaAloni[i] = Templates.Create("alone", modelloAlone, containerAloni ?? GameObject, active: false);
    }

    protected override void Frame()
    {
        int down = 0;
        Finger? only = null;
        foreach (Finger finger in World.Input.Fingers)
        {
            if (!finger.IsDown) continue;
            only = finger;
            if (down < listaAloni.Length) listaAloni[down].Get<UiBox>()!.Offset = finger.Position - World.Screen.Center;
            down++;
        }
        if (down == 1) PosizionaDito(only!.Position);
        Show(dito, down == 1);
        for (int i = 0; i < listaAloni.Length; i++) Show(listaAloni[i], down > 1 && i < down);
    }

    private void PosizionaDito(Vector2 posizione)
    {
        dito.Get<UiBox>()!.Offset = posizione - World.Screen.Center;
        if (targetDito is not { GameObject.IsAlive: true } target) return;
        dito.Transform.Angle = Rotations.AngleOf(target.Position2 - dito.Transform.Position2);
    }

    private static void Show(GameObject marker, bool visible)
    {
        bool isThere = marker.IsActive && marker.Get<Transizione>() is not { isDisappearing: true };
        if (visible && !isThere) marker.Appari();
        if (!visible && isThere) marker.Scompari();
    }

    private static void Disegna(GameObject marker, float size, SkiaSharp.SKColor color)
    {
        marker.Add(new UiBox { Size = new(size) });
        var halo = new Picture($"touch/halo {color}", 100, 100, k =>
        {
            k.Fill(Shape.Circle(0, 0, 46), color.Alpha(.35f));
            k.Stroke(Shape.Circle(0, 0, 46), color, 6);
        }, overhang: 4);
        marker.Add(new Image { Picture = halo });
        marker.Add(Transitions.Snap());
    }
}
