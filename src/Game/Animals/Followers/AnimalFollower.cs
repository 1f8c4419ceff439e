namespace Trovano;

/// <summary>Something small that goes where its animal goes.</summary>
public class AnimalFollower : Component
{
    public bool ShouldDestroyOnSpawn => true;
}
