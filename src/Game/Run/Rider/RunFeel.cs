/*
 * Gives the ride's code its tuned numbers as one tree of immutable records, filled from a single
 * JSON file. Code asks for Tuned and takes the part it needs, as RiderThrill does once when it is
 * created. Between and Signed state beside a number which values it may have, so a new number gets
 * its range here.
 */
namespace Trovano;

/// <summary>The tuned numbers of a ride. They and their reasons stand in content/Run/Feel.json.</summary>
sealed record RunFeel
{
    public required LassoFeel Lasso { get; init; }
    public required AimFeel Aim { get; init; }
    public required ShockwaveFeel Shockwave { get; init; }
    public required SafeFeel Start { get; init; }
    public required SafeFeel Landing { get; init; }
    public required ThrillFeel Thrill { get; init; }
    public required WindFeel Wind { get; init; }
    public required CameraFeel Camera { get; init; }
    public required OpeningHerdFeel OpeningHerd { get; init; }
    public required ReturningHerdFeel ReturningHerd { get; init; }
    public required OpenRoadFeel OpenRoad { get; init; }

    static readonly Func<string, RunFeel> read = Memo.Of<string, RunFeel>(static path => Content.Read<RunFeel>(path));

    /// <summary>
    /// The path has no extension here, while the content check names the same file with .json.
    /// </summary>
    public static RunFeel Tuned => read("Run/Feel");

    /// <summary>
    /// Reads the path it is given directly, without going through the memo behind Tuned.
    /// </summary>
    [ContentCheck("Run/Feel.json")]
    static void Check(string path) => Content.Read<RunFeel>(path);
}

sealed record LassoFeel([Between(1, 20)] float Reach, float Ahead, [Between(1)] float Height);

sealed record AimFeel([Between(0, 1)] float Share, [Between(0, 90)] float MaxDegrees, float Radius, float Distance);

sealed record ShockwaveFeel(float Radius, float NearForce, float FarForce, float LaneAhead, float LaneWidth);

sealed record SafeFeel([Between(0, 5)] float SafeSeconds);

/// <summary>
/// RiderThrill divides by SpringSeconds, so its range must leave out zero. The limit of 0.9 keeps
/// the body's scale positive: a squash of 0.9 gives at most a height of 0.1 and a width of 1.45.
/// </summary>
sealed record ThrillFeel([Between(0, 0.9)] float Stretch, [Between(0, 0.9)] float Squash, [Between(0.01, 5)] float SpringSeconds);

sealed record WindFeel(float FromSpeed, float FullSpeed, float Fewest, float Most, float InFlight, [Between(0.1, 1)] float SlowestPace);

sealed record CameraFeel(
    float Lead, [Signed] float CatchUpFrom, [Between(0.01, 5)] float CatchUpSeconds,
    ShotFeel Riding, ShotFeel Flying, [Between(0.01, 5)] float RisingSeconds, [Between(0.01, 5)] float SinkingSeconds,
    [Between(0, 1)] float FollowsAside, [Between(0, 1)] float LeansToTarget,
    float UsualSaddle, [Between(0, 1)] float FollowsUp, float StepsBack, float UsualCrown, float LooksOver,
    float LooksAhead, [Between(0.1, 60)] float RisesBy, float BackWhileHalted, [Between(0.1, 60)] float FollowsBy);

/// <summary>Where the camera stands and looks, measured from the ground below the rider, and how wide its picture is.</summary>
sealed record ShotFeel(Vector3 From, Vector3 At, [Between(10, 120)] float Degrees);

sealed record OpeningHerdFeel(float From, float To, [Between(1, 100)] float Apart, float FreeLane, float Width);

sealed record ReturningHerdFeel(float From, float To, [Between(1, 100)] float Apart, float FreeLane);

sealed record OpenRoadFeel([Between(1, 200)] float Ahead, [Between(1, 40)] float Width);
