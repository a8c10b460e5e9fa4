using System.Numerics;
using Doravix.Engine;
using Harrowmint.Packages.Countries;

namespace Harrowmint.Doravix.Online;

/// <summary>Flags that glide past, until one of them stops in the middle.</summary>
internal sealed class FlagReel : Component
{
    public const float FlagWidth = 420;
    private const int Flags = 9;
    private const float Distance = 500, FlagsPerSecond = 5.5f, LandSeconds = 1.1f, Smallest = .62f;
    private readonly CountryData[] shown = new CountryData[Flags];
    private CountryData? goal;
    private float place, from, landing;
    private int ticked;

    public required IReadOnlyList<Image> Images { get; init; }
    public bool HasLanded => goal is not null && landing >= 1;

    public static FlagReel Build(UiBox parent, Vector2 place)
    {
        UiBox reel = parent.Child("reel", new() { Size = Vector2.Zero, Offset = place });
        Image[] images = [.. Enumerable.Range(0, Flags).Select(_ => reel.Child("flag", new() { Size = new(FlagWidth, FlagWidth * 2 / 3) }).GameObject.Add(new Image()))];
        return reel.GameObject.Add(new FlagReel { Images = images });
    }

    public void Spin()
    {
        (goal, landing, place, ticked) = (null, 0, 0, 0);
        for (int i = 0; i < Flags; i++) Put(i, Any());
        Lay();
    }

    /// <summary>Lets it run out on a flag that is not to be seen yet.</summary>
    public void Land(CountryData country) => (goal, from, landing) = (country, place, 0);

    protected override void Frame()
    {
        float seconds = World.Clock.UnscaledDeltaTime;
        if (HasLanded) return;
        if (goal is null) place += FlagsPerSecond * seconds;
        else
        {
            // As many flags as let it slow down evenly from its speed.
            float end = MathF.Ceiling(from + FlagsPerSecond * LandSeconds / 2);
            landing = MathF.Min(landing + seconds / LandSeconds, 1);
            place = float.Lerp(from, end, 1 - (1 - landing) * (1 - landing));
            if (end - place < 2) Put((int)end % Flags, goal);
        }
        while (ticked < (int)MathF.Round(place))
        {
            ticked++;
            // The one that has left at one side comes back at the other.
            if (goal is null) Put((ticked + Flags / 2) % Flags, Any());
            Sounds.Tick.Play(volume: .8f);
        }
        Lay();
    }

    private void Lay()
    {
        for (int i = 0; i < Flags; i++)
        {
            float way = i - place;
            way -= MathF.Round(way / Flags) * Flags;
            float size = float.Lerp(1, Smallest, MathF.Min(MathF.Abs(way), 1));
            Images[i].Transform.LocalPosition = new(way * Distance, 0, 0);
            Images[i].Transform.LocalScale = new(size);
        }
    }

    private void Put(int i, CountryData country)
    {
        if (shown[i] == country) return;
        shown[i] = country;
        Images[i].Picture = country.Flag;
    }

    /// <summary>None that is to be seen already, and not by the chance that decides matches.</summary>
    private CountryData Any()
    {
        IReadOnlyList<CountryData> all = CountriesManager.instance!.AllCountries;
        CountryData country;
        do country = all[Random.Shared.Next(1, all.Count)];
        while (shown.Contains(country));
        return country;
    }
}
