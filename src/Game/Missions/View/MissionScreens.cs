namespace Trovano;

/// <summary>Where missions appear on the HUD.</summary>
static class MissionScreens
{
    [Template("HUD/MissionGame")]
    static GameObject InARun() => Kit.Box("MissionGame").Fill().And<UIMissionGame>();

    [Template("HUD/MissionZoo")]
    static GameObject InTheZoo() => Kit.Box("MissionZoo").Fill().And<UIMissionZoo>();

    [Template("HUD/MissionRewardsScreen")]
    static GameObject Rewards() => Kit.Box("MissionRewardsScreen").Fill().And<MissionRewardScreen>().Hidden();
}
