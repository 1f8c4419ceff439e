/*
 * Turns the festival's missions into cards: large ones for cumulative missions, then the sorted
 * rows, then a row about the next day. Each card is in one of three states (running, ready to
 * take, rewarded), and that state decides its colour, its place and its buttons. Cards are not
 * changed after they are built. Take and WatchForDouble go to the mission controller, and the list
 * is filled anew when the event that OnCreate listens to is raised. Dress then lays the festival's
 * own look over a finished card.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>
/// The tab with the missions. Those with a reward to take come first, and those that are finished last. The long one
/// stands large above them, with its hat.
/// </summary>
sealed class FestivalMissions : SpecialEventUIBase
{
    GameObject rows = null!;

    SpecialEvent_MissionCtr Missions => specialEvent.MissionCtr!;

    public static GameObject Build()
    {
        var list = Kit.List("Missions", 12, Pages.NarrowestRow).Fill(14, 14, 14, 12);
        var sheet = Pages.Sheet("Missions", list);
        return sheet.And<FestivalMissions>(m => m.rows = list.Rows);
    }

    /// <summary>The mark on the tab, which counts the rewards that can be taken.</summary>
    public static GameObject Mark() => Marks.Count(static () => SpecialEventManager.Existing?.Festival?.MissionCtr?.ThingsToTake ?? 0);

    public override void Initialise(SpecialEventBase owner)
    {
        base.Initialise(owner);
        Fill();
    }

    /// <summary>
    /// The buttons that take a reward don't call Fill, so without this a card would keep its old
    /// state after a click.
    /// </summary>
    public override void OnCreate() => this.HearsWhenShown(OstrixEventKey.REFRESH_SPECIAL_EVENT_MISSION_GET_STATE, Fill);

    void Fill()
    {
        // Leaves the list untouched while there is no owner, or when the festival has no missions.
        if (specialEvent?.MissionCtr is null) return;
        rows.Refill([.. Missions.Missions.Where(IsLong).Select(Large),
            .. Missions.Missions.Where(static m => !IsLong(m)).OrderBy(Place).Select(Row), Tomorrow()]);
    }

    /// <summary>
    /// A mission without typeData counts as not long, because null is not equal to Cumulative, and
    /// so it gets a normal row.
    /// </summary>
    static bool IsLong(EventMissionStatusData mission) => mission.missionData!.typeData?.calculationType == EventMissionCalculationType.Cumulative;
    /// <summary>
    /// OrderBy is stable, so missions of the same state keep their order. Rewarded A, running B and
    /// takeable C come out as C, B, A.
    /// </summary>
    static int Place(EventMissionStatusData mission) => mission.CanBeTaken ? 0 : mission.rewarded ? 2 : 1;

    /// <summary>
    /// Only the first reward is shown, and First throws on an empty sequence, so a mission needs at
    /// least one.
    /// </summary>
    GameObject Row(EventMissionStatusData mission)
    {
        var about = mission.missionData!;
        var reward = mission.Rewards.First();
        // Gold marks a reward that waits, grey one that was taken, and null leaves a running
        // mission without a special hue.
        var card = MissionRow.Build("Mission" + mission.id, Face(PictureOf(about), 108), about.GetMissionDescribe(mission.count), mission.count, about.count,
            mission.CanBeTaken ? Hue.Gold : mission.rewarded ? Hue.Grey : null,
            RightOf(mission, Pages.Reward(Face(IconOf(reward), 65), $"{reward.RewardCount:N0}", 76)));
        Dress(card, large: false);
        return card;
    }

    /// <summary>
    /// The reward passed in is used only while the mission runs. A finished one shows a tick, and
    /// one that is ready shows buttons that carry the amount themselves.
    /// </summary>
    GameObject RightOf(EventMissionStatusData mission, GameObject reward)
    {
        if (mission.rewarded) return Kit.Box("Right").With(Kit.Tick().At(Centre));
        // Missions without a place to go to get null here and show the reward alone.
        if (!mission.CanBeTaken)
            return MissionRow.PayAndGo(reward, HasWay(mission) ? Kit.RoundButton("Go", Hue.Blue, "play", 66).OnClick(() => Go(mission)) : null);
        var brings = mission.Rewards.First();
        var take = Kit.Button("Take", Hue.Green, $"+{brings.RewardCount:N0}", "gift", style: Theme.Label.At(30)).OnClick(() => Missions.Take(mission));
        take.Find("Face/Icon")!.Get<Image>()!.Sprite = IconOf(brings);
        // Without a video the take button stands alone in the middle, 88 high. With one it shrinks
        // to 70 and leaves the lower part to the button that doubles the reward.
        if (!AdManager.Instance.IsVideoAdReady()) return Kit.Box("Right").With(take.At(Centre, 0, 0, 150, 88));
        return Kit.Box("Right").With(take.At(Top, 0, 0, 150, 70),
            FilmButton.Build("Twice", "x2", Theme.Label.At(25)).At(Bottom, 0, 0, 150, 58).OnClick(() => Missions.WatchForDouble(mission)));
    }

    /// <summary>
    /// These three kinds get no button that leads the player on; all others do, so a new kind must
    /// be known to Go's GotoEvent.
    /// </summary>
    static bool HasWay(EventMissionStatusData mission) =>
        mission.missionData!.type is not (EventMissionType.Login or EventMissionType.WatchAD or EventMissionType.EnclosureUpgrade);

    /// <summary>
    /// The menu is hidden before the jump. Collecting things leads to the festival's own map if it
    /// has one; all else, and collecting without such a map, goes through GotoEvent.
    /// </summary>
    void Go(EventMissionStatusData mission)
    {
        var about = mission.missionData!;
        specialEvent.HideMenuUI();
        if (specialEvent.zoneConfig is not null && about.type == EventMissionType.CollectProps) specialEvent.ActivateMap();
        else EventMissionManager.GotoEvent(about.type, about.target, ActiveWorldState.Normal);
    }

    /// <summary>The card of the mission that lasts as long as the festival, with its hat.</summary>
    GameObject Large(EventMissionStatusData mission)
    {
        var (about, reward) = (mission.missionData!, mission.Rewards.First());
        // The hat is only a first picture; the next line sets the one that belongs to the reward.
        var hat = Kit.Icon("Hat", "hat", 150);
        RewardManager.Instance.SetIconSprite(hat.Get<Image>(), reward);
        var card = Kit.Panel("Mission" + mission.id, Look.Banner, Hue.Violet, 24).Sized(0, 178).With(
            Kit.Panel("Picture", Look.Chosen, Hue.Gold, 24).At(Left, 14, 0, 150, 150).With(hat.At(Centre)),
            Kit.Text("Title", reward.GetRewardsDesc(false), Theme.Label.At(31).On(Hue.Violet), Left).BestFit().Wide(Top, -18, 42, 182, 22),
            Kit.Text("What", about.GetMissionDescribe(mission.count), Theme.Body.At(23).In(Colour.White), Left, wraps: true).Wide(Top, -60, 48, 182, 22));
        // The same corner holds a button, a tick or a bar, depending on the state. So the card has
        // a part named Bar only while the mission runs, which Dress has to allow for.
        if (mission.CanBeTaken)
            card.With(Kit.Button("Take", Hue.Green, "", style: Theme.Label).Term("festivalTake").At(BottomRight, -18, 14, 190, 60)
                .OnClick(() => Missions.Take(mission)));
        else if (mission.rewarded) card.With(Kit.Tick("Done", 58).At(BottomRight, -18, 12));
        else
            card.With(Kit.Bar("Bar", MissionRow.Share(mission.count, about.count), Hue.Gold, MissionRow.Tell(mission.count, about.count))
                .Wide(Bottom, 18, 36, 182, 22));
        Dress(card, large: true);
        return card;
    }

    /// <summary>The row that tells when new missions come, and offers a film that brings those of the day once more.</summary>
    GameObject Tomorrow()
    {
        // Null when the controller allows no more films or no video is ready; the row then tells
        // only the time.
        var film = Missions.CanWatchForMore && AdManager.Instance.IsVideoAdReady()
            ? FilmButton.Build("Film", style: Theme.Label.At(25)).Term("festivalMore").At(Right, -12, 0, 220, 70).OnClick(() => Missions.WatchForMore(Fill))
            : null;
        return Kit.Panel("Tomorrow", Look.Well, radius: 24).AsRow(88).With(
            Kit.Icon("Icon", "hourglass", 56).At(Left, 34),
            Kit.Text("Title", "", Theme.Head.At(24), Left).Term("festivalNewDay").Wide(Top, -12, 32, 118, 240),
            CountdownText.Build(static () => EventMissionManager.Instance.GetSecondsTillNextDay())
                .Set<Text>(static t => t.Align = Left).Wide(Bottom, 12, 28, 118, 240),
            film);
    }

    void Dress(GameObject card, bool large)
    {
        // A festival without registered data keeps the colours that the card was built with.
        if (GenericSeasonalEventRegistrySystem.Instance.GetGenericSeasonalEventData(specialEvent.eventId) is not { } data) return;
        var ground = card.Get<Graphic>();
        // Looked up with null checks, because not each card has these parts: a large card that is
        // finished, for instance, has no Bar.
        Graphic? fill = card.Find("Bar/Way/Fill")?.Get<Graphic>(), border = card.Find("Bar")?.Get<Graphic>(), reward = card.Find("Picture")?.Get<Graphic>();
        // Only the fields for one size are set. Those for the other stay as they were, so the flag
        // must match the card that is passed.
        card.Add<GenericSeasonalEventInjectableMissionItemUI>(item =>
        {
            // Text on a banner keeps its own colour.
            (item.missionText, item.progressSliderText) = (large ? null : card.Find("Title")!.Get<Text>(), card.Find("Bar/Text")?.Get<Text>());
            (item.progressSliderBorder, item.progressSliderFill) = (border, fill);
            if (large) (item.backgroundImageLargePanel, item.rewardBackgroundImageLarge) = (ground, reward);
            else (item.backgroundImageNormalPanel, item.rewardBackgroundImage) = (ground, reward);
        }).InjectGenericSeasonalData(data);
    }

    static GameObject Face(Sprite picture, float size) => Kit.Icon("Icon", "gift", size).Set<Image>(i => i.Sprite = picture);

    /// <summary>
    /// Tokens show the festival's icon, other rewards their own. If that is null, the gift stands
    /// in.
    /// </summary>
    Sprite IconOf(RewardInfo reward) => (reward.Type == RewardType.SpeicalPresent ? specialEvent.tokensCollectedIcon : reward.GetIcon()) ?? "gift";

    /// <summary>
    /// A mission's own picture comes first, but only if its name is not empty; then the token's
    /// icon, then the gift.
    /// </summary>
    Sprite PictureOf(EventMissionData about) =>
        about.typeData is { missionPropID: { Length: > 0 } picture } ? picture : specialEvent.tokensCollectedIcon ?? "gift";
}
