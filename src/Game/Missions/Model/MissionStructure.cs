namespace Trovano;

/// <summary>A pattern for missions. The rows of the tables add its animals and amounts.</summary>
/// <param name="textStructure">What the mission asks for. Only designers read this.</param>
public readonly record struct MissionStructure(string textStructure, Mission missionTemplate)
{
    /// <summary>Which parts the rows of the tables fill in.</summary>
    internal MissionPattern? Pattern { get; init; }
}
