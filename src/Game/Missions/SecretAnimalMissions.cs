namespace Trovano;

/// <summary>Missions that the player does not know of, with a rare animal at their end.</summary>
public sealed class SecretAnimalMissions : Singleton<SecretAnimalMissions>
{
    public void LoadWorld(Area area) { }
}
