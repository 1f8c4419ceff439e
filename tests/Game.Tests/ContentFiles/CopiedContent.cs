/*
 * Copies the whole content folder to a temporary one and points Content.Folder there until
 * Dispose. The folder is static, so the change holds for all code that reads content, and whoever
 * creates a copy has to dispose of it.
 */
namespace Game.Tests.ContentFiles;

/// <summary>Lets the game read a copy of its content, in which a test can change files.</summary>
sealed class CopiedContent : IDisposable
{
    readonly string shipped = Content.Folder;
    readonly DirectoryInfo copy = Directory.CreateTempSubdirectory();

    public CopiedContent()
    {
        Content.Folder = Path.Combine(copy.FullName, "content");
        foreach (string file in Directory.EnumerateFiles(shipped, "*", SearchOption.AllDirectories))
            File.Copy(file, PlaceFor(Path.GetRelativePath(shipped, file)));
    }

    public void Write(string file, string text) => File.WriteAllText(PlaceFor(file), text);

    public void Remove(string file) => File.Delete(PlaceFor(file));

    string PlaceFor(string file)
    {
        string path = Path.Combine(copy.FullName, "content", file);
        // A new species or skin may need a folder that does not exist yet. For an existing folder
        // this does nothing.
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        return path;
    }

    public void Dispose()
    {
        // The shipped folder is set again before the copy goes, so that Content.Folder never names
        // a deleted folder.
        Content.Folder = shipped;
        copy.Delete(recursive: true);
    }
}
