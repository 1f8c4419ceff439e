namespace Trovano;

/// <summary>A sleigh. It stays with its animal, however often that is used again.</summary>
public sealed class AnimalSleigh : AnimalFollower
{
    public override bool ShouldDestroyOnSpawn() => false;
}
