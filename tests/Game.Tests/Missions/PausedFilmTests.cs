/*
 * Plays one story through the pause menu: a film fills the last free mission place, the ride goes
 * on, and after a second pause another film swaps that mission. Touch reaches the cards by their
 * paths, while tracker, rider and cooldowns are set directly to make the films possible. After
 * each touch that starts a film, PlayUntil waits for its effect on the tracker.
 */
using Game.Tests.Road;

namespace Game.Tests.Missions;

/// <summary>Uses the lists over a paused run by touches only.</summary>
public sealed class PausedFilmTests : RoadGame
{
    const string View = "MissionGame/GameView/", Film = View + "MissionList/Content/Next/Card/Film";

    static MissionControllerBase Tracker => MissionManager.Instance.GetActiveMissionController()!;

    /// <summary>Waits before the pause and after it, because the menu does not react before its cards are open.</summary>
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
        // Two missions leave one of the three places free, so the first film is what makes the
        // tracker full.
        foreach (int id in (int[])[2010, 2040]) Tracker.TrackMission(id, false);
        Ride();
        // The ride must not end between the two pauses.
        Rider.startImmunityTimer = float.MaxValue;
        Pause();
        Touch(Film);
        Touch(Film);
        PlayUntil(static () => Tracker.IsTrackingFull, atMost: 15);
        // The next film can start only when the first has left the screen and another one is
        // ready.
        PlayUntil(static () => Scene.First<VideoScreen>() is null && AdManager.Instance.IsVideoAdReady(), atMost: 15);

        (Tracker.runsSinceLastNewMission.Value, MissionManager.Instance.missionAdCooldown) = (4, 0);
        UIControllerManager.Instance.UpdateBackButton();
        PlayUntil(static () => State.gameState == GameState.Game, atMost: 5);
        Pause();
        Touch(Film);
        Touch(View + "Headings/TodayHeading");
        Touch(View + "Headings/MissionsHeading");
        Frames(30);
        // The id is remembered before the touch, because the swap shows only as another id in the
        // same place; the count stays at three.
        int unwanted = Tracker.GetMissionProgress(2)!.missionInstance!.id;
        Touch(View + "MissionList/Content/Mission2/Select");
        PlayUntil(() => Tracker.GetMissionProgress(2)!.missionInstance!.id != unwanted, atMost: 15);
        Assert.Equal((GameState.Paused, 3, 3), (State.gameState, Tracker.TrackedMissionCount, Hud.missionGame!.missionListPages[0].Pages.Count));
        NothingWentWrong();
    }
}
