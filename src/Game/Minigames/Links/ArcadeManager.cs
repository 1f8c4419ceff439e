namespace Trovano;

/// <summary>Leads to another edition of this game. The player gets a present for his first visit.</summary>
public sealed class ArcadeManager : Singleton<ArcadeManager>
{
    readonly GameWindow arcadePanel = new("Arcade/ArcadePanel");
    readonly CloudInt getRewardState = new("Arcade_getRewardState", 0, PersistenceType.Latest);

    /// <summary>1 once the present was given.</summary>
    public int GetRewardState { get => getRewardState.Value; set => getRewardState.Value = value; }

    public override void OnCreate() => HomeButtons.Add(new("Arcade", HomePlace.HubYou, 11, "dice")
    {
        Shown = static () => OnlineParameter.GetArcadeButtonActive() && GameLinks.Of(GameLinks.Arcade) != "", Click = ShowUI,
    });

    public void ShowUI() => arcadePanel.Open();
}
