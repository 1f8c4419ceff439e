using System.Text.Json;
using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>What was played and how well it ran, as a JSON object. These numbers are used to tune the game.</summary>
public sealed record PlayReport
{
    public int Frames { get; init; }
    public double Seconds { get; init; }
    public int Runs { get; init; }
    public double Meters { get; init; }
    public double LongestRun { get; init; }
    public int Captures { get; init; }
    public int Errors { get; init; }
    public string[] FirstErrors { get; init; } = [];
    public double StepMsMedian { get; init; }
    public double StepMsP99 { get; init; }
    public double DrawMsMedian { get; init; }
    public long AllocatedPerFrame { get; init; }
    public int DrawCalls { get; init; }
    public double FirstPictureMs { get; init; }
    public double ZooReachedMs { get; init; }
    public double PeakMemoryMb { get; init; }
    public Dictionary<string, PlaceReport> Places { get; init; } = [];
    public SlowFrame[] SlowestOfRides { get; init; } = [];

    /// <summary>The numbers that the features report, by <see cref="ReportedAttribute"/>.</summary>
    [JsonExtensionData]
    public Dictionary<string, object> Figures { get; init; } =
        ReportedAttribute.Figures().ToDictionary(static figure => JsonNamingPolicy.CamelCase.ConvertName(figure.Name), static figure => figure.Value);

    static readonly JsonSerializerOptions form = new() { WriteIndented = true, PropertyNamingPolicy = JsonNamingPolicy.CamelCase };

    public override string ToString() => JsonSerializer.Serialize(this, form);
}

/// <summary>How smoothly a place was shown: the pictures per second, and the longest time without thirty pictures per second.</summary>
public sealed record PlaceReport(double Pictures, double StumbleMs);

/// <summary>A frame that was slow enough to be noticed: how long it took, how much of that was drawing and compiling, and what else happened in it.</summary>
/// <param name="Second">Seconds since the start of the game.</param>
/// <param name="RideSecond">Seconds since the start of the ride.</param>
public sealed record SlowFrame(string Place, double Second, double RideSecond, double Ms, double DrawMs, double CompileMs, int Collections, int NewMeshes);
