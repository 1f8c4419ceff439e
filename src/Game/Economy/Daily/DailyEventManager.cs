namespace Trovano;

/// <summary>Brings a new trader and a new animal of the day.</summary>
public sealed class DailyEventManager : Singleton<DailyEventManager>
{
    public void OnZooTransition() { }
}
