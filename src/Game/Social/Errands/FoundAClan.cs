namespace Trovano;

/// <summary>A clan of its own, as soon as the bot may have one.</summary>
sealed class FoundAClan : ClanErrand
{
    public override int Urgency => 45;
    protected override bool IsWanted => !HasClan && CreateClanPanel.CreateClanTimers.Value <= 1;

    /// <summary>It touches the field, and writes.</summary>
    protected override Wish[] There => [new("CreateClanPanel/Name", CreateClanPanel.IsNamed ? 0 : 95), new("CreateClanPanel/Free", CreateClanPanel.IsNamed ? 95 : 0), new("Found", 80)];
}
