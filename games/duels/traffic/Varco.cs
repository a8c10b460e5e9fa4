namespace Harrowmint.Doravix.Traffico;

/// <summary>
/// Whether a car can always slip through the traffic. The road is barred when vehicles stand so close to their neighbours, lane by lane from
/// one verge to the other, that no car fits between any two of them.
/// </summary>
public static class Varco
{
    private const float Passo = .5f;

    /// <param name="vehicles">All on the road. Where they are now does not matter, only what they meet on their further way.</param>
    /// <param name="lanes">The middles of the lanes, from one side to the other.</param>
    /// <param name="room">Road that a car needs to change lanes between two vehicles.</param>
    /// <param name="end">Whoever has passed this is gone.</param>
    public static bool Resta(ReadOnlySpan<Veicolo> vehicles, ReadOnlySpan<float> lanes, float room, float end)
    {
        Span<Veicolo> then = stackalloc Veicolo[vehicles.Length];
        for (float road = 0; ; road += Passo)
        {
            int left = 0;
            foreach (Veicolo vehicle in vehicles)
                if (vehicle.Dopo(road) is var later && later.Posto.X < end) then[left++] = later;
            if (left == 0) return true;
            if (Collide(then[..left]) || IsBarred(then[..left], lanes, room)) return false;
        }
    }

    /// <summary>Two in one lane that would drive into each other.</summary>
    private static bool Collide(ReadOnlySpan<Veicolo> vehicles)
    {
        for (int i = 0; i < vehicles.Length; i++)
            for (int j = 0; j < i; j++)
                if (vehicles[i].Posto.Y == vehicles[j].Posto.Y && vehicles[i].Distanza(vehicles[j]) < 1) return true;
        return false;
    }

    private static bool IsBarred(ReadOnlySpan<Veicolo> vehicles, ReadOnlySpan<float> lanes, float room)
    {
        // Lane by lane: which vehicles hang together with the first verge.
        Span<bool> chained = stackalloc bool[vehicles.Length];
        for (int lane = 0; lane < lanes.Length; lane++)
        {
            bool any = false;
            for (int i = 0; i < vehicles.Length; i++)
            {
                if (vehicles[i].Posto.Y != lanes[lane]) continue;
                chained[i] = lane == 0;
                for (int j = 0; j < vehicles.Length && lane > 0; j++) chained[i] |= chained[j] && vehicles[j].Posto.Y == lanes[lane - 1] && vehicles[i].Distanza(vehicles[j]) < room;
                any |= chained[i];
            }
            if (!any) return false;
        }
        return true;
    }
}
