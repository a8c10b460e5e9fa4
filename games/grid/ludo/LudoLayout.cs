using System.Numerics;

namespace Harrowmint.NPlayers.Ludo;

/// <summary>Where everything lies, in world units. Blue's things lie opposite of red's, through the middle.</summary>
internal static class LudoLayout
{
    public const float Stone = .72f;

    private const float HalfWidth = 4.84f, HalfHeight = 5.46f, Corner = 1.5f, Wave = .26f;
    private const int Waves = 10, Samples = 4000;
    private static readonly Vector2 bed = new(-2.3f, -2.5f), tray = new(2.3f, -2.6f);
    private static readonly Vector2[] loop = LayLoop();

    /// <summary>The common squares: evenly spaced on a wavy round, so that red's home column begins in the middle of the lower side.</summary>
    public static IReadOnlyList<Vector2> Loop => loop;

    public static Vector2 Home(Player player, int index) =>
        Side(player) * new Vector2(0, index == LudoBoard.HomeLength - 1 ? -.4f : -4.66f + .76f * index);

    public static Vector2 Bed(Player player) => Side(player) * bed;

    /// <summary>Where a pawn sleeps: its head lies on a pillow, whichever side the bed is on.</summary>
    public static Vector2 Pillow(Player player, int pawn) => Bed(player) + new Vector2((pawn - 1.5f) * .72f, .27f);
    public static Vector2 Tray(Player player) => Side(player) * tray;

    /// <summary>How pawns share a square: shifted from its middle, and smaller.</summary>
    public static (Vector2 Shift, float Scale) Share(int index, int count)
    {
        if (count == 1) return (Vector2.Zero, 1);
        if (count == 2) return (new(index * .4f - .2f, 0), .82f);
        (float sin, float cos) = MathF.SinCos((index + .25f) * MathF.Tau / count);
        return (new Vector2(cos, sin) * .24f, .68f);
    }

    private static float Side(Player player) => player == Player.RED ? 1 : -1;

    private static Vector2[] LayLoop()
    {
        Vector2[] line = new Vector2[Samples + 1];
        float[] far = new float[Samples + 1];
        for (int i = 0; i <= Samples; i++)
        {
            line[i] = OnRound((float)(i % Samples) / Samples);
            if (i > 0) far[i] = far[i - 1] + Vector2.Distance(line[i - 1], line[i]);
        }
        Vector2[] stones = new Vector2[LudoBoard.LoopLength];
        // The round begins in the middle of the lower side, where red turns home: two squares before its start.
        for (int i = 0, at = 0; i < stones.Length; i++)
        {
            while (far[at] < far[Samples] * i / stones.Length) at++;
            stones[(i + LudoBoard.LoopLength - 2) % LudoBoard.LoopLength] = line[at];
        }
        return stones;
    }

    /// <summary>A point on a rounded rectangle with waves, from the middle of its lower side to the right.</summary>
    private static Vector2 OnRound(float part)
    {
        float across = HalfWidth - Corner, up = HalfHeight - Corner, arc = Corner * MathF.PI / 2, quarter = across + arc + up;
        float left = part * 4 * quarter, wave = Wave * (1 - MathF.Cos(part * MathF.Tau * Waves)) / 2;
        int side = (int)(left / quarter) % 4;
        left -= side * quarter;
        // Odd quarters are walked from the other end.
        if (side % 2 == 1) left = quarter - left;
        Vector2 place, outward;
        if (left < across) (place, outward) = (new(left, -HalfHeight), new(0, -1));
        else if (left < across + arc)
        {
            (float sin, float cos) = MathF.SinCos((left - across) / Corner);
            outward = new(sin, -cos);
            place = new Vector2(across, -up) + outward * Corner;
        }
        else (place, outward) = (new(HalfWidth, -(quarter - left)), new(1, 0));
        return (place - outward * wave) * side switch { 0 => new(1, 1), 1 => new(1, -1), 2 => new(-1, -1), _ => new Vector2(-1, 1) };
    }
}
