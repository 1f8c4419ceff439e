/*
 * Checks that a folder belongs to one game at a time: FolderClaim.Take gives a claim, or null if
 * another claim still holds the folder when its patience ends, and disposing the claim frees the
 * folder.
 */
namespace Engine.Tests.SavedFiles;

public sealed class FolderClaimTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("claimed").FullName;

    public void Dispose() => Directory.Delete(folder, true);

    [Fact]
    public void A_folder_is_one_games_until_that_ends()
    {
        using (Assert.IsType<FolderClaim>(FolderClaim.Take(folder, patience: 0))) Assert.Null(FolderClaim.Take(folder, patience: 0));
        using (Assert.IsType<FolderClaim>(FolderClaim.Take(folder, patience: 0))) { }
    }

    [Fact]
    public async Task A_game_that_is_just_closing_is_waited_for()
    {
        var closing = FolderClaim.Take(folder, patience: 0)!;
        var next = Task.Run(() => FolderClaim.Take(folder, patience: 60));
        // Take may begin before or after this line, and it must succeed either way.
        closing.Dispose();
        using (Assert.IsType<FolderClaim>(await next)) { }
    }

    /// <summary>If the folder can't be created or written to, the game still has to start.</summary>
    [Fact]
    public void Where_nothing_can_be_written_one_plays_all_the_same()
    {
        string inTheWay = Path.Combine(folder, "file");
        File.WriteAllText(inTheWay, "");
        // A file stands where a parent folder is needed. The result must still be a claim, because
        // null means that another game is running.
        using (Assert.IsType<FolderClaim>(FolderClaim.Take(Path.Combine(inTheWay, "below"), patience: 0))) { }
    }
}
