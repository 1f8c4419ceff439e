namespace Trovano;

/// <summary>Reports what the player has achieved.</summary>
public sealed class AchievementManager : Singleton<AchievementManager>
{
    public void CheckAchievement(AchievementType type, AchievementCheckModel? model = null) { }
    public void OpenAchievement() { }
}

public sealed record AchievementCheckModel(object? Subject, float Value1, float Value2, float Value3)
{
    public static AchievementCheckModel Create(object? subject, float value1 = 0, float value2 = 0, float value3 = 0) =>
        new(subject, value1, value2, value3);
}
