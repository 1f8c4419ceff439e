using static Engine.Anchor;

namespace Trovano;

/// <summary>The buttons under a member's row. Every member can send him a message; the leader can also praise, criticise and remove him.</summary>
public sealed class ClanMemberItemBtns : Component
{
    /// <summary>A member counts as present for this many seconds after his last message to the server, because during a ride the game sends none.</summary>
    const int Here = 5 * SecondsIn.Minute;

    const int Encourage = 1, Criticise = 2, Remind = 3, Thank = 4;

    ClanMemberItemData data = new();
    ClanInfoUI info = null!;

    internal static GameObject Build(ClanMemberItemData member, bool leads, ClanInfoUI info, ClanPanelUI panel)
    {
        const float height = 68, gap = 8;
        int rows = leads ? 2 : 1;
        var bar = Kit.Panel("Actions", Look.Well, radius: 22).Sized(0, rows * (height + gap) + gap);
        var actions = bar.Add<ClanMemberItemBtns>();
        (actions.data, actions.info) = (member, info);
        var grid = Kit.Grid("Buttons", 3, height, gap).Fill(10, gap, 10, gap);
        grid.With(Away(member.secPastSinceLastLogin), actions.Tell("Remind", Hue.Blue, "bell", Remind), actions.Tell("Thank", Hue.Green, "heart", Thank));
        if (leads) grid.With(actions.Tell("Encourage", Hue.Gold, "megaphone", Encourage), actions.Tell("Criticise", Hue.Pale, "whistle", Criticise),
            Button("Remove", Hue.Pale, "close").Leaves().OnClick(() => panel.ShowRemoveClanMemberUI(member.gameUserId, member.name)));
        return bar.With(grid);
    }

    /// <summary>Shows how long the member has been away, or that he is here.</summary>
    internal static GameObject Away(float seconds) => Kit.Box("Away").With(seconds < Here
        ? Kit.Text("Time", Seen(0), Theme.Head.At(24)).BestFit().Fill(2, 0, 2, 0)
        : Kit.Box("Since").Fill().With(
            Kit.Text("Label", Texts.Get("clanLastSeen"), Theme.Small.At(18)).BestFit().Wide(Top, -8, 24, 2, 2),
            Kit.Text("Time", Seen(seconds), Theme.Head.At(22)).BestFit().Wide(Bottom, 6, 30, 2, 2)));

    internal static string Seen(float seconds, int units = 2) => seconds < Here ? Texts.Get("clanHere") : OstrixGameUtils.GetDHM((int)seconds, units);

    static GameObject Button(string name, Hue hue, string icon) => Kit.Button(name, hue, "", icon, style: Theme.Label.At(20)).Term("clanTell" + name);

    GameObject Tell(string name, Hue hue, string icon, int type) => Button(name, hue, icon).OnClick(() => Send(type));

    void Send(int type)
    {
        var notes = PVPManager.Instance.clanSystemNotification;
        if (!notes.can_sendNoti)
        {
            PVPManager.Tell("clan_noti_actiontoofast");
            info.CloseBar();
            return;
        }
        PVPManager.Instance.clanNetController.SendClanNotification(data.gameUserId, type, sent =>
        {
            if (!sent) return;
            notes.can_sendNoti = false;
            PVPManager.Tell("clan_noti_alreadysend");
            if (info.Object.Alive) info.CloseBar();
        });
    }
}
