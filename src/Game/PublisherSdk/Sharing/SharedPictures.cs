using System.Globalization;

namespace Trovano;

/// <summary>Pictures that the player has shared, each under a name of its own: the next photo replaces the one in the album.</summary>
static class SharedPictures
{
    const string Folder = "Shared";

    /// <returns>Where it lies now; none when there is no such picture.</returns>
    public static string? Keep(string picture)
    {
        if (Files.Read(picture) is not { } bytes) return null;
        string name = $"{Folder}/{Time.Calendar.Add(Time.LocalOffset).ToString("yyyy-MM-dd HH-mm-ss", CultureInfo.InvariantCulture)}.jpg";
        Files.Write(name, bytes);
        return Path.Combine(Files.Folder, name);
    }
}
