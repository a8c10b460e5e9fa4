/*
 * Writes values through SaveManager and looks both at what it reads back and at the files
 * themselves. SaveManager is static and finds its storage through the current world, so the
 * constructor provides a new AppFolder before each test. Name and value can be veiled
 * independently of each other, and reading must use the same choice as writing.
 */
using Doravix.Engine;

namespace Doravix.Framework.Tests;

public sealed class SaveTests
{
    private readonly AppFolder files = new();

    public SaveTests() => new World().Provide(files);

    [Fact]
    public void Plain_files_hold_their_key_and_value()
    {
        SaveManager.Salva("x", true, valoreCriptato: false);
        Assert.Equal("""{"chiave":"x","valore":true}""", files.ReadText("saveData/x.dat"));
        Assert.True(SaveManager.Carica<bool>("x", valoreCriptato: false));
    }

    [Fact]
    public void Veiled_names_and_values_are_found_again()
    {
        SaveManager.Salva("a?>è", new List<float> { .5f, 2 }, nomeFileCriptato: true);
        Assert.True(files.Exists("saveData/YT8-w6g=.dat"));
        Assert.Equal([.5f, 2], SaveManager.Carica<List<float>>("a?>è", nomeFileCriptato: true)!);
        // Called without saying that the name was veiled, Cancella still finds the file.
        Assert.True(SaveManager.Cancella("a?>è"));
        Assert.False(SaveManager.Esiste("a?>è"));
        SaveManager.Salva("y", 1);
        SaveManager.CancellaTutto();
        Assert.Empty(files.List(SaveManager.cartellaSalvataggio));
    }

    [Fact]
    public void Files_can_be_kept_in_another_folder()
    {
        string place = Directory.CreateTempSubdirectory().FullName;
        SaveManager.Inizializza(TipoPercorsoSalvataggio.Manuale, place);
        SaveManager.Salva("x", 1);
        // The chosen place is not used directly: a saveData folder is made inside it.
        Assert.Equal([Path.Combine(SaveManager.PrendiPercorsoSalvataggio(), "x.dat")], Directory.GetFiles(Path.Combine(place, "saveData")));
        SaveManager.Inizializza();
        // Back in the default folder, the x written elsewhere must not be seen.
        Assert.False(SaveManager.Esiste("x", criptato: false));
        Directory.Delete(place, recursive: true);
    }

    [Fact]
    public void Damaged_or_missing_files_read_as_the_default_and_keys_cannot_leave_the_folder()
    {
        // JSON that breaks off after the key must give the default of the type instead of an
        // exception, whether the value is read as plain or as veiled.
        files.WriteText("saveData/x.dat", "{\"chiave\":");
        Assert.Equal(0, SaveManager.Carica<int>("x", valoreCriptato: false));
        Assert.Equal(0, SaveManager.Carica<int>("x"));
        Assert.Equal(0, SaveManager.Carica<int>("y"));
        // A key that climbs out of the folder is refused with an exception, not quietly changed.
        Assert.Throws<ArgumentException>(() => SaveManager.Salva("../x", 1));
        Assert.Null(SaveManager.Salva("", 1));
    }
}
