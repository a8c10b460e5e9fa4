using System.Globalization;
using System.Numerics;
using SkiaSharp;

namespace Doravix.Engine;

/// <summary>A colour with straight alpha, each part from 0 to 1. The palette's colours convert by themselves.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1), Clear = new(1, 1, 1, 0);

    public static implicit operator Color(SKColor c) => new(c.Red / 255f, c.Green / 255f, c.Blue / 255f, c.Alpha / 255f);
    public static explicit operator SKColor(Color c) => c.ToSkia();
    public SKColor ToSkia() => new(Byte(R), Byte(G), Byte(B), Byte(A));

    /// <summary>Eight digits, alpha first: short names for colours in names of pictures.</summary>
    public string Hex => ((uint)ToSkia()).ToString("x8", CultureInfo.InvariantCulture);

    public Vector4 Vector => new(R, G, B, A);
    public static Color From(Vector4 v) => new(v.X, v.Y, v.Z, v.W);
    public Color WithAlpha(float alpha) => this with { A = alpha };
    public static Color Lerp(Color a, Color b, float t) => From(a.Vector + (b.Vector - a.Vector) * t);
    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    /// <summary>Premultiplied, as the graphics card takes it. Glow 1 adds the colour to what lies behind instead of covering it.</summary>
    internal uint Pack(float alpha = 1, float glow = 0)
    {
        alpha *= A;
        return Byte(R * alpha) | (uint)Byte(G * alpha) << 8 | (uint)Byte(B * alpha) << 16 | (uint)Byte(alpha * (1 - glow)) << 24;
    }

    private static byte Byte(float part) => (byte)MathF.Round(Math.Clamp(part, 0, 1) * 255);
}
