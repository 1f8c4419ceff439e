namespace Trovano;

/// <summary>The server hands the names of its gifts on as they are written.</summary>
static class CheckInChecks
{
    [ContentCheck("Publisher/Server/CheckIn.json")]
    static void Check(string path)
    {
        var calendar = Content.Read<ContentPart>(path);
        foreach (string reward in calendar.Read<string[]>("days", [])) RewardChecks.Require(reward, calendar);
    }
}
