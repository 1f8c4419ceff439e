/*
 * Lets a race happen for the server alone: it asks for rivals, lets the time of a race go by and
 * uploads a result.
 */
namespace Game.Tests.Pvp;

/// <summary>Simulates races: only their beginning and end are sent to the server.</summary>
static class Paper
{
    public static void Race()
    {
        const float seconds = 180;
        string track = PVPSceneData.ReadAll()[0].name;
        var races = PVPManager.Instance;
        Wait(done => races.net.GetRaceRivals(track, 0, rivals => done(rivals is not null)));
        // One single frame of 180 seconds stands for the whole ride.
        Loop.Frame(seconds);
        Wait(done => races.net.UploadRaceResult(races.seasonData.id, new() { sceneName = track, rank = 1, totalPlayers = 4, distance = 5000 }, "", done));
    }

    static void Wait(Action<Action<bool>> ask)
    {
        const int most = 300;
        bool? answer = null;
        ask(done => answer = done);
        for (int frame = 0; answer is null && frame < most; frame++) Loop.Frame();
        // Null fails here just as false does, so silence for 300 frames counts as a refusal.
        Assert.True(answer);
    }
}
