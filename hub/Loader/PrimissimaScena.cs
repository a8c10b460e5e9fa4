using System.Collections;
using Doravix.Engine;

/// <summary>For a first scene that only leads to the program's own: it gives the window a moment to appear.</summary>
public sealed class PrimissimaScena : Component
{
    private const string SceneName = "Gioco";

    protected override void Started()
    {
        Run(LoadCo());

        IEnumerator LoadCo()
        {
            yield return Wait.RealSeconds(.1f);
            VelmaroFramework.CaricaScenaAsync(SceneName, this, attivaScenaAlCompletamento: true);
        }
    }
}
