namespace Trovano;

/// <summary>The bot follows the guide to its first race, and home again.</summary>
sealed class FollowTheRaceGuide : Errand
{
    public override int Urgency => 119;
    public override bool IsLed => true;
    public override bool IsDue => PVPManager.Existing is { ui.Leads: true };

    public override Wish[] Way =>
    [
        new("AlwaysPressable", 60), new("PVPChangeUsernameUI/Confirm", 50), new("PVPChangeRunInfoUI/ConfirmButton", 50),
        new("PVPMainUI/Close", 0), new("PVPChangeRunInfoUI/Close", 0), new("PVPMatchingUI/Close", 0),
    ];
}
