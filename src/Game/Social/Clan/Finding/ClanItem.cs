/*
 * Builds one row of a clan list from a ClanItemData, with the emblem, the name, two numbers and a
 * join button. A touch on the button sends the request through ClanJoining, which disables the
 * button after a success and then tells the panel, if the row was given one.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>A clan in the list, with a button to ask whether the player may join.</summary>
public sealed class ClanItem : Component
{
    const float ButtonWidth = 164;

    ClanItemData itemData = new();
    GameObject joinBtn = null!;
    RandomClanPanel? list;

    internal static GameObject Build(ClanItemData clan, RandomClanPanel? list)
    {
        var row = ClanRow.Build(clan.clanAvatar, clan.clanName,
            ClanRow.Numbers(("people", $"{clan.memberCount}/{clan.limit}", 110), ("trophy", $"{clan.score:N0}", 110)), ButtonWidth + 24);
        var item = row.Add<ClanItem>();
        (item.itemData, item.list) = (clan, list);
        row.Add(Kit.Button("Join", Hue.Green, "", style: Theme.Label.At(28))
            .ComesFirst().At(Right, -14, 0, ButtonWidth, 70).OnClick(item.Join).Is(out item.joinBtn));
        // The button is built without a label, so this call also gives it its first text.
        ClanJoining.Show(item.joinBtn, clan.hasAsked);
        return row;
    }

    void Join()
    {
        // An id of 0, as in a new ClanItemData, sends nothing.
        if (itemData.clanId > 0) ClanJoining.Ask(itemData.clanId, joinBtn, () => list?.Asked());
    }
}
