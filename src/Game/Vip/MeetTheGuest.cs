namespace Trovano;

/// <summary>The bot takes the gifts of a VIP level, and goes to see the new guest.</summary>
sealed class MeetTheGuest : Errand
{
    public override int Urgency => 35;
    public override bool IsDue => VipManager.Existing is { } vip && vip.IsVipEnable() && vip.IsActiveRewardTip();

    public override Wish[] Way =>
    [
        new("VipRewardUI/IntoTheZoo", 70), new("VipMainUI/Take", 60), new("VipMainUI/TakeHat", 60), new("Collection/Vip", 45), new("RightPanel/More", 30),
    ];
}
