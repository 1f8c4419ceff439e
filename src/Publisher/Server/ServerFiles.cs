using System.Text.RegularExpressions;

namespace Publisher;

/// <summary>Files that players leave with the server for others, such as the zoo that a rival visits.</summary>
public sealed partial class ServerFiles(Disk disk, string address)
{
    public const int LargestFile = 8 << 20;

    const string Folder = "/files/";

    /// <summary>Where a file of this name is sent to and fetched from.</summary>
    public string AddressOf(string name) => address.TrimEnd('/') + Folder + name;

    public string PathOf(string name) => Folder + name;

    /// <summary>False for a name that is none, for what is too large, and for what did not reach the disk.</summary>
    public bool Put(string path, byte[] bytes)
    {
        if (Kept(path) is not { } file || bytes.Length is 0 or > LargestFile) return false;
        disk.Write(file, Convert.ToBase64String(bytes));
        return disk.IsSafe(file);
    }

    public byte[]? Get(string path) => Kept(path) is { } file && disk.Read(file) is { } text ? Convert.FromBase64String(text) : null;

    static string? Kept(string path) =>
        path.StartsWith(Folder, StringComparison.Ordinal) && Name().IsMatch(path[Folder.Length..]) ? $"server{path}.txt" : null;

    // Small letters only: not every disk tells them from capitals.
    [GeneratedRegex(@"^[a-z0-9_-]{1,80}\.dat\z")]
    private static partial Regex Name();
}
