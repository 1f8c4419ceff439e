namespace Trovano;

/// <summary>From where the zoo is seen: from behind, a little from the left, and well from above.</summary>
static class ZooView
{
    const float DownDegrees = 34, FromLeftDegrees = 23, Distance = 165, LookHeight = 4;

    /// <summary>The camera's point runs so far behind what the camera looks at.</summary>
    public const float Ahead = 45;

    public static readonly Vector3 Way = Vector3.Transform(Vector3.UnitZ, Angles.FromEuler(DownDegrees, FromLeftDegrees, 0));

    /// <summary>For the camera's rig, told from its point.</summary>
    public static readonly CameraView View = new(Target - Way * Distance, Target, 40);

    static Vector3 Target => new(0, LookHeight, Ahead);

    /// <summary>Nearer along the line of sight, until so many metres are left.</summary>
    public static Vector3 Nearer(float left) => Way * (Distance - left);
}
