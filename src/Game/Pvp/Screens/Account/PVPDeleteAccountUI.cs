/*
 * Builds a window with a green button that closes it and a red one that asks the server to delete
 * the account. Local race data is cleared only after the server has agreed, and then the player is
 * led out of the races.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>Asks once. Then the server forgets the player: his name, points, clan and friends. His zoo stays.</summary>
public sealed class PVPDeleteAccountUI : WindowScreen
{
    const float LongestWait = 10;

    static PVPManager Races => PVPManager.Instance;

    [Template("Ostrix/Prefabs/UI/PVP/PVPDeleteAccountUI")]
    static GameObject Build() => Panel<PVPDeleteAccountUI>("PvPDelete", Hue.Red, 600, 520, static ui =>
    [
        Kit.Text("About", "", Theme.Body.At(27), wraps: true).Term("PvPDeleteAsk").Fill(46, 70, 46, 280),
        Kit.Button("Keep", Hue.Green, "").Term("PvPDeleteNo").Wide(Bottom, 154, 96, 60, 60).OnClick(ui, static s => s.Close()),
        Kit.Button("Delete", Hue.Red, "").Term("PvPDeleteYes").Leaves().Wide(Bottom, 42, 96, 60, 60).OnClick(ui, static s => s.OnConfirm()),
    ]);

    public void OnConfirm()
    {
        OstrixLoading.ShowLoading(LongestWait);
        Races.net.DeleteAccount(static done =>
        {
            OstrixLoading.HideLoading();
            // When the request fails, the local data stays as it was, so device and server still
            // agree about the account.
            if (!done) return;
            Races.data.DeleteAccount();
            Races.ui.LeaveTheRaces(null);
            HomeButtons.Refresh();
        });
    }
}
