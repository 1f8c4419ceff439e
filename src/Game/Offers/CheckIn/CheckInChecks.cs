namespace Trovano;

/// <summary>Checks the gifts of the server's calendar, which hands on their names just as they are written.</summary>
static class CheckInChecks
{
    [ContentCheck("Publisher/Server/CheckIn.json")]
    static void Check(string path)
    {
        var calendar = Content.Read<ContentPart>(path);
        foreach (string reward in calendar.Read<string[]>("days", [])) RewardChecks.Require(reward, calendar);
    }
}
