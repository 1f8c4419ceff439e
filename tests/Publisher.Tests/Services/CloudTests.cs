/*
 * Saves and loads cloud files through the publisher and reads the error codes: 1001 before the
 * login, 1005 for a file that is not there.
 */
namespace Publisher.Tests.Services;

public class CloudTests
{
    [Fact]
    public void Files_belong_to_the_player_and_survive_a_restart()
    {
        using var computer = new Computer();
        Assert.Equal((0, 1001), Read(computer, "GameData.dat"));

        computer.Publisher.Accounts.Login(computer.Game);
        Assert.Equal((0, 1005), Read(computer, "GameData.dat"));

        // A name may climb out of folders or hold letters beyond ASCII, and must still lead back
        // to its own text.
        string picture = "../../../selfie of Zoë.jpg";
        foreach (string name in (string[])["GameData.dat", picture]) computer.Publisher.Cloud.Save(name, "text of " + name, computer.Game);
        computer.Restart();
        Assert.Equal("text of " + picture, computer.Answer(p => p.Cloud.Load(picture, computer.Game))["saveValue"]!.ToString());

        // Saving an empty text amounts to deleting: the next load finds no file.
        computer.Publisher.Cloud.Save("GameData.dat", "", computer.Game);
        Assert.Equal((0, 1005), Read(computer, "GameData.dat"));
    }

    static (int Code, int Error) Read(Computer computer, string name)
    {
        computer.Pass(1);
        var answer = computer.Answer(publisher => publisher.Cloud.Load(name, computer.Game));
        return ((int)answer["code"]!, (int)answer["error"]!["code"]!);
    }
}
