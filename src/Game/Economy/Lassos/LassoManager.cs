namespace Trovano;

/// <summary>Lassos to collect. Until there are any, the rider keeps the rope and the landing range it comes with.</summary>
public sealed class LassoManager : Singleton<LassoManager>
{
    /// <summary>Runs that were begun.</summary>
    public readonly CloudInt playAllNumber = new("Lasso_PLay_Games", 0, PersistenceType.HighestAndLatest);

    public bool isInitLassoMadel => false;

    /// <summary>The area in which the lasso on the rider earns more, if it has one.</summary>
    public Area GetSkillArea() => Area.None;

    public bool IsEnable() => false;
    public void SetCurLassoModel(bool visible) { }
    public void HideLassoModelAndUI() { }
    public void UpdateLassoGameData() { }
    public void UpdateCurLasso() { }
    public void Notification() { }

    /// <summary>The results of a run wait for its end.</summary>
    public Steps RewardLasso() { yield break; }
}
