namespace Trovano;

/// <summary>One bonus for a week.</summary>
public sealed class WeeklyEventManager : Singleton<WeeklyEventManager>
{
    public int GetEffectBuffType() => (int)WeeklyBuffEffectType.None;
    public float GetEffectBuffMultiplier() => 0;
    public void RefreshTime() { }
}
