namespace Trovano;

/// <summary>Lassos to collect. Until there are any, the rider keeps the rope and the landing range it comes with.</summary>
public sealed class LassoManager : Singleton<LassoManager>
{
    /// <summary>Runs that were begun.</summary>
    public readonly CloudInt playAllNumber = new("Lasso_PLay_Games", 0, PersistenceType.HighestAndLatest);

    public bool isInitLassoMadel => false;

    /// <summary>The area in which the lasso on the rider earns more, if it has one.</summary>
    public Area GetSkillArea() => Area.None;

    LassoOnlineData? online;

    public LassoOnlineData lassoOnlineData => online ??= OnlineParameter.Record<LassoOnlineData>(OnlineParameConstants.LASSO_DATA);

    public bool IsEnable() => lassoOnlineData.IsEnable();

    public override void OnCreate() => HomeButtons.Add(new("Wardrobe", HomePlace.Own, 2, "wardrobe")
    {
        Shown = static () => HatManager.Instance.HasWonOne,
        // Each new hat is something to try on.
        Version = static () => $"{HatManager.Instance.numberOfUnlockedHats}",
        Click = static () => UIController.Instance.ShowHatSelection(),
    });

    public void SetCurLassoModel(bool visible) { }
    public void HideLassoModelAndUI() { }
    public void UpdateLassoGameData() { }
    public void UpdateCurLasso() { }
    public void Notification() { }

    /// <summary>The results of a run wait for its end.</summary>
    public Steps RewardLasso() { yield break; }
}
