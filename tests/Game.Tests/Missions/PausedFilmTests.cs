using Game.Tests.Road;

namespace Game.Tests.Missions;

/// <summary>By touches on the lists that lie over a run that stands still.</summary>
public sealed class PausedFilmTests : RoadGame
{
    const string View = "MissionGame/GameView/", Film = View + "MissionList/Content/Next/Card/Film";

    static MissionControllerBase Tracker => MissionManager.Instance.GetActiveMissionController()!;

    /// <summary>The finger rests before the menu takes touches, and the cards spring open.</summary>
    static void Pause()
    {
        Frames(30);
        State.Pause();
        Frames(60);
    }

    [Fact]
    public void A_film_brings_a_mission_and_another_one_swaps_it_although_the_lists_are_folded_in_between()
    {
        OpenTheZoo("late");
        AnswerGreetings();
        KnowMissions();
        OfferVideos();
        Tracker.trackedMissions.Clear();
        foreach (int id in (int[])[2010, 2040]) Tracker.TrackMission(id, false);
        Ride();
        // What would end the ride between the two pauses is not asked here.
        Rider.startImmunityTimer = float.MaxValue;
        Pause();
        Touch(Film);
        Touch(Film);
        PlayUntil(static () => Tracker.IsTrackingFull, atMost: 15);
        PlayUntil(static () => Scene.First<VideoScreen>() is null && AdManager.Instance.IsVideoAdReady(), atMost: 15);

        (Tracker.runsSinceLastNewMission.Value, MissionManager.Instance.missionAdCooldown) = (4, 0);
        UIControllerManager.Instance.UpdateBackButton();
        PlayUntil(static () => State.gameState == GameState.Game, atMost: 5);
        Pause();
        Touch(Film);
        Touch(View + "Headings/TodayHeading");
        Touch(View + "Headings/MissionsHeading");
        Frames(30);
        int unwanted = Tracker.GetMissionProgress(2)!.missionInstance!.id;
        Touch(View + "MissionList/Content/Mission2/Select");
        PlayUntil(() => Tracker.GetMissionProgress(2)!.missionInstance!.id != unwanted, atMost: 15);
        Assert.Equal((GameState.Paused, 3, 3), (State.gameState, Tracker.TrackedMissionCount, Hud.missionGame!.missionListPages[0].Pages.Count));
        NothingWentWrong();
    }
}
