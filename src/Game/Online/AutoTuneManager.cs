namespace Trovano;

/// <summary>What the machine is asked to bear beside the quality mode.</summary>
public sealed class AutoTuneManager : Singleton<AutoTuneManager>
{
    /// <summary>On the bus: the publisher knows better what this device bears.</summary>
    public const string SettingsEvent = nameof(SettingsEvent);

    public int GetMaxInitialAnimalCount(int genusCount) => 8;
    public bool ShadowsEnabled() => true;
    public bool SaveBattery() => false;
    public bool LowQualityFence() => false;

    /// <summary>1 is high; 2 would rule it out for good.</summary>
    public int TextureQuality() => 1;

    public void BeginInitialLoading() { }
    public void EndInitialLoading() { }
    public void BeginWorldLoading(string name, ZooAirshipType type, ActiveWorldState state) { }
    public void EndWorldLoading() { }
    public void BeginZooLoading() { }
    public void EndZooLoading() { }
    public void BeginGamePlaying(Area area) { }
    public void EndGamePlaying() { }
    public void BeginAirshipMoving(bool wasDragging) { }
    public void EndAirshipMoving() { }
}
