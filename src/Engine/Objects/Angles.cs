using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Works with Euler angles in degrees: pitch about x (positive is down), yaw about y (positive is right) and roll about z.</summary>
public static class Angles
{
    public const float ToRadians = MathF.PI / 180;
    public const float ToDegrees = 180 / MathF.PI;

    public static Quaternion FromEuler(Vector3 degrees) =>
        Quaternion.CreateFromYawPitchRoll(degrees.Y * ToRadians, degrees.X * ToRadians, degrees.Z * ToRadians);

    public static Quaternion FromEuler(float pitch, float yaw, float roll) => FromEuler(new(pitch, yaw, roll));

    /// <summary>The angles of a rotation, each from 0 up to 360.</summary>
    public static Vector3 ToEuler(Quaternion q)
    {
        float sine = Math.Clamp(2 * (q.W * q.X - q.Y * q.Z), -1, 1);
        float pitch = MathF.Asin(sine), yaw, roll;
        if (MathF.Abs(sine) > 0.99999f)
        {
            yaw = MathF.Atan2(2 * (q.W * q.Y - q.X * q.Z), 1 - 2 * (q.Y * q.Y + q.Z * q.Z));
            roll = 0;
        }
        else
        {
            yaw = MathF.Atan2(2 * (q.W * q.Y + q.X * q.Z), 1 - 2 * (q.X * q.X + q.Y * q.Y));
            roll = MathF.Atan2(2 * (q.W * q.Z + q.X * q.Y), 1 - 2 * (q.X * q.X + q.Z * q.Z));
        }
        return new(Positive(pitch * ToDegrees), Positive(yaw * ToDegrees), Positive(roll * ToDegrees));
    }

    /// <summary>The rotation that points +z in this direction and keeps +y as far up as possible.</summary>
    public static Quaternion Looking(Vector3 way)
    {
        float yaw = MathF.Atan2(way.X, way.Z);
        float pitch = -MathF.Atan2(way.Y, MathF.Sqrt(way.X * way.X + way.Z * way.Z));
        return Quaternion.CreateFromYawPitchRoll(yaw, pitch, 0);
    }

    /// <summary>The shorter way from one angle to another, from -180 to 180.</summary>
    public static float Difference(float from, float to)
    {
        float way = (to - from) % 360;
        return way > 180 ? way - 360 : way < -180 ? way + 360 : way;
    }

    /// <summary>Turns an angle towards another, the shorter way, by this many degrees at most.</summary>
    public static float Toward(float from, float to, float most)
    {
        float way = Difference(from, to);
        return MathF.Abs(way) <= most ? to : from + MathF.Sign(way) * most;
    }

    static float Positive(float degrees) => degrees < 0 ? (degrees + 360) % 360 : degrees;

    /// <summary>Where a rotation takes the x, y and z axes. These are the rows of its matrix.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    internal static (Vector4 X, Vector4 Y, Vector4 Z) Axes(Quaternion turn)
    {
        // With v for the turn's x, y and z, an axis goes to: 2v (v . axis) + 2w (v x axis) + axis (1 - 2 v . v).
        Vector4 v = turn.AsVector4() * new Vector4(1, 1, 1, 0), twice = v + v;
        var rest = (twice * turn.W).WithElement(3, 1 - Vector4.Dot(twice, v));
        return (v * twice.X + Vector4.Shuffle(rest, 3, 2, 1, 0) * new Vector4(1, 1, -1, 0),
            v * twice.Y + Vector4.Shuffle(rest, 2, 3, 0, 1) * new Vector4(-1, 1, 1, 0),
            v * twice.Z + Vector4.Shuffle(rest, 1, 0, 3, 2) * new Vector4(1, -1, 1, 0));
    }
}
