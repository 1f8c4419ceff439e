using System.Security.Cryptography;
using System.Text.RegularExpressions;

namespace Publisher;

/// <summary>
/// Files that players leave with the server for others, such as the ride of a rival. Everybody may fetch one. Only who was given the way to
/// a file may write it, and once: so there are never more of them than the server has asked for.
/// </summary>
public sealed partial class ServerFiles(Disk disk, string address)
{
    public const int LargestFile = 512 << 10;

    const string Folder = "/files/";
    const int KeyLength = 16;

    /// <summary>The keys of files that are awaited, by name.</summary>
    readonly Dictionary<string, string> awaited = [];

    /// <summary>Where a file of this name is fetched from.</summary>
    public string AddressOf(string name) => address.TrimEnd('/') + Folder + name;

    /// <summary>Where its owner may send it to. An earlier way to it is closed.</summary>
    public string Await(string name) => $"{AddressOf(name)}?{awaited[name] = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(KeyLength))}";

    /// <summary>False for whoever was not given this way, for what is too large, and for what did not reach the disk.</summary>
    public bool Receive(string path, byte[] bytes)
    {
        if (path.Split('?') is not [var file, var key] || !file.StartsWith(Folder, StringComparison.Ordinal)) return false;
        string name = file[Folder.Length..];
        return awaited.GetValueOrDefault(name) == key && awaited.Remove(name) && Keep(name, bytes);
    }

    /// <summary>What the server itself has to tell.</summary>
    internal bool Keep(string name, byte[] bytes)
    {
        if (Kept(Folder + name) is not { } file || bytes.Length is 0 or > LargestFile) return false;
        disk.Write(file, Convert.ToBase64String(bytes));
        return disk.IsSafe(file);
    }

    public byte[]? Get(string path) => Kept(path) is { } file && disk.Read(file) is { } text ? Convert.FromBase64String(text) : null;

    internal byte[]? Find(string name) => Get(Folder + name);

    internal void Delete(string name)
    {
        if (Kept(Folder + name) is { } file) disk.Write(file, "");
    }

    static string? Kept(string path) =>
        path.StartsWith(Folder, StringComparison.Ordinal) && Name().IsMatch(path[Folder.Length..]) ? $"server{path}.txt" : null;

    // Small letters only: not every disk tells them from capitals.
    [GeneratedRegex(@"^[a-z0-9_-]{1,80}\.dat\z")]
    private static partial Regex Name();
}
