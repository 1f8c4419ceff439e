namespace Trovano;

public sealed class PVPUIController
{
    public void ShowMainUI() { }
    public void HideClanUI() { }
    public void ShowClanUI() { }
    public PVPRuleDescUI ShowPVPRuleDescUI() => new();
    public PVPChangeUsernameUI ShowChangeUsernameUI() => new();
    public PlayerFriendUI GetFriendListUI() => new();
}
