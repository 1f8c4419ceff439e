/*
 * Builds rows from plain data and keeps no state. Build adds points, metres and the friend button
 * to Row, which draws place, face, name and clan and can also be used alone, with the colour of a
 * lane.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>A row of the leaderboard: place, picture, name, clan, metres and points, and a button that sends a request to be friends.</summary>
public static class PVPLeaderboardItemUI
{
    public static GameObject Build(PVPLeaderboardItemData data, bool own)
    {
        var row = Row(data.rank, data.avatar, data.name, data.clanName, data.clanAvatar, own);
        // The player's own row has no button, so its numbers move to the edge. Elsewhere 92 leaves
        // room for the button of 64 and its margin of 14.
        float side = own ? -24 : -92;
        return row.With(
            Kit.Text("Score", $"{data.curScore:N0}", Theme.Head.At(28), Right).At(Right, side, 12, 110, 36),
            Kit.Text("Distance", $"{data.bestDistance:N0} {Texts.Get("Meter")}", Theme.Small.At(19), Right).At(Right, side, -18, 130, 26),
            own ? null : AddFriend(data.gameUserId)?.At(Right, -14));
    }

    public static GameObject Row(int place, string avatar, string name, string clan, string emblem, bool own, Hue? lane = null)
    {
        var face = PVPPlayerUI.Face("Face", 68, lane);
        // If the avatar cannot be set, the call returns false and a random one is taken, so that
        // the face is not left without a picture.
        if (!OstrixGameUtils.SetPlayerAvatar(face.Find("Icon")!.Get<Image>(), avatar, nullable: true))
            OstrixGameUtils.SetPlayerAvatar(face.Find("Icon")!.Get<Image>(), PVPManager.Instance.data.RandomAvatar(), nullable: false);
        // Without a clan the name stands in the middle of the row; with one it moves up by 13 to
        // make room for the clan's line.
        bool hasClan = clan != "";
        return Kit.Panel("Row", Look.Card, own ? Hue.Blue : null, 22).AsRow(86).With(
            Medal.Build(place).At(Left, 12),
            face.At(Left, 72),
            Kit.Text("Name", OstrixGameUtils.GetPlayerName(name), Theme.Head.At(25), Left).At(Left, 150, hasClan ? 13 : 0, 260, 34).BestFit(),
            hasClan ? ClanRow.Emblem(emblem, 30).At(Left, 148, -17) : null,
            hasClan ? Kit.Text("Clan", clan, Theme.Small.At(19), Left, wraps: true).At(Left, 182, -17, 228, 34) : null);
    }

    public static GameObject? AddFriend(string gameUserId)
    {
        // Without a user id there is nobody to ask, so there is no button.
        if (gameUserId == "") return null;
        var add = Kit.RoundButton("Add", Hue.Green, "plus", 64);
        return add.OnClick(() => PVPManager.Instance.friendNetController.BefriendBy(add, gameUserId));
    }
}
