namespace Trovano;

/// <summary>What follows animals of the herd during a festival.</summary>
public sealed class AnimalFollowerReplacements
{
    public sealed class ObjectReplacement : ObjectReplacement<AnimalFollower>;

    public readonly ObjectReplacement followers = new();
}
