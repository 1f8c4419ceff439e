namespace Trovano;

/// <summary>Notices what the player has achieved, and tells it once in the game and on his account.</summary>
public sealed class AchievementManager : Singleton<AchievementManager>
{
    readonly GameWindow page = new("Achievements");

    public Achievement[] Achievements { get; private set; } = [];

    public override void OnCreate()
    {
        Achievements = Achievement.All;
        OstrixEventManager.Instance.Register(OstrixEventKey.SUBMIT_UNLOCK_ACHIEVEMENT, this, _ => SubmitAll());
    }

    /// <summary>Checks the achievements of this type. Those about statistics are checked each time too, because their counts change all the time.</summary>
    public void CheckAchievement(AchievementType type, AchievementCheckModel? model = null)
    {
        // The first calls come from managers that are still being created, and the counts need all of them.
        if (StartScreenManager.Existing is not { status: StartStatus.COMPLETE }) return;
        foreach (var row in Achievements)
            if (!row.IsReached && (row.Type == type || row.Type == AchievementType.Statistic)
                && IsAbout(row, model) && AchievementCounts.Of(row) >= AchievementCounts.GoalOf(row))
                Reach(row);
    }

    /// <summary>False if the achievement is about another species or world than the one that has just changed.</summary>
    static bool IsAbout(Achievement row, AchievementCheckModel? model) =>
        row.Type == AchievementType.Statistic || row.Parameter == "" || model?.Subject is null || model.Subject.ToString() == row.Parameter;

    void Reach(Achievement row)
    {
        row.IsReached = true;
        Cloud.Provider.Storage.Save();
        if (GM.Instance.gameState == GameState.Game) NotificationBar.Existing?.AddNotification(row.Name, 1, 1, showCheckmark: true, outlastsTheRide: true);
        else UIToast.ShowToast(Texts.Format("achievementReached", row.Name), 2.5f);
        if (LoginManager.Instance.IsLogin()) Submit(row);
    }

    void SubmitAll()
    {
        foreach (var row in Achievements)
            if (row.IsReached) Submit(row);
    }

    static void Submit(Achievement row)
    {
        foreach (string id in row.SubmitIds) OstrixPackage.AchievementsUnlock(id);
    }

    public void OpenAchievement()
    {
        foreach (var type in Enum.GetValues<AchievementType>()) CheckAchievement(type);
        page.Open();
    }
}

/// <summary>What an achievement's check is told about the event that has just happened.</summary>
public sealed record AchievementCheckModel(object? Subject, float Value1, float Value2, float Value3)
{
    public static AchievementCheckModel Create(object? subject, float value1 = 0, float value2 = 0, float value3 = 0) =>
        new(subject, value1, value2, value3);
}
