namespace Doravix.Engine;

/// <summary>Chance for making sounds. It begins anew with each sound, so that one comes out the same in every run.</summary>
internal static class Luck
{
    [ThreadStatic] private static uint state;

    public static void Seed(string name)
    {
        state = 2166136261;
        foreach (char c in name) state = (state ^ c) * 16777619;
        state |= 1;
    }

    public static float Between(float low, float high)
    {
        state = Next(state == 0 ? 1 : state);
        return low + (high - low) * (state >> 8) / (1 << 24);
    }

    public static uint Next(uint x)
    {
        x ^= x << 13;
        x ^= x >> 17;
        return x ^ (x << 5);
    }
}
