using System.Globalization;

namespace Trovano;

/// <summary>Copies of the pictures that the player has shared. Each has its own name, because the next photo overwrites the original.</summary>
static class SharedPictures
{
    const string Folder = "Shared";

    /// <returns>The path of the copy; null if there is no such picture.</returns>
    public static string? Keep(string picture)
    {
        if (Files.Read(picture) is not { } bytes) return null;
        string moment = $"{Folder}/{Time.Calendar.Add(Time.LocalOffset).ToString("yyyy-MM-dd HH-mm-ss", CultureInfo.InvariantCulture)}",
            ending = Path.GetExtension(picture), name = moment + ending;
        for (int number = 2; Files.Exists(name); number++) name = $"{moment} {number}{ending}";
        Files.Write(name, bytes);
        return Path.Combine(Files.Folder, name);
    }
}
