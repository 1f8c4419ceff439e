/*
 * Opens and closes the windows for clans, friends and confirmations, one GameWindow field for
 * each. Open may give null, so calls on its result are conditional and callers must expect null
 * too.
 */
namespace Trovano;

// The screens of clans and friends.
public sealed partial class PVPUIController
{
    /// <summary>
    /// These are not in Windows, so HideAllUI leaves them alone.
    /// </summary>
    readonly GameWindow clan = new("Clan/ClanPanelUI"), friends = new("Friend/PlayerFriendUI"), confirm = new("Clan/ClanConfirmUI");

    public ClanPanelUI? clanPanelUI => clan.Screen?.Get<ClanPanelUI>();

    /// <summary>
    /// Leaves out Show, which ShowClanUI calls itself.
    /// </summary>
    internal ClanPanelUI? OpenClan() => clan.Open<ClanPanelUI>();

    public ClanPanelUI? ShowClanUI()
    {
        var panel = OpenClan();
        panel?.Show();
        return panel;
    }

    public void HideClanUI() => clan.Close();

    public PlayerFriendUI? ShowPlayerFriendUI()
    {
        var screen = friends.Open<PlayerFriendUI>();
        screen?.Show();
        return screen;
    }

    /// <summary>Opens the screen without asking the server for the lists.</summary>
    public PlayerFriendUI? GetFriendListUI() => friends.Open<PlayerFriendUI>();

    public void ShowConfirmUI(string title, string message, Action onConfirm) => confirm.Open<ClanConfirmUI>()?.Show(title, message, onConfirm);
    public void HideConfirmUI() => confirm.Close();
}
