namespace Game.Tests.Online;

/// <summary>
/// Two folders stand for two computers. The data of the publisher's cloud is copied from one to the other, because a real cloud would be the same for
/// both.
/// </summary>
public abstract class TwoFolders : FreshGame
{
    protected readonly string here = NewFolder(), there = NewFolder();

    protected static void CarryTheCloud(string from, string to)
    {
        (from, to) = (Path.Combine(from, "publisher"), Path.Combine(to, "publisher"));
        Directory.CreateDirectory(to);
        CopyFolder(Path.Combine(from, "cloud"), Path.Combine(to, "cloud"));
        File.Copy(Path.Combine(from, "account.json"), Path.Combine(to, "account.json"), overwrite: true);
    }
}
