/*
 * Shows the player's own clan in a head panel and fills the list of members, which belongs to
 * ClanPanelUI. Show keeps the server's record in clanInfoData and sets the texts and rows from it;
 * the buttons and the mark for unread messages read the same record later. A touch on a row goes
 * to Click, which opens a ClanMemberItemBtns bar inside that row. lastUserID and memberItemBtns
 * describe the one open bar, and CloseBar resets them together.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The page of the player's own clan: its emblem and description, the buttons for members, and the list of them.</summary>
public sealed class ClanInfoUI : Component
{
    public const float HeadHeight = 204;
    /// <summary>
    /// The emblem starts at 16 and is 136 wide, so it ends at 152. The texts start at 136 + 34 =
    /// 170, which leaves a gap of 18.
    /// </summary>
    const float EmblemSize = 136, TextFrom = EmblemSize + 34, ButtonSize = 72;

    Image emblem = null!;
    Text about = null!, members = null!, score = null!, place = null!;
    GameObject editBtn = null!, buttons = null!;
    bool isWide;
    ClanPanelUI panel = null!;

    /// <summary>The id of the member under whose row the buttons are open.</summary>
    string lastUserID = "";
    ClanMemberItemBtns? memberItemBtns;

    public PlayerClanInfoList clanInfoData { get; private set; } = new();

    internal static GameObject Build(ClanPanelUI panel)
    {
        var head = Kit.Panel("Head", Look.Well, radius: 26).Wide(Top, -64, HeadHeight, 28, 28).And<ReadsInOrder>();
        var info = head.Add<ClanInfoUI>();
        info.panel = panel;
        // The buttons for editing and leaving read clanInfoData when they are touched. At this
        // point it is still an empty record, which Show replaces.
        return head.With(
            Kit.Icon("Emblem", "clanavatar0000", EmblemSize).At(Left, 16, 4).Is(out info.emblem),
            Kit.Text("About", "", Theme.Body.At(23), Left, wraps: true).BestFit().Wide(Top, -12, 58, TextFrom, 16).Is(out info.about),
            Kit.Row("Numbers", 14).Wide(Top, -74, 30, TextFrom, 12).With(
                Number("people", 104).Is(out info.members), Number("trophy", 104).Is(out info.score), Number("rank", 0).Is(out info.place)),
            Kit.Row("Buttons", 12).Wide(Bottom, 14, ButtonSize, TextFrom, 12).With(
                Kit.RoundButton("Messages", Hue.Blue, "mail", ButtonSize).OnClick(panel, static p => p.ShowMessageListUI())
                    .With(Marks.New(static () => PVPManager.Instance.ui.clanPanelUI?.clanInfoUI.clanInfoData.isHaveMessage == 1).At(TopRight, -8, -8)),
                Kit.RoundButton("Invite", Hue.Green, "invite", ButtonSize).OnClick(ClanPanelUI.InviteBtnOnClick),
                Kit.RoundButton("Rank", Hue.Gold, "trophy", ButtonSize).OnClick(panel, static p => p.ShowRankClanUI()),
                Kit.RoundButton("Edit", Hue.Pale, "edit", ButtonSize).OnClick(info, static i => i.Edit()).Is(out info.editBtn),
                Kit.RoundButton("Leave", Hue.Pale, "door", ButtonSize).Leaves()
                    .OnClick(info, static i => i.panel.ShowLeaveClanUI(i.clanInfoData.memberCount == 1))).Is(out info.buttons));
    }

    /// <summary>In a wide window the buttons stand at the other end of the head, and are larger.</summary>
    public override void OnUpdate()
    {
        // Five buttons of 72 and four gaps of 12 make 408, the width the row needs when it stands
        // at one side and is not stretched.
        const float larger = 1.5f, all = 5 * ButtonSize + 4 * 12;
        // This is asked at each update, but the layout is touched only when the answer changes. A
        // missing canvas counts as not wide, and isWide starts as false because Build makes the
        // narrow layout.
        if (isWide == Canvas.Of(Object) is { IsWide: true }) return;
        isWide = !isWide;
        // Languages written from right to left get the mirrored layout: the wide row stands at the
        // left, and the two margins of the narrow one change places.
        bool fromRight = Texts.RightToLeft;
        if (isWide) buttons.At(fromRight ? Left : Right, fromRight ? 28 : -28, 0, all, ButtonSize);
        else buttons.Wide(Bottom, 14, ButtonSize, fromRight ? 12 : TextFrom, fromRight ? TextFrom : 12);
        buttons.Get<LayoutGroup>()!.Align = isWide ? Right : Left;
        buttons.LocalScale = new(isWide ? larger : 1);
    }

    /// <summary>A hint below the only member of a new clan that tells how others can join.</summary>
    GameObject HowOthersCome() => Kit.Panel("Alone", Look.Well, radius: 22).Sized(0, 236).With(
        Kit.Text("Text", Texts.Get("clanAlone"), Theme.Body.At(25), wraps: true).BestFit().Fill(28, 16, 28, 104),
        Kit.Button("Messages", Hue.Blue, "", "mail", style: Theme.Label.At(26)).Term("clanMessages").At(BottomLeft, 22, 18, 250, 76)
            .OnClick(panel, static p => p.ShowMessageListUI()),
        Kit.Button("Invite", Hue.Green, "", "invite", style: Theme.Label.At(26)).Term("clanInvite").At(BottomRight, -22, 18, 250, 76)
            .OnClick(ClanPanelUI.InviteBtnOnClick));

    static GameObject Number(string icon, float width) =>
        Kit.Box(icon).Sized(width, 30).And<ReadsInOrder>().With(
            Kit.Icon("Icon", icon, 30).At(Left), Kit.Text("Text", "", Theme.Body.At(21), Left).BestFit().Fill(36, 0, 0, 0));

    void Edit() => panel.ShowCreateClanUI(clanInfoData.clanName, clanInfoData.description, clanInfoData.clanAvatar, $"{clanInfoData.clanId}");

    public void Show(PlayerClanInfoList infoData)
    {
        clanInfoData = infoData;
        OstrixGameUtils.SetClanAvatar(emblem, infoData.clanAvatar, nullable: false);
        about.Value = OstrixGameUtils.Plain(infoData.description);
        members.Value = $"{infoData.memberCount}/{infoData.limit}";
        score.Value = $"{infoData.score:N0}";
        place.Value = infoData.PlaceText;
        editBtn.On = infoData.isLeader == 1;
        // The old bar is cleared before the rows are rebuilt. Otherwise lastUserID would still
        // name its member, and the next touch on him would close a bar that is no longer there.
        CloseBar();
        panel.MemberRows.Refill(infoData.InOrder.Select(member => ClanMemberItem.Build(member, () => Click(member)).Opening()));
        // The hint is added after the member's row, so the row keeps its index, on which Click
        // relies.
        if (infoData.memberCount == 1) panel.MemberRows.Add(HowOthersCome());
    }

    /// <summary>Opens the buttons for a member under his row; a second touch closes them.</summary>
    internal void Click(ClanMemberItemData member)
    {
        // The player's own row opens no buttons, since they are for messages to others.
        if (member.gameUserId == PVPManager.Instance.userData.gameUserId) return;
        // This must be read before CloseBar, which empties lastUserID. Read afterwards it would be
        // false, and a second touch would open the bar again.
        bool wasOpen = lastUserID == member.gameUserId;
        CloseBar();
        if (wasOpen) return;
        lastUserID = member.gameUserId;
        // A member's place in InOrder is also the index of his row, because Show builds the rows
        // in that order. If the order is changed in one of the two places only, the bar opens
        // under the wrong member.
        int row = clanInfoData.InOrder.ToList().FindIndex(other => other.gameUserId == member.gameUserId);
        memberItemBtns = panel.MemberRows.Child(row).Add(ClanMemberItemBtns.Build(member, clanInfoData.isLeader == 1, this, panel)).Get<ClanMemberItemBtns>();
    }

    public void CloseBar()
    {
        // There may be no bar, or it may have gone with its row; then only the fields are reset.
        memberItemBtns.Live?.Object.DestroyNow();
        (memberItemBtns, lastUserID) = (null, "");
    }
}
