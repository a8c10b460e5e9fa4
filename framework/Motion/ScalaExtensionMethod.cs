using Doravix.Engine;

public static class ScalaExtensionMethod
{
    /// <summary>Lets an object pulse once, if it can.</summary>
    public static void ScalaOneShot(this GameObject oggetto) => oggetto.Get<Scala>()?.PlayOneShot();
}
