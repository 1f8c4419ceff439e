/*
 * Carries figures that are set once, when the report is created, and turns them into text on
 * request. Nothing is computed or checked here, so a figure left out is written as 0, and missing
 * errors as an empty list.
 */
using System.Text.Json;

namespace Trovano;

/// <summary>What was played and what it cost, in one JSON object: the figures by which the game is steered.</summary>
public sealed record PlayReport
{
    public int Frames { get; init; }
    public double Seconds { get; init; }
    public int Runs { get; init; }
    public double Meters { get; init; }
    public double LongestRun { get; init; }
    public int Landings { get; init; }
    public int Captures { get; init; }
    public int SpeciesOwned { get; init; }
    public int AnimalsOwned { get; init; }
    public int PensBuilt { get; init; }
    public int AirshipLevel { get; init; }
    public long Coins { get; init; }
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

    /// <summary>
    /// Property names become the JSON keys, so renaming one changes the output: StepMsP99 is
    /// written as stepMsP99.
    /// </summary>
    static readonly JsonSerializerOptions form = new() { WriteIndented = true, PropertyNamingPolicy = JsonNamingPolicy.CamelCase };

    /// <summary>
    /// Replaces the text that a record prints by default.
    /// </summary>
    public override string ToString() => JsonSerializer.Serialize(this, form);
}
