namespace Trovano;

/// <summary>Opens and closes the screens of the guests of honour.</summary>
public sealed class VipUIController
{
    readonly GameWindow vipMainUI = new("Vip/VipMainUI"), vipRewardUI = new("Vip/VipRewardUI"), skills = new("Vip/AnimalProperty/AnimalDescribeUI");

    public void ShowMainUI() => vipMainUI.Open();

    public void HideMainUI()
    {
        if (vipMainUI.Screen is not null) vipMainUI.Close();
    }

    /// <summary>Shows what a level has just brought.</summary>
    public void ShowRewardUI(VipData level) => vipRewardUI.Open<VipRewardUI>()?.RefreshUI(level);

    /// <summary>Shows all abilities of a guest.</summary>
    public void ShowSkills(AnimalPropertyData sheet)
    {
        skills.Open<AnimalDescribeUI>()?.RefreshView(sheet);
        Report.Event(ThinkingDataVipConstants.EVENT_VIP, (ThinkingDataVipConstants.PK_SKILL, sheet.Animal));
    }
}
