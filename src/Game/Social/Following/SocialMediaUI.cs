/*
 * Shows one row for each channel that has a link, with a button or a clock that depends on the
 * state SocialMediaManager keeps for it. Build leaves the presents and the rows empty, and
 * RefreshChannelState fills them, so it has to run after the page opens, as ShowUI does. A press
 * on a button stores the channel's next state through the manager and then fills the page again,
 * because a row reads its state only while it is built.
 */
using static Engine.Anchor;
using Names = Trovano.ThinkingDataSocialMediaConstants;

namespace Trovano;

/// <summary>
/// The page with the publisher's channels. After a visit the player can take a present, and then a clock shows the time until the next month.
/// </summary>
public sealed class SocialMediaUI : WindowScreen
{
    /// <summary>
    /// PrizeSize is also the height of the row of presents in Build, so the prizes and their row
    /// change together.
    /// </summary>
    const float RowHeight = 106, PrizeSize = 96;

    /// <summary>What the publisher shows there: pictures, films, questions of other riders, letters, calls.</summary>
    static readonly string[] icons = ["camera", "video", "people", "mail", "phone"];

    GameObject channelRows = null!, presents = null!;

    static SocialMediaManager Manager => SocialMediaManager.Instance;

    [Template("Ostrix/Prefabs/UI/SocialMedia/SocialMainPage")]
    static GameObject Build() => Panel<SocialMediaUI>("homeFollow", Hue.Blue, 640, 960, static ui =>
    [
        Kit.Text("About", "", Theme.Body.At(24), wraps: true).Term("followAbout").BestFit().Wide(Top, -72, 56, 34, 34),
        Kit.Row("Presents", 22, Centre).Wide(Top, -130, PrizeSize, 28, 28).Is(out ui.presents),
        Kit.Column("Channels", 10).Fill(28, 238, 28, 142).Is(out ui.channelRows),
        Kit.Button("Account", Hue.Blue, "", "megaphone", style: Theme.Label.At(28)).Term("followAccount").At(Bottom, 0, 40, 420, 88)
            .OnClick(WeiBoCandlerPanel.Go),
    ]);

    public void RefreshChannelState()
    {
        presents.Refill(SocialMediaManager.GetItemRewards().Select(static reward => Prize.Build(reward, PrizeSize)));
        // The index stays the one of the whole array even when channels are left out. If only
        // channels 0 and 3 have a link, Row gets 0 and 3, not 0 and 1, and so finds the right
        // icon, name and saved state.
        channelRows.Refill(Enumerable.Range(0, SocialMediaManager.channels.Length).Where(static index => SocialMediaManager.LinkOf(index) != "").Select(Row));
    }

    GameObject Row(int index)
    {
        var row = Kit.Panel(SocialMediaManager.channels[index], Look.Card, radius: 22).AsRow(RowHeight).With(
            Kit.Icon("Icon", icons[index], 72).At(Left, 18),
            Kit.Text("Name", "", Theme.Head.At(28), Left).Term("follow" + SocialMediaManager.channels[index]).BestFit().Fill(108, 0, 230, 0));
        // Any other state, such as the -1 that GetRewardState returns for an unknown index, gives
        // a row with nothing on its right.
        return row.With(Manager.GetRewardState(index) switch
        {
            SocialMediaManager.NotVisited =>
                Kit.Button("Go", Hue.Blue, "", style: Theme.Label.At(26)).Term("followGo").At(Right, -14, 0, 200, 78).OnClick(() => GoToLink(index)),
            SocialMediaManager.Visited => Kit.Button("Take", Hue.Green, "", "gift", style: Theme.Label.At(26)).Term("clanClaim").At(Right, -14, 0, 200, 78)
                .OnClick(() => ReciveWards(index)),
            SocialMediaManager.Rewarded => Kit.Box("Taken").At(Right, -14, 0, 200, 78).With(
                Kit.Tick("Done", 56).At(Left),
                CountdownText.Build(SocialMediaManager.GetReminTime).Fill(62, 0, 0, 0)),
            _ => null,
        });
    }

    /// <summary>Opens the channel. The visit counts, whatever the player does there.</summary>
    void GoToLink(int index)
    {
        OstrixDravUtils.openWebPage(SocialMediaManager.LinkOf(index));
        Manager.SetRewardState(index, SocialMediaManager.Visited);
        // The row still has its old button, so it is built again to turn "Go" into "Take".
        RefreshChannelState();
        Report.Event(Names.EVENTID, (Names.EVENTKEY_CLICK, SocialMediaManager.channels[index]));
    }

    void ReciveWards(int index)
    {
        // The new state is stored before the present is handed out, and the rows are then rebuilt
        // without the "Take" button, so one visit pays once.
        Manager.SetRewardState(index, SocialMediaManager.Rewarded);
        RewardManager.Instance.HandleRewards("socialMedia", SocialMediaManager.GetItemRewards(), null);
        RefreshChannelState();
        Report.Event(Names.EVENTID, (Names.EVENTKEY_GETWARD, SocialMediaManager.channels[index]));
    }
}
