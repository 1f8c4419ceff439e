namespace Trovano;

/// <summary>A pattern for missions. Rows of the tables fill in its animals and amounts.</summary>
/// <param name="textStructure">For designers: what the mission asks for.</param>
public readonly record struct MissionStructure(string textStructure, Mission missionTemplate)
{
    /// <summary>Says what the rows fill in.</summary>
    internal MissionPattern? Pattern { get; init; }
}
