namespace Trovano;

/// <summary>Value noise: smooth random numbers over a plane, from 0 to 1. The same place always gives the same number.</summary>
static class Ripple
{
    public static float At(float x, float z)
    {
        int column = (int)MathF.Floor(x), row = (int)MathF.Floor(z);
        float u = Smooth(x - column), v = Smooth(z - row);
        return float.Lerp(
            float.Lerp(Corner(column, row), Corner(column + 1, row), u),
            float.Lerp(Corner(column, row + 1), Corner(column + 1, row + 1), u), v);
    }

    public static float Smooth(float t) => t * t * (3 - 2 * t);

    static float Corner(int x, int z)
    {
        uint mixed = (uint)(x * 374761393 + z * 668265263);
        mixed = (mixed ^ (mixed >> 13)) * 1274126177;
        return ((mixed ^ (mixed >> 16)) & 0xffff) / 65535f;
    }
}
