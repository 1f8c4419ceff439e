/*
 * Opens the weekend's bonus window in a small zoo, once for each chosen bonus and language. Visit
 * loads a made-up record and then presses the home button that this record brings up.
 */
namespace Trovano;

/// <summary>The window about the weekend's bonus.</summary>
sealed class WeekScenes : GameScenes
{
    [Scene] void Coins() => Visit(10002, 50, "en");
    [Scene] void Cruises() => Visit(10003, 50, "en");
    [Scene] void CruisesGerman() => Visit(10003, 50, "de");
    [Scene] void RareAnimalsArabic() => Visit(10004, 100, "ar");

    void Visit(int bonus, int percentage, string language)
    {
        Texts.Language = language;
        OpenSmallZoo();
        OnBoard(
            (2, () =>
            {
                var now = Time.Calendar + Time.LocalOffset;
                // The record is read by the player's own clock, so the local offset is added
                // above. Running from yesterday to the day after tomorrow, it is open now.
                WeeklyEventManager.Instance.Load(Json.Fill<WeeklyOnlineData>(
                    $$"""{ "open": "on", "buff_id": {{bonus}}, "percentage": {{percentage}}, "start_time": "{{now.AddDays(-1):yyyyMMddHH}}", "end_time": "{{now.AddDays(2):yyyyMMddHH}}" }"""));
            }),
            (0.2f, static () => HomeButtons.All.Single(static button => button.Name == "Buff").Click()));
        Seconds = 11;
    }
}
