using System.Security.Cryptography;
using System.Text.RegularExpressions;

namespace Publisher;

/// <summary>
/// Files that players upload for others, such as a ride against which others race. Everybody can download them. To upload one, a player needs
/// an address that the server has given him, and it works only once, so there are never more files than the server has asked for.
/// </summary>
public sealed partial class ServerFiles(Disk disk, string address)
{
    public const int LargestFile = 512 << 10;

    const string Folder = "/files/";
    const int KeyLength = 16;

    /// <summary>The keys of files that the server has asked for, by their names.</summary>
    readonly Dictionary<string, string> awaited = [];

    /// <summary>The address from which a file can be downloaded.</summary>
    public string AddressOf(string name) => address.TrimEnd('/') + Folder + name;

    /// <summary>The address to which the owner can upload a file. An earlier address for the same file becomes invalid.</summary>
    public string Await(string name) => $"{AddressOf(name)}?{awaited[name] = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(KeyLength))}";

    /// <summary>Takes an upload. False if the address is not valid, if the file is too large, or if it could not be written.</summary>
    public bool Receive(string path, byte[] bytes)
    {
        if (path.Split('?') is not [var file, var key] || !file.StartsWith(Folder, StringComparison.Ordinal)) return false;
        string name = file[Folder.Length..];
        return awaited.GetValueOrDefault(name) == key && awaited.Remove(name) && Keep(name, bytes);
    }

    /// <summary>Stores a file of the server itself.</summary>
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

    // Only lower case, because some disks do not distinguish it from upper case.
    [GeneratedRegex(@"^[a-z0-9_-]{1,80}\.dat\z")]
    private static partial Regex Name();
}
