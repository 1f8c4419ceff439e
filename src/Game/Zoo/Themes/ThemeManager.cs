namespace Trovano;

/// <summary>Festive dress for worlds. Without a festival everything is placed as it is.</summary>
public sealed class ThemeManager : Singleton<ThemeManager>
{
    public StandaloneZoneConfig? zoneConfig => null;

    public GameObject GetReplacementLevelObject(GameObject levelPrefab, bool dontRandomiseRotation = false) => levelPrefab;
    public List<GameObject>? AddGreeblesToObstacles(Obstacle? obstacle, bool spawnFromPool) => null;
    public GameObject? GetReplacementAnimalFollower() => null;
    public string GetGameMusicId() => "";
    public void CreatePools() { }
    public void DestroyPools(bool retry) { }
    public void SetupLights() { }
    public void SetSceneEffect(Area area) { }
}
