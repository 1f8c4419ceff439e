namespace Trovano;

/// <summary>The tuned numbers of a run, from content/Run/Feel.json, where their reasons stand.</summary>
sealed record RunFeel
{
    public required LassoFeel Lasso { get; init; }
    public required AimFeel Aim { get; init; }
    public required ShockwaveFeel Shockwave { get; init; }
    public required ThrillFeel Thrill { get; init; }
    public required CameraFeel Camera { get; init; }

    static readonly Func<string, RunFeel> read = Memo.Of<string, RunFeel>(static path => Content.Read<RunFeel>(path));

    public static RunFeel Tuned => read("Run/Feel");

    [ContentCheck("Run/Feel.json")]
    static void Check(string path) => Content.Read<RunFeel>(path);
}

sealed record LassoFeel([Between(1, 20)] float Reach, float Height);

sealed record AimFeel([Between(0, 1)] float Share, [Between(0, 90)] float MaxDegrees, float Radius, float Distance);

sealed record ShockwaveFeel(float Radius, float NearForce, float FarForce);

sealed record ThrillFeel(
    float WideDegrees, [Between(0.01, 5)] float WideningSeconds,
    [Between(0, 0.9)] float Stretch, [Between(0, 0.9)] float Squash, [Between(0.01, 5)] float SpringSeconds,
    float WindInFlight, float WindOnGround, float WindFromSpeed);

sealed record CameraFeel(float Lead, float CatchUpFrom, float CatchUpSeconds);
