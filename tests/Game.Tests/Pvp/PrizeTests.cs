/*
 * Rebuilds a crash between server and game: the prize is marked as taken, but the game's own save
 * knows nothing of it. The folder is copied before each frame until the prize arrives, which
 * leaves the state of one frame earlier. The newer server data is laid over that copy, and the
 * game starts from the mixture. The prize must then arrive at the first start and not again at the
 * second.
 */
namespace Game.Tests.Pvp;

/// <summary>The server marks a prize as taken, and the game ends before it receives the answer.</summary>
public sealed class PrizeTests : Offers.DaysGame
{
    const int Needed = 100, Won = 3;

    static PVPManager Races => PVPManager.Instance;
    static int Levels => UnlockAreaManager.Instance.GetUnlockPointNum();

    [Theory]
    [InlineData(0), InlineData(31)]
    public void It_arrives_once_with_the_next_start(int daysLater)
    {
        Come(FirstDay);
        AnswerGreetings();
        LogIn();
        while (Races.userData.bestScore < Needed) Paper.Race();
        int before = Levels;
        string atTheEnd = NewFolder();
        Races.TakeRank(new() { needScore = Needed, rewards = $"unlock_pointx{Won}" }, static _ => { });
        // The copy comes before the frame, so when the loop ends it does not contain the raised
        // number of levels.
        while (Levels == before)
        {
            Files.Flush();
            Copy(folder, atTheEnd);
            Loop.Frame();
        }
        // The server's data was saved, but not the game's.
        string server = Path.Combine("publisher", "server");
        Copy(Path.Combine(folder, server), Path.Combine(atTheEnd, server));
        Leave();
        // Makes sure that the crash is real: the score must stand behind the word "claimed" in the
        // only race file of the server.
        Assert.Contains($"{Needed}", File.ReadAllText(Assert.Single(Directory.GetFiles(Path.Combine(atTheEnd, server, "races")))).Split("claimed")[1]);
        Copy(atTheEnd, folder);

        // The first start has to bring the three levels, the second must leave the sum unchanged.
        foreach (int start in (int[])[0, 1])
        {
            Come(FirstDay.AddDays(daysLater + start));
            PlayUntil(Races.IsEnable, atMost: 10);
            PlayUntil(() => !CloseOne() && Levels == before + Won, atMost: 20);
            AnswerGreetings();
            Assert.Equal(before + Won, Levels);
            Leave();
        }
    }

    static void LogIn()
    {
        // A player who has won something has already finished the guide.
        Races.data.TutorialStep = 2;
        Races.data.CreateID();
        Races.GetSeasonConfig(null);
        PlayUntil(Races.IsEnable, atMost: 5);
    }

    static void Copy(string from, string to)
    {
        // The server's pending writes must be on the disk first, or the copy would lack them.
        Publisher.Disk.Flush();
        CopyFolder(from, to);
    }
}
