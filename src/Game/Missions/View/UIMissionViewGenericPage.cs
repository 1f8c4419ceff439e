namespace Trovano;

/// <summary>The card of a mission that the player works on. He can exchange it for another one.</summary>
public sealed class UIMissionViewGenericPage : UIMissionViewPage
{
    public MissionProgress missionProgress = null!;
    public GameObject selectButton = null!, moveToButton = null!;
    public npsMissionStar? npsMissionStar;

    public override (int Kind, int Place) Order => (40, slotIdx);
    public override void SetSelectState(bool enabled) => selectButton.On = enabled;
    public void SetMoveToButtonState(bool enabled)
    {
        moveToButton.On = enabled;
        MissionPages.LeaveRoomForTheMap(Object, enabled);
    }
    public void UICallback_OnSelected() => missionView.SelectPage(this);

    public void UICallback_MoveToSelectedWorld()
    {
        if (npsMissionStar is { } star) star.Run(star.PressInOut());
        missionView.npsUIPlayScreenScrollReference?.UIResponse_SelectWorld(slotIdx);
    }
}

public sealed class UIDailyChallengeMissionViewPage : UIMissionViewPage
{
    public override (int Kind, int Place) Order => (60, slotIdx);
}

/// <summary>The card that shows how far it is to the next pearl.</summary>
public sealed class UIMissionViewOceanPage : UIMissionViewPage
{
    public override (int Kind, int Place) Order => (50, 0);
}
