namespace Trovano;

/// <summary>What a test changes for some groups of players while it runs.</summary>
static class MissionTrial
{
    const int WithoutWaiting = 3;

    static bool IsTested => ABTestManager.Instance.IsSupportType(ABTestManager.FunLabelType.MISSION);
    static bool IsGroup(ABGroupID id) => ABTestManager.Instance.IsGroup(id);

    /// <summary>Two groups don't wait for their first missions.</summary>
    public static bool MustWait(MissionControllerBase missions) =>
        !IsTested || missions.missionCount.Value >= missions.InitialSequenceOfMissions + WithoutWaiting || !IsGroup(ABGroupID.B) && !IsGroup(ABGroupID.D);

    public static float RequirementMultiplier => IsTested && (IsGroup(ABGroupID.C) || IsGroup(ABGroupID.D)) ? 0.66f : 1;
}
