/*
 * Plays a saved game again and again with runs of deeds left out, first long ones and then ever
 * shorter ones, and keeps each cut after which the same kind of trouble remains. Each success
 * overwrites the short file, so a run that is broken off still leaves its best result.
 */
namespace RandomHand;

/// <summary>Leaves out of a saved game whatever its trouble does not need.</summary>
static class Shortener
{
    public static void Shorten(string file)
    {
        var story = Story.Read(file);
        string? trouble = Trial.Play(story).Trouble;
        if (trouble is null)
        {
            Console.WriteLine("It goes well when it is played again.");
            return;
        }
        string kind = KindOf(trouble), shorter = Path.ChangeExtension(file, ".short.txt");
        for (int part = Math.Max(1, story.Deeds.Count / 2); ; part /= 2)
        {
            // From the end: what goes wrong was mostly caused late.
            for (int at = story.Deeds.Count - part; at > -part; at -= part)
            {
                var fewer = story.Deeds.ToList();
                // The last run can begin before the list does: with 7 deeds and a part of 3, at is
                // 4, 1 and -2, and -2 removes deed 0 alone.
                fewer.RemoveRange(Math.Max(0, at), Math.Min(part, part + at));
                if (fewer.Count == story.Deeds.Count || Trial.Play(story with { Deeds = fewer }).Trouble is not { } same || KindOf(same) != kind) continue;
                (story, trouble) = (story with { Deeds = fewer }, same);
                story.Write(shorter, trouble);
            }
            Console.WriteLine($"{story.Deeds.Count} deeds are left");
            if (part <= 1) break;
        }
        Console.WriteLine($"{trouble}\n{string.Join('\n', story.Deeds)}\n{shorter}");
    }

    /// <summary>
    /// Twelve characters tell "Stuck by key" from "Stuck by tou", but leave out the details that
    /// differ from one cut to the next.
    /// </summary>
    static string KindOf(string trouble) => trouble[..Math.Min(trouble.Length, 12)];
}
