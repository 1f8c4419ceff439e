namespace Trovano;

/// <summary>Pays out the missions that a run has completed.</summary>
public sealed class MissionRewardScreen : Singleton<MissionRewardScreen>
{
    public Steps ShowMissions(bool startDark = false, bool forceDoubleCoins = false)
    {
        if (forceDoubleCoins) MissionOfferBars.Instance.ValidateProposal_EndGameDoubleCoinAd();
        if (MissionManager.Instance.GetActiveMissionController() is { } missions && missions.trackedMissions.Exists(static slot => slot.missionInstance is { status: MissionStatus.complete }))
        {
            foreach (var slot in missions.trackedMissions.ToArray()) MissionManager.Instance.RewardMission(slot.slotIdx, resolveRewards: true);
            missions.OnPostMissionRewards();
        }
        Object.On = false;
        yield break;
    }

    public void Continue() { }
}
