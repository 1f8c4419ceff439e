using System.Text.Json.Nodes;

namespace Publisher;

/// <summary>Texts that the game stores for its player under names: the saved game and pictures of animals.</summary>
public sealed class CloudFiles(LocalPublisher publisher)
{
    const int Unavailable = 1001, NotSaved = 1004, NotFound = 1005;

    /// <summary>Saves a text. An empty one deletes the file.</summary>
    public void Save(string name, string text, Address to)
    {
        if (!Reachable)
        {
            Answer(to, ResultType.CloudSaved, name, Unavailable, "The cloud is unavailable");
            return;
        }
        string file = FileOf(name);
        publisher.Disk.Write(file, text);
        publisher.Answers.Send(to, () => publisher.Disk.IsSafe(file)
            ? Answers.Result(ResultType.CloudSaved, 1, new JsonObject { ["saveName"] = name })
            : Failure(ResultType.CloudSaved, name, NotSaved, "The text could not be saved"));
    }

    public void Load(string name, Address to)
    {
        if (!Reachable) Answer(to, ResultType.CloudLoaded, name, Unavailable, "The cloud is unavailable");
        else if (publisher.Disk.Read(FileOf(name)) is { } text)
            publisher.Answers.Send(to, ResultType.CloudLoaded, 1,
                new JsonObject { ["saveName"] = name, ["saveValue"] = text, ["dataSource"] = "cloud" });
        else Answer(to, ResultType.CloudLoaded, name, NotFound, "There is no such file");
    }

    bool Reachable => publisher.Rules.Network && publisher.Accounts.IsLoggedIn;

    void Answer(Address to, ResultType type, string name, int error, string message) =>
        publisher.Answers.Send(to, () => Failure(type, name, error, message));

    static JsonObject Failure(ResultType type, string name, int error, string message) =>
        Answers.Result(type, 0, new JsonObject
        {
            ["saveName"] = name,
            ["saveValue"] = "",
            ["error"] = new JsonObject { ["code"] = error, ["message"] = message },
        });

    // The game chooses the names. They are escaped, so that none can lead out of the folder.
    string FileOf(string name) => $"cloud/{Uri.EscapeDataString(publisher.Accounts.UserId)}/{Uri.EscapeDataString(name)}.txt";
}
