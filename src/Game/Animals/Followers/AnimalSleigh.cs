namespace Trovano;

/// <summary>Drawn by the same animal, however often that comes back.</summary>
public sealed class AnimalSleigh : AnimalFollower
{
    public override bool ShouldDestroyOnSpawn() => false;
}
