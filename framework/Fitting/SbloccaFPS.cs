using System.Collections;
using Doravix.Engine;

/// <summary>Sets how many pictures a second the program may draw, shortly after its start, when everything else has had its say.</summary>
public sealed class SbloccaFPS : Component
{
    /// <summary>As many as the screen shows if it is negative.</summary>
    public int maxFPS { get; set; } = -1;

    public void ApplicaFPS() => World.Screen.MaxFrameRate = maxFPS < 0 ? World.Screen.RefreshRate : maxFPS;

    protected override void Started()
    {
        Run(Later());

        IEnumerator Later()
        {
            yield return Wait.RealSeconds(.1f);
            ApplicaFPS();
        }
    }
}
