/*
 * Checks that a player's own best ride comes back to him as a ghost with a label instead of his
 * name. Three results are sent for one track and lane without riding, each made from a downloaded
 * rival's record. Matching is then repeated until it gives that track with the player on another
 * lane, and the ghost on the old lane is read.
 */
namespace Game.Tests.Pvp;

public class OwnGhostTests : RacingGame
{
    /// <summary>In every fourth race on a known track the player meets his own best ride.</summary>
    [Fact]
    public void Who_meets_his_own_best_ride_reads_whose_it_is()
    {
        const int lane = 0;
        EnterTheZoo("late");
        LogIn();
        Data.InitPVPMatch();
        var track = Races.activeSceneData!;
        PVPRecordData? ride = null;
        // Three finished races make the next one the fourth, in which his own ride is due.
        for (int race = 0; race < 3; race++)
        {
            bool isSent = false;
            PVPResponseGetRaceRivals? rivals = null;
            Races.net.GetRaceRivals(track.name, lane, reply => rivals = reply);
            PlayUntil(() => rivals is not null, atMost: 5);
            Races.net.DownloadRaceData(rivals!.rivalList![0], record => ride = record);
            PlayUntil(() => ride is not null, atMost: 5);
            // Time passes between asking for rivals and sending the result, as it would in a real
            // race.
            Pass(TimeSpan.FromMinutes(5));
            (ride!.playerName, ride.trackIndex, ride.rank) = ("[en]Hanna Berg", lane, 1);
            Races.net.GetRaceResult(Races.seasonData.id, ride, _ => isSent = true);
            PlayUntil(() => isSent, atMost: 5);
        }

        // Track and lane are random, and two riders never share a lane.
        do Races.StartMatching();
        while (Races.activeSceneData != track || Races.track == lane);
        PlayUntil(static () => Races.playback!.GetRecordsCount() == 3, atMost: 10);
        // Single also demands that exactly one of the three ghosts rides on that lane.
        Assert.Equal("Your best ride", Enumerable.Range(0, 3)
            .Select(static i => Races.playback!.GetRecord(i)!).Single(static ghost => ghost.trackIndex == lane).playerName);
        NothingWentWrong();
    }
}
