using Doravix.Engine;

/// <summary>Gives its sprite one of several pictures, by chance or in turn.</summary>
public sealed class RandomSpriteCasuale : Component, IChangesPictures
{
    private bool hasChanged, haSprite;

    public required Picture[] listaSprite { get; init; }

    /// <summary>The first picture; by chance without it.</summary>
    public int? indiceIniziale { get; init; }

    /// <summary>After the first one they come in turn.</summary>
    public bool ciclo { get; init; }

    /// <summary>Changes whenever the object is switched on, instead of once.</summary>
    public bool onEnable { get; init; }
    public int indiceAttuale { get; private set; }

    public IEnumerable<(SpriteRenderer, Picture)> PicturesToCome => listaSprite.Select(picture => (GameObject.Need<SpriteRenderer>(), picture));

    public void CambiaSprite()
    {
        int random = World.Random.Next(listaSprite.Length);
        Cambia(!hasChanged ? indiceIniziale ?? random : ciclo ? (indiceAttuale + 1) % listaSprite.Length : random);
        hasChanged = true;
    }

    public void Cambia(int indice)
    {
        (indiceAttuale, haSprite) = (indice, true);
        GameObject.Need<SpriteRenderer>().Picture = listaSprite[indice];
    }

    protected override void OnEnabled()
    {
        if (onEnable || !haSprite) CambiaSprite();
    }
}
