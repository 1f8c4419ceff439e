/*
 * Builds the cards for tracked, daily and boss missions, for the way back from a hunt, for the
 * ocean and for empty places. Line makes the common frame, and Card adds a picture, a text and a
 * bar or tick for tracked and daily missions. Each builder then attaches a page component, and
 * where that page has to change parts or react to buttons, the builder hands them over before it
 * returns the card.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The slim cards in the list of missions, which is shown while a ride is paused and below the results of a ride.</summary>
static class MissionPages
{
    public const float Height = 84, Width = 640;
    /// <summary>
    /// The widths depend on each other. The bar takes 156 and stands 16 from the edge, so BarRoom
    /// leaves a gap of 10 before the text. MapRoom is the width of the map button, and the picture
    /// ends at 10 + 66 = 76, while the text starts at 66 + 24 = 90.
    /// </summary>
    const float Inset = 4, Side = 66, BarRoom = 182, MapRoom = 54;

    /// <param name="isNew">True if the player sees the mission for the first time.</param>
    public static GameObject Tracked(MissionProgress progress, bool isNew)
    {
        var mission = progress.missionInstance!;
        var select = Kit.RoundButton("Select", Hue.Violet, "swap", 60).At(Right, -12).Hidden();
        // Its right edge is 178 from the card's, just left of the bar, and its left edge 232.
        // LeaveRoomForTheMap ends the text at 236, so the two don't touch.
        var move = Kit.RoundButton("MoveTo", Hue.Blue, "map", 54).At(Right, 4 - BarRoom).Hidden();
        // Both buttons start hidden, and the page receives them below. TellsBest changes nothing
        // on a completed card, which has a tick and no bar.
        var card = Card($"Mission{progress.slotIdx}", MissionPicture.WithStars(mission, Side), mission.localizedDesc,
            mission.Reached, mission.taskTarget, mission.status == MissionStatus.complete).TellsBest(mission.ShowsBest).With(select, move);
        if (isNew) card.And<Entrance>().With(Kit.Flag("", name: "New").Term("missionNew").At(TopRight, -44, 6, 82, 30));
        var page = card.Add<UIMissionViewGenericPage>(p => (p.slotIdx, p.selectButton, p.moveToButton, p.missionProgress) =
            (progress.slotIdx, select, move, progress));
        // The path relies on the names that Line and Card give: the panel "Card" inside the box,
        // and "Picture" inside that.
        page.npsMissionStar = npsMissionStar.AddTo(card.Find("Card/Picture")!);
        page.npsMissionStar?.Setup(mission.difficulty, mission.areaReq);
        move.OnClick(page, static p => p.UICallback_MoveToSelectedWorld());
        select.OnClick(page, static p => p.UICallback_OnSelected());
        return card;
    }

    /// <summary>Makes room for the button that leads to the mission's world, between the text and the bar.</summary>
    public static void LeaveRoomForTheMap(GameObject card, bool leaves) =>
        card.Find("Card/Text")!.FillAsRead(Side + 24, 6, leaves ? BarRoom + MapRoom : BarRoom, 6);

    public static GameObject Daily(DailyMissionData challenge)
    {
        var card = Card("Daily", MissionPicture.Build(challenge, Side), challenge.Description,
            DailyMissionManager.Instance.ProgressSoFar(challenge), challenge.missionTarget, challenge.IsFinish);
        npsMissionStar.AddTo(card.Find("Card/Picture")!)?.Setup(challenge.difficulty, Area.Savannah);
        // The page's slotIdx is the difficulty of the challenge here, not a place in a list.
        return card.And<UIDailyChallengeMissionViewPage>(p => p.slotIdx = challenge.difficulty);
    }

    /// <summary>
    /// A completed task gets a golden card with a tick. Otherwise the bar is capped: 12 of 10 shows
    /// as full with "10 / 10", and a target of 0 also counts as full.
    /// </summary>
    static GameObject Card(string name, GameObject face, string what, float progress, float target, bool done) => Line(name, done ? Hue.Gold : null,
        Kit.Panel("Picture", Look.Picture, done ? Hue.Gold : null).At(Left, 10, 0, Side, Side).With(face.At(Centre)),
        Kit.Text("Text", what, Theme.Head.At(22) with { Leading = 1.04f }, Left, wraps: true).Fill(Side + 24, 6, BarRoom, 6),
        done
            ? Kit.Tick("Done", 56).At(Right, -14)
            : Kit.Bar("Bar", MissionRow.Share(progress, target), Hue.Blue, MissionRow.Tell(progress, target)).At(Right, -16, 0, 156, 32));

    /// <summary>The card of a boss that waits. Its button starts the hunt at once, and is hidden during the hunt.</summary>
    public static GameObject Boss(MissionProgress progress, bool mayStart)
    {
        var mission = progress.missionInstance!;
        var ride = Kit.Button("BossRide", Hue.Violet, "", "boss").OnlyOnceSeen().Term("bossRide").At(Right, -12, 0, 156, 62);
        // Without the button the text may run to 20 from the edge instead of 182.
        ride.On = mayStart;
        var card = Line("Boss", Hue.Violet,
            Kit.Panel("Picture", Look.Picture, Hue.Violet).At(Left, 10, 0, Side, Side).With(MissionPicture.Build(mission, Side).At(Centre)),
            Kit.Text("Text", mission.localizedDescToGo, Theme.Head.At(22) with { Leading = 1.04f }, Left, wraps: true)
                .Fill(Side + 24, 6, mayStart ? BarRoom : 20, 6),
            ride);
        var page = card.Add<UIMissionViewBossPage>(p => (p.slotIdx, p.missionProgress) = (progress.slotIdx, progress));
        ride.OnClick(page, static _ => UIMissionViewBossPage.UICallback_OnStartBossMission());
        return card;
    }

    /// <summary>The card that leads from the hunt back to an ordinary ride.</summary>
    public static GameObject Return()
    {
        // With no world selected, the sentence gets an empty name.
        string world = WorldManager.Instance.GetSelectedWorld() is { } chosen ? Texts.Get("area" + chosen.area) : "";
        var leave = Kit.RoundButton("LeaveBoss", Hue.Pale, "right", 60).OnlyOnceSeen().At(Right, -12);
        var card = Line("Return", null, Kit.Icon("Picture", "flag", 60).At(Left, 14),
            Kit.Text("Text", Texts.Format("barDeactivateBossMission", world), Theme.Head.At(22), Left, wraps: true).Fill(88, 6, 90, 6), leave);
        var page = card.Add<UIMissionViewReturnPage>();
        // TransitionToNormalGame is passed on, not called here, so LeaveFor decides whether and
        // when it runs.
        leave.OnClick(page, static _ => GM.Instance.LeaveFor("dialogYes", GM.Instance.TransitionToNormalGame));
        return card;
    }

    /// <summary>The card of the next pearl. Its button leads home, where the pearl is used.</summary>
    public static GameObject Ocean(ZooAirshipUpgradeControllerOcean ship) => Line("Ocean", Hue.Teal,
        Kit.Icon("Picture", "submarine", 64).At(Left, 12),
        Kit.Text("Text", ship.CanImprove || ship.RemainingDistance < 1
            ? Texts.Get("oceanWorldNextUpgradeAvailable")
            : Texts.Format("oceanWorldNextUpgradeProgress", ship.RemainingDistance),
            Theme.Head.At(23), Left, wraps: true).Fill(88, 6, 90, 6),
        Kit.RoundButton("BringPearl", Hue.Pale, "home", 60).OnlyOnceSeen().At(Right, -12)
            .OnClick(static () => GM.Instance.TransitionGameToZoo())).And<UIMissionViewOceanPage>();

    /// <summary>The card of an empty place, with the time until it fills.</summary>
    public static GameObject Next()
    {
        var words = Kit.Text("Text", "", Theme.Head.At(23), Left, wraps: true).Fill(88, 6, 170, 6);
        // The film button, the waiting time and the back button share the right edge and would
        // overlap if shown together. None is hidden here; the page gets all three, along with the
        // empty text. The widest takes 146 + 12 = 158, so the text stops at 170.
        var film = FilmButton.Build("Film").Term("missionNow").At(Right, -12, 0, 146, 62);
        var cooldown = Kit.Panel("Wait", Look.Well, radius: 20).At(Right, -12, 0, 146, 56).With(Kit.Text("Time", "", Theme.Body.At(23)).Fill());
        var back = Kit.RoundButton("Back", Hue.Pale, "left", 60).At(Right, -12);
        var card = Line("Next", null, Kit.Icon("Picture", "hourglass", 56).At(Left, 16), words, film, cooldown, back);
        var page = card.Add<UIMissionViewNextPage>(p => (p.textTimer, p.buttonSkipActive, p.buttonCooldown, p.buttonCooldownTimer, p.buttonBack) =
            (words.Get<Text>(), film, cooldown, cooldown.Find("Time")!.Get<Text>(), back));
        film.OnClick(page, static p => p.UICallback_Invoke());
        // Both buttons call the same method, so the page itself has to tell what a press means.
        back.OnClick(page, static p => p.UICallback_Invoke());
        return card;
    }

    /// <summary>The card of another empty place after the next one.</summary>
    public static GameObject Waiting(int numberInQueue)
    {
        // Nothing stands on the right of this card, so the text needs a margin of only 20.
        var words = Kit.Text("Text", "", Theme.Head.At(23).In(Theme.QuietInk), Left, wraps: true).Fill(88, 6, 20, 6);
        return Line($"Waiting{numberInQueue}", null, Kit.Icon("Picture", "hourglass", 56).At(Left, 16), words)
            .And<UIMissionViewWaitingPage>(p => (p.textTimer, p.numberInQueue) = (words.Get<Text>()!, numberInQueue));
    }

    /// <summary>
    /// The box is 648 wide, and the inset of 4 on each side leaves the card its 640. In height, 84
    /// - 4 - 6 = 74 remain, enough for the picture of 66. Other code finds parts by the path
    /// "Card/...", so the panel's name must stay.
    /// </summary>
    static GameObject Line(string name, Hue? hue, params ReadOnlySpan<GameObject?> parts) =>
        Kit.Box(name).Sized(Width + 2 * Inset, Height).And<ReadsInOrder>()
            .With(Kit.Panel("Card", Look.Card, hue, 22).Fill(Inset, 4, Inset, 6).And<ReadsInOrder>().With(parts));
}
