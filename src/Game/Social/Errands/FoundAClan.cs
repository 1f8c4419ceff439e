namespace Trovano;

/// <summary>The bot founds a clan as soon as it can.</summary>
sealed class FoundAClan : ClanErrand
{
    public override int Urgency => 45;
    protected override bool IsWanted => !HasClan && CreateClanPanel.CreateClanTimers.Value <= 1;

    /// <summary>The bot first writes a name into the field, and then presses the button.</summary>
    protected override Wish[] There =>
        [new("CreateClanPanel/Name", CreateClanPanel.IsNamed ? 0 : 95), new("CreateClanPanel/Free", CreateClanPanel.IsNamed ? 95 : 0), new("Found", 80)];
}
