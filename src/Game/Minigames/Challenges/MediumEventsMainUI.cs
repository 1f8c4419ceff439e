/*
 * Draws the challenge page from MediumEventsManager.Events and keeps no copy of the goals. Fill
 * runs at the start, and again when DoReward has paid a goal with a partner's code, because the
 * page then stays open. It sets the text and the look, and builds a row for each goal with its
 * progress, its rewards and a button that fits its state. The buttons call the manager, which
 * pays, shows the code or leads the player away.
 */
using static Engine.Anchor;
using static Trovano.MediumEventsType;

namespace Trovano;

/// <summary>The page with the goals of the current challenge, the player's progress and the rewards.</summary>
sealed class MediumEventsMainUI : WindowScreen
{
    const float Width = 690, RightSide = 150, RewardSize = 64, Round = 30;

    Text descTxt = null!;
    GameObject goals = null!, bgImg = null!, foreImg = null!, shadowImg = null!, icon = null!;

    static MediumEventsManager Challenge => MediumEventsManager.Instance;

    [Template("Ostrix/Prefabs/UI/MediumEvents/MediumEventsMainUI")]
    static GameObject Build() => Panel<MediumEventsMainUI>("homeChallenge", Hue.Gold, Width, 900, static ui =>
    [
        Kit.Panel("Picture", Look.Plain, radius: Round).Wide(Top, -70, 204, 34, 34).Is(out ui.shadowImg).With(
            Kit.Panel("Ground", Look.Plain, radius: Round).Fill(0, 0, 0, 8).And<ClipBox>(static c => c.Radius = Round).Is(out ui.bgImg).With(
                Kit.Panel("Light", Look.Rays, Hue.Pale).At(Centre, 0, 0, 900, 900).Is(out ui.foreImg)),
            Kit.Icon("Icon", "flag", 170).At(Centre, 0, 4).And<Entrance>().Is(out ui.icon),
            Marks.Clock(static () => Challenge.GetRemindSeconds()).At(BottomRight, -14, 20, 140, 40)),
        Kit.Text("About", "", Theme.Head.At(27), wraps: true).BestFit().Wide(Top, -282, 76, 40, 40).Is(out ui.descTxt),
        Kit.List("Goals", 14).Fill(26, 368, 26, 34).And<FitsPanelToRows>().Is(out ui.goals),
    ]);

    public override void OnStart() => Fill();

    public void Fill()
    {
        var events = Challenge.Events;
        // The lines below need at least one goal: events[0] would throw on an empty list.
        if (events.Length == 0) return;
        // The text comes from the goal with the largest number, but the look from the first in
        // order. With unpaid goals of 1, 3 and 150, the text is that of 150 and the look that of
        // 1.
        descTxt.Value = events.MaxBy(static goal => goal.FinalProgress)!.Desc;
        if (Challenge.GetSkinData(events[0].EventsType) is { } skin) RefreshSkin(skin);
        goals.Rows.Refill(events.Select(Row));
    }

    /// <summary>Gives the page the look of its first goal.</summary>
    void RefreshSkin(MediumEventsSkin skin)
    {
        Title = Texts.Get(skin.Title);
        icon.Get<Image>()!.Sprite = skin.Icon;
        // A part whose colour can't be read from the skin keeps the colour it has.
        foreach (var (part, colour) in ((GameObject, string)[])[(foreImg, skin.Front), (shadowImg, skin.Shadow), (bgImg, skin.Ground)])
            if (MediumEventsSkin.ColourOf(colour) is { } tint) part.Tinted(tint);
    }

    /// <summary>
    /// Gold marks a goal whose reward waits, grey one that was paid. The rewards move to the top
    /// only if a button or a tick needs the space below them; otherwise they are centred.
    /// </summary>
    static GameObject Row(MediumEventsData goal)
    {
        var button = Button(goal);
        return MissionRow.Build($"Goal{goal.EventsType}", Kit.Icon("Icon", Challenge.GetSkinData(goal.EventsType)?.Icon ?? "flag", 104),
            goal.Title, goal.CurProgress, goal.FinalProgress, goal.CanBeTaken ? Hue.Gold : goal.HasRewarded ? Hue.Grey : null, Kit.Box("Right").With(
                RewardsOf(goal).At(button is null ? Centre : Top, 0, 0, RightSide, RewardSize), button?.At(Bottom, 0, 0, RightSide, 56)));
    }

    static GameObject RewardsOf(MediumEventsData goal)
    {
        // Rewards is worked out anew each time it is read, so it is read once for both the size
        // and the pictures.
        RewardInfo[] rewards = [.. goal.Rewards];
        // The pictures share a width of 150 but never exceed 64: three get 50 each, while two
        // would get 75 and stay at 64.
        float size = Math.Min(RewardSize, RightSide / Math.Max(1, rewards.Length));
        return Kit.Row("Rewards", 0, Centre).With([.. rewards.Select(reward => RewardPicture.WithAmount(reward, size))]);
    }

    /// <summary>
    /// The order of the checks matters: a paid goal with a partner's code must get its key button
    /// before the plain tick for paid goals is reached. The result is null only for a coin goal
    /// that can't be taken yet.
    /// </summary>
    static GameObject? Button(MediumEventsData goal)
    {
        if (goal is { HasRewarded: true, HasPartnerCode: true })
            return Kit.Button("Code", Hue.Blue, "", "key").OnClick(static () => Challenge.ShowPartnerCode());
        if (goal.HasRewarded) return Kit.Tick(size: 56);
        if (goal.CanBeTaken) return Kit.Button("Take", Hue.Green, "", style: Theme.Label.At(28)).Term("festivalTake").OnClick(() => Challenge.DoReward(goal));
        // Coins are spent everywhere, so there is no place to lead to.
        return goal.EventsType is Coin ? null : Kit.Button("Go", Hue.Blue, "", "play", style: Theme.Label.At(28)).OnClick(() => Challenge.Go(goal.EventsType));
    }

    public override void OnUpdate()
    {
        // The challenge can end while the page is open, and the manager would then ignore a tap on
        // the take button.
        if (!Challenge.IsEnable()) Close();
    }
}
