namespace Harrowmint.Doravix.Traffico;

/// <summary>
/// Whether a car can always slip through the traffic. The road is barred when vehicles stand so close to their neighbours, lane by lane from
/// one verge to the other, that no car fits between any two of them.
/// </summary>
public static class TrafficGap
{
    private const float Step = .5f;

    /// <param name="vehicles">All on the road. Where they are now does not matter, only what they meet on their further way.</param>
    /// <param name="lanes">The middles of the lanes, from one side to the other.</param>
    /// <param name="room">Road that a car needs to change lanes between two vehicles.</param>
    /// <param name="end">Whoever has passed this is gone.</param>
    public static bool Remains(ReadOnlySpan<Vehicle> vehicles, ReadOnlySpan<float> lanes, float room, float end)
    {
        Span<Vehicle> then = stackalloc Vehicle[vehicles.Length];
        for (float road = 0; ; road += Step)
        {
            int left = 0;
            foreach (Vehicle vehicle in vehicles)
                if (vehicle.After(road) is var later && later.Place.X < end) then[left++] = later;
            if (left == 0) return true;
            if (Collide(then[..left]) || IsBarred(then[..left], lanes, room)) return false;
        }
    }

    /// <summary>Two in one lane that would drive into each other.</summary>
    private static bool Collide(ReadOnlySpan<Vehicle> vehicles)
    {
        for (int i = 0; i < vehicles.Length; i++)
            for (int j = 0; j < i; j++)
                if (vehicles[i].Place.Y == vehicles[j].Place.Y && vehicles[i].DistanceTo(vehicles[j]) < 1) return true;
        return false;
    }

    private static bool IsBarred(ReadOnlySpan<Vehicle> vehicles, ReadOnlySpan<float> lanes, float room)
    {
        // Lane by lane: which vehicles hang together with the first verge.
        Span<bool> chained = stackalloc bool[vehicles.Length];
        for (int lane = 0; lane < lanes.Length; lane++)
        {
            bool any = false;
            for (int i = 0; i < vehicles.Length; i++)
            {
                if (vehicles[i].Place.Y != lanes[lane]) continue;
                chained[i] = lane == 0;
                for (int j = 0; j < vehicles.Length && lane > 0; j++)
                    chained[i] |= chained[j] && vehicles[j].Place.Y == lanes[lane - 1] && vehicles[i].DistanceTo(vehicles[j]) < room;
                any |= chained[i];
            }
            if (!any) return false;
        }
        return true;
    }
}
