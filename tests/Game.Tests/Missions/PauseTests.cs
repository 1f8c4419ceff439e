/*
 * Checks what the mission lists show in the pause panel and in the zoo: which list is unfolded, in
 * which language, how long free places still wait, and when the airship's note appears. The tests
 * arrange missions and growth through the helpers of the base class, then drive the UI and read
 * its texts and visibility. For the pause panel the order counts: the game state becomes Paused
 * and the panel is told of it before it is shown.
 */
namespace Game.Tests.Missions;

public sealed class PauseTests : MissionGame
{
    static UIMissionGame Panel => UIController.Instance.missionGame!;
    /// <summary>
    /// One flag for each list in the order of the pages: missions first, then the challenges of the
    /// day.
    /// </summary>
    static bool[] Unfolded => [.. Panel.missionListPages.Select(static list => list.pageLayout.Shown)];

    [Fact]
    public void There_is_room_for_the_missions_or_for_the_challenges_of_the_day()
    {
        Track("7,7,100,0,1");
        GM.Instance.SetGameState(GameState.Paused);
        Panel.OnGameTransition();
        Panel.Show(isPaused: true);
        Assert.Equal([1, 3], Panel.missionListPages.Select(static list => list.Pages.Count));
        Assert.Equal([true, false], Unfolded);
        Panel.missionViewDropdowns[1].ToggleDropdown();
        Assert.Equal([false, true], Unfolded);
        // Folding the open list does not unfold the other, so both may be closed at once.
        Panel.missionViewDropdowns[1].ToggleDropdown();
        Assert.Equal([false, false], Unfolded);
        Missions.AdSuccessNewMission(isAdTrigger: true);
        Assert.Equal([2, 3], Panel.missionListPages.Select(static list => list.Pages.Count));
        Panel.Hide();

        // If there are no missions, the other list is open.
        Tracker.Debug_ForceCompleteMissions(0);
        // The panel was hidden before the missions were completed, because the choice of the open
        // list is tested at the moment of showing.
        Panel.Show(isPaused: true);
        Assert.Equal([false, true], Unfolded);
        NothingWentWrong();
    }

    [Fact]
    public void A_language_that_is_chosen_there_is_that_of_the_missions_too()
    {
        var mission = Track("7,7,100,0,1").missionInstance!;
        GM.Instance.SetGameState(GameState.Paused);
        Panel.OnGameTransition();
        Panel.Show(isPaused: true);
        string before = Words();
        SettingsManager.Instance.SetLanguageCode("de");
        // The second value makes sure that the text has changed at all; without it, a switch of
        // language without effect would pass too.
        Assert.Equal((mission.localizedDesc, false), (Words(), Words() == before));

        // The longest text on the page is taken for the description, as the other labels are
        // shorter.
        static string Words() => Panel.missionListPages[0].Pages[0].Object.All<Text>().MaxBy(static text => text.Value.Length)!.Value;
    }

    /// <summary>When a mission comes, by a film or by itself, the other places move up.</summary>
    [Fact]
    public void Every_free_place_tells_when_its_mission_comes()
    {
        Missions.earlyGameReducedCooldownMissions = [new(16, 180)];
        Grow(5);
        Tracker.missionCount.Value = 9;
        EventTimer.Instance.StartEventTimer("missionTimer_REGULAR", 30);
        var list = Scene.Add(new GameObject("list"));
        var view = list.Add<UIMissionView>(v => (v.pageLayout, v.enabledPages, v.viewLocation) =
            (list, UIMissionView.EnabledPages.GENERIC_PROGRESS | UIMissionView.EnabledPages.GENERIC_TIMER,
                UIMissionView.MissionViewLocations.settingsMenuView));
        view.RefreshUI();
        Frames(2);
        // No mission is tracked yet, so three places wait, each three minutes (180 seconds) after
        // the one before.
        Assert.Equal(["Next mission in 2m", "Another one in 5m", "Another one in 8m"], Waits());
        Missions.AdSuccessNewMission(isAdTrigger: true);
        Frames(30 * 60);
        Assert.Equal(["Next mission in 2m", "Another one in 5m"], Waits());
        Pass(TimeSpan.FromMinutes(3));
        Frames(30 * 60);
        // One mission came by the film and one by the passing of time, which leaves one of the
        // three places waiting.
        Assert.Equal(2, Tracker.TrackedMissionCount);
        Assert.Equal(["Next mission in 2m"], Waits());
        NothingWentWrong();

        // Cuts off the last word, so that the comparison ends with the minutes. A text without a
        // space would throw here.
        string[] Waits() => [.. view.Pages.Where(static page => page is UIMissionViewNextPage or UIMissionViewWaitingPage)
            .Select(static page => page.Object.GetInChildren<Text>()!.Value)
            .Select(static words => words[..words.LastIndexOf(' ')])];
    }

    [Fact]
    public void Whoever_comes_home_hears_how_many_missions_the_airship_waits_for()
    {
        var zoo = UIController.Instance.missionZoo!;
        // The levels are visited in ascending order while the assertion enumerates them, so growth
        // only ever goes up. Of these five, only level 3 has a note.
        Assert.Equal(["", "", "", "Complete 4 missions", ""], Enumerable.Range(0, 5).Select(level =>
        {
            Grow(level);
            UIController.Instance.ShowZooMissions();
            return zoo.note.On ? zoo.words.Value : "";
        }));
    }

    [Fact]
    public void The_note_of_the_missions_goes_with_the_bar_and_stays_behind_on_a_journey()
    {
        var (hud, note) = (UIController.Instance, UIController.Instance.missionZoo!.note);
        Grow(3);
        hud.ShowZooMissions();
        PlayUntil(() => note.Shown, atMost: 1);
        hud.HideZooUI();
        Frames(2);
        Assert.False(note.Shown);
        // The note must return with the bar alone, without a second call of ShowZooMissions.
        hud.ShowZooUI();
        Frames(2);
        Assert.True(note.Shown);

        bool arrived = false;
        GM.Instance.TransitionZooToZoo(ZooAirshipType.OCEAN, () => arrived = true);
        PlayUntil(() => arrived, atMost: 30);
        // After the journey the note itself must be off, which is more than being hidden along
        // with the bar.
        Assert.Equal(("UI_zooOpen", false), (HudState(), note.On));
        NothingWentWrong();
    }
}
