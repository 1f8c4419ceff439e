using static Engine.Anchor;

namespace Trovano;

/// <summary>A member's row: his name, and what he did for the clan this week. It is used for the player's own clan and for those of friends.</summary>
static class ClanMemberItem
{
    const float Numbers = 302;

    /// <param name="click">Called at a touch; null in lists that can only be looked at.</param>
    public static GameObject Build(ClanMemberItemData member, Action? click)
    {
        bool own = member.gameUserId == PVPManager.Instance.userData.gameUserId, leads = member.isLeader == 1;
        string role = Texts.Get(leads ? "clan_leader" : "clan_member");
        // When the member was last here, so that a visitor sees whether the clan is active.
        var row = RiderRow.Build(member.avatar, member.name,
            own ? role : $"{role} · {ClanMemberItemBtns.Seen(member.secPastSinceLastLogin, units: 1)}", Numbers, own ? Hue.Blue : null,
            Kit.Row("Did", 4).At(Right, -8, 0, Numbers, 34).With(
                Did("compass", member.missionDistanceContribution, 116),
                Did("paw", member.missionSwitchAnimalContribution, 92),
                Did("finish", member.pvpScoreContribution, 84)));
        if (leads && !own) row.Find("Line")!.Tinted(Hue.Orange.Ink);
        if (click is not null) row.And<PressedSmaller>().OnClick(click);
        return row;
    }

    static GameObject Did(string icon, int amount, float width) =>
        Kit.Box(icon).Sized(width, 34).And<ReadsInOrder>().With(
            Kit.Icon("Icon", icon, 30).At(Left),
            Kit.Text("Text", $"{amount:N0}", Theme.Head.At(20), Left).BestFit().Fill(34, 0, 2, 0));
}
