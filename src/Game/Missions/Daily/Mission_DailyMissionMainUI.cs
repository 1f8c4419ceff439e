/*
 * Builds the window with its two tabs and fills the page of missions. Build stores the tabs and
 * the containers for rows in fields, which the refresh methods need. OnEnable subscribes to new
 * missions and fills both pages, and OnDisable ends the subscription. RefreshUIMission takes the
 * active controller and replaces all rows, where the status of a mission decides between a button
 * to claim and one to go. The page of challenges uses the same tabView and dailyItems, and lends
 * its Celebrate to the claims made here.
 */
using static Engine.Anchor;
using Names = Trovano.ThinkingDataMissionDailyMissionConstants;

namespace Trovano;

/// <summary>The screen of all goals: one page has the missions of the airship, and the other the challenges of the day.</summary>
public sealed partial class Mission_DailyMissionMainUI : WindowScreen
{
    /// <summary>With less room than this the animal is hidden, because it would look lost.</summary>
    const float LowestSteed = 230;

    /// <summary>
    /// Build sets these fields. Before that they are null in spite of their types.
    /// </summary>
    internal GameObject missionItemParent = null!;
    GameObject dailyItems = null!, missionTab = null!;
    TabView tabView = null!;
    Film steed = null!;

    [Template("Ostrix/Prefabs/UI/Mission_DailyMission/Mission_DailyMission_MainUI")]
    static GameObject Build() => Book<Mission_DailyMissionMainUI>("homeMissions", Hue.Green, [Purse.Coins], static screen =>
    {
        // The order matters: tab 0 has the missions and tab 1 the challenges. The indexes below,
        // ShowToday and RefreshUIMission rely on it.
        var tabs = Pages.Tabs(
            ("missionsTab", Pages.Sheet("Missions", Pages.Spread(8, left: [1, 2],
                Rows().And<FitSize>().Is(out screen.missionItemParent), Steed().Is(out screen.steed), Ride(screen)).Fill(16, 18, 16, 14)), null),
            ("missionsDaily", Pages.Sheet("Daily", Kit.Box("Room").Fill(16, 18, 16, 16).With(
                Rows().Wide(Top, 0, 0).And<FitSize>().And<Magnified>().Is(out screen.dailyItems))),
                Marks.Count(static () => DailyMissionManager.Instance.dataController.ToClaim)));
        screen.tabView = tabs.GetInChildren<TabView>(hidden: true)!;
        screen.missionTab = screen.tabView._tabList[0]!.Object;
        screen.tabView._tabList[0]!._tabButton!.Click.Add(static () => Report.Event(Names.EVENTID, (Names.EVENTKEY_DAILY_VIEW, Names.EVENTVALUE_VIEW)));
        screen.tabView._tabList[1]!._tabButton!.Click.Add(static () => Report.Event(Names.EVENTID, (Names.EVENTKEY_CHALLENGE_VIEW, Names.EVENTVALUE_VIEW)));
        return [tabs];
    }, isWide: true);

    /// <summary>The player's animal, below the missions. It takes the room that they leave, so that the page is never empty.</summary>
    static GameObject Steed()
    {
        const float largest = 620;
        // Without a starting animal the kind and the id both fall back to a zebra.
        return Film.Of("Steed", largest, static () => AnimalLook.Build(ZooManager.Instance.GetStartingAnimal() is { } steed ? steed.genusName.Name : "zebra",
            ZooManager.Instance.GetStartingAnimal()?.id ?? "zebra0"), static f => (f.Podium, f.TurnedDegrees) = (Hue.Green, 212))
            .Sized(0, 0);
    }

    /// <summary>The button that starts a ride.</summary>
    static GameObject Ride(Mission_DailyMissionMainUI screen) =>
        Kit.Button("Ride", Hue.Green, "", "play", style: Theme.Big).Term("play").Main().Sized(330, 100).OnClick(screen, static s => s.Ride());

    void Ride()
    {
        // The window closes in either case, but a ride only starts from the zoo.
        Close();
        if (IsInTheZoo) UIController.Instance.zoo?.StartGame();
    }

    static GameObject Rows() => Kit.Column("Rows", 12).Set<Column>(static c => c.Narrowest = Pages.NarrowestRow);

    static bool IsInTheZoo => GM.Instance.gameState == GameState.Zoo;
    static MissionManager Missions => MissionManager.Instance;

    public override void OnEnable()
    {
        // Has to be paired with the removal in OnDisable. Otherwise a window that was opened twice
        // would refresh twice for one new mission.
        Missions.OnAdSuccessNewMission += ShowNewMission;
        RefreshUIMission();
        RefreshUI();
    }

    public override void OnDisable()
    {
        // Existing can be null, and then there is nothing to unsubscribe from.
        if (MissionManager.Existing is { } missions) missions.OnAdSuccessNewMission -= ShowNewMission;
    }

    void ShowNewMission(MissionProgress progress) => RefreshUIMission();

    /// <summary>The ocean's ship has no missions, so it only shows the challenges.</summary>
    public void RefreshUIMission()
    {
        var missions = Missions.GetActiveMissionController();
        // Comes before the rows are built, because they are made from the tracked missions.
        missions?.TrackRefreshMissions();
        // This is false without a controller too, so MissionItems never gets null.
        bool has = missions is { airshipOwnerType: not ZooAirshipType.OCEAN };
        missionTab.On = has;
        // The page of a tab that is switched off must not stay open.
        if (!has) tabView.SwitchTo(1);
        missionItemParent.Refill(has ? MissionItems(missions!) : []);
    }

    /// <summary>
    /// Checked in each frame, because the height changes with the room that the rows leave. At 230
    /// the animal shows, just below it does not.
    /// </summary>
    public override void OnUpdate() => steed.Enabled = steed.Rect.Height >= LowestSteed;

    IEnumerable<GameObject> MissionItems(MissionControllerBase missions)
    {
        if (Effects() is { } effects) yield return effects;
        // The highest slot comes first. Slots that are empty or complete themselves give no row. A
        // mission with the status complete in a slot that is not yet complete gets the row with
        // the claim.
        foreach (var slot in missions.trackedMissions.OrderByDescending(static slot => slot.slotIdx))
            if (slot.missionInstance is { } mission && !slot.IsComplete)
                yield return mission.status == MissionStatus.complete ? Done(slot, mission) : Item(mission);
        if (MuleItem(missions) is { } mule) yield return mule;
        foreach (var place in FreePlaces())
        {
            place.Find("Card")!.Fill();
            yield return place.Sized(0, MissionPages.Height);
        }
        if (missions.TrackedMissionCount == 0) yield return Note("star", missions.WordsForNone);
    }

    /// <summary>The list of all effects that help the player now. Null if there are none.</summary>
    static GameObject? Effects()
    {
        var list = Resources.Build("Ostrix/Prefabs/UI/Buff/BuffListUI")!;
        list.Get<BuffListUI>()!.RefreshSubscribeEffect();
        return list.ChildCount > 0 ? list : null;
    }

    /// <summary>The card of the mule, which ends the waiting for missions. It leads to the shop. Null if she would be of no use.</summary>
    static GameObject? MuleItem(MissionControllerBase missions)
    {
        var economy = EconomyManager.Instance;
        // One of these is enough to leave her out: being away from the zoo, another ship, three or
        // more tracked missions, no waiting for missions, or the purchase of RemoveAllAds.
        if (!IsInTheZoo || missions.airshipOwnerType != ZooAirshipType.REGULAR || missions.TrackedMissionCount > 2
            || economy.WaitsForNoMission || economy.GetProductPurchased(EconomyProductId.RemoveAllAds)) return null;
        var row = Kit.ListRow("Mule", "missions", Texts.Get("EpicAnimal_MissionMuleExt_Desc"), height: 116);
        row.Find("Picture/Icon")!.Get<Image>()!.Sprite = ShopItemData.Of("iap_mission_mule")?.Picture;
        row.Find("Title")!.Fill(110, 20, 108, 20);
        return row.With(Kit.RoundButton("Go", Hue.Violet, "shop", 74).At(Right, -18).OnClick(static () =>
        {
            DailyMissionManager.Instance.HideMain();
            // The shop gets ShowMainUI as the way back to this window.
            UIController.Instance.ShowShopFrom(DailyMissionManager.Instance.ShowMainUI, ShopUI.PageTarget.Animals);
        }));
    }

    /// <summary>A mission that was completed without a ride, by a gift or a purchase, is paid here.</summary>
    GameObject Done(MissionProgress slot, Mission mission)
    {
        var (reward, icon) = PayOf(mission);
        var claim = Kit.Button("Claim", Hue.Green, reward, icon, style: Theme.Label.At(28));
        // The target is passed as the reached amount too, so the bar is full.
        return MissionRow.Build($"Mission{mission.id}", MissionPicture.WithStars(mission, 114),
            mission.localizedDesc, mission.taskTarget, mission.taskTarget, Hue.Gold,
            Kit.Box("Right").With(claim.At(Centre, 0, 0, 150, 88).OnClick(() => Claim(slot, claim))));
    }

    void Claim(MissionProgress slot, GameObject from)
    {
        // The old row stays while the coins fly, so the status is checked again at each press.
        if (slot.missionInstance is not { status: MissionStatus.complete }) return;
        Missions.RewardMission(slot.slotIdx, resolveRewards: true);
        Missions.PostMissionRewards();
        Celebrate(from, RefreshUIMission);
    }

    /// <summary>Missions of the ship among the stars bring it a level instead of coins.</summary>
    static (string Words, string Icon) PayOf(Mission mission) =>
        Missions.GetActiveMissionController() is { airshipOwnerType: ZooAirshipType.SPACE } ? ("", "rocket") : ($"{mission.missionValue:N0}", "coin");

    static GameObject Item(Mission mission)
    {
        var (reward, icon) = PayOf(mission);
        // Away from the zoo there is no button, and PayAndGo gets null for it.
        var go = IsInTheZoo
            ? Kit.RoundButton("Go", mission.isBossMission ? Hue.Violet : Hue.Blue, mission.isBossMission ? "boss" : "play", 66).OnClick(() => Go(mission))
            : null;
        return MissionRow.Build($"Mission{mission.id}", mission.isBossMission ? MissionPicture.Build(mission, 114) : MissionPicture.WithStars(mission, 114),
            mission.localizedDesc, mission.Reached, mission.taskTarget, null, MissionRow.PayAndGo(Pages.Reward(icon, reward, 76), go))
            .TellsBest(mission.ShowsBest);
    }

    static void Go(Mission mission)
    {
        DailyMissionManager.Instance.HideMain();
        // Boss missions have a start of their own. The others go by their area, and for None or
        // Tutorial GoToEvent_Mission reports the event but starts no ride.
        if (mission.isBossMission) UIMissionViewBossPage.UICallback_OnStartBossMission();
        else DailyMissionManager.Instance.GoToEvent_Mission(mission.areaReq);
    }

    /// <summary>The empty places: when the next missions come, and a film that brings the first of them sooner.</summary>
    static IEnumerable<GameObject> FreePlaces()
    {
        if (!UIMissionViewNextPage.IsOneOnItsWay) yield break;
        // An iterator runs only when its rows are taken, so this is reported at each filling of
        // the page in which a mission is on its way.
        Report.Event(Names.EVENTID, (Names.EVENTKEY_REFRESH, Names.EVENTVALUE_REFRESH));
        var next = MissionPages.Next();
        next.Get<UIMissionViewNextPage>()!.SetViewState(UIMissionViewNextPage.StateOfFilm());
        yield return next;
        // The count starts at 1 because the next place was returned above. Two places behind it
        // would give the rows 1 and 2.
        for (int i = 1; i <= UIMissionViewWaitingPage.PlacesBehindTheNext; i++) yield return MissionPages.Waiting(i);
    }

    static GameObject Note(string icon, string words) => Kit.Panel("Note", Look.Well, radius: 24).AsRow(100).With(
        Kit.Icon("Icon", icon, 60).At(Left, 30), Kit.Text("Text", words, Theme.Body.At(23), Left, wraps: true).Fill(112, 8, 20, 8));
}
