/*
 * Shows the challenge page with goals made up for each scene. Visit writes them into a record
 * whose challenge is running now, loads it into MediumEventsManager, moves the goals forward and
 * then runs the scene's last step. Without a step of its own, a scene just opens the page.
 */
namespace Trovano;

/// <summary>The goals of a challenge: both kinds of weeks, with goals half done and reached.</summary>
sealed class ChallengeScenes : GameScenes
{
    /// <summary>
    /// These are pieces of a JSON list without its brackets, so they can be joined with commas;
    /// Visit adds the brackets.
    /// </summary>
    const string Far = """{ "event": "run&30000", "rewards": "rewardcoinx5" }, { "event": "tame&3", "rewards": "badgex5" }, { "event": "spend&pile_coins", "rewards": "diamondx15" }""",
        Babies = """{ "event": "ride&150", "rewards": "rewardcoinx5" }, { "event": "breed&1", "rewards": "diamondx15" }, { "event": "video&3", "rewards": "badgex5" }""",
        All = Far + "," + Babies + """, { "event": "spend&1000", "rewards": "hat_crown|badgex5&diamondx5&rewardcoin" }""";

    [Scene] void Friends() => Visit(Far, "en");
    [Scene] void FriendsGerman() => Visit(Far, "de");
    [Scene] void BabiesArabic() => Visit(Babies, "ar");
    [Scene] void BabiesFrench() => Visit(Babies, "fr");
    [Scene] void Everything() => Visit(All, "en");
    [Scene] void Wide() => Visit(All, "de", size: (1600, 900));
    /// <summary>
    /// Unpaid goals are sorted by their numbers, so the last one here is the ride goal of 150,
    /// which Visit has already completed. DoReward would ignore an unfinished goal.
    /// </summary>
    [Scene] void Taken() => Visit(Babies, "en", static () => MediumEventsManager.Instance.DoReward(MediumEventsManager.Instance.Events[^1]));
    [Scene] void InTheHub() => Visit(Far, "en", static () => Scene.First<HomeBoard>()!.hub.OnButtonClick());

    void Visit(string goals, string language, Action? then = null, (int, int)? size = null)
    {
        Texts.Language = language;
        OpenSmallZoo();
        OnBoard(
            (2, () =>
            {
                // The challenge runs from yesterday to the day after tomorrow, so it is open
                // whenever the scene is shown.
                var (now, challenge) = (Time.Calendar + Time.LocalOffset, MediumEventsManager.Instance);
                challenge.Load(Json.Fill<OnlineMediumEventsData>($$"""{ "open": "on", "start_time": "{{now.AddDays(-1):yyyyMMddHH}}", "end_time": "{{now.AddDays(2):yyyyMMddHH}}", "events": [{{goals}}] }"""));
                // Progress stops at the goal: 150 is reached, while 30000 stands at 12,345. Goals
                // for babies and coins get no progress here, so the page also has untouched rows.
                foreach (var goal in challenge.Events)
                    if (goal.EventsType is not (MediumEventsType.Breed or MediumEventsType.Coin)) goal.UpdateEventProgress(12_345);
            }),
            (0.2f, then ?? (static () => MediumEventsManager.Instance.Show())));
        (Size, Seconds) = (size ?? (720, 1280), 11);
    }
}
