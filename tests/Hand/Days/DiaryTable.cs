/*
 * Turns the pages of a diary into text: three lists of things with their days, then the troubles
 * of the visits. Add gathers for each thing the visits on which it was met, as positions in the
 * diary, and Days shortens these to spans of days. The pages must come in the order of the visits.
 */
using System.Text;

namespace RandomHand;

/// <summary>Writes a diary as a table: each button and each window, with the days on which it was shown.</summary>
static class DiaryTable
{
    public static string Of(IReadOnlyList<DiaryPage> diary)
    {
        var table = new StringBuilder();
        Add("Opened by itself ($: sells something)", static page => page.Greetings.Select(static note => note.What + (note.Sells ? " $" : "")));
        Add("Opened by the player", static page => page.Notes.Where(static note => !note.CameByItself).Select(static note => note.What));
        Add("Buttons in the zoo", static page => page.Buttons);
        string[] troubles = [.. diary.Select(static page => page.Trouble).OfType<string>()];
        if (troubles.Length == 0) troubles = ["Never more than one window a day that sells something, and none in the first days."];
        return table.AppendLine().AppendJoin('\n', troubles).ToString();

        void Add(string title, Func<DiaryPage, IEnumerable<string>> things)
        {
            table.AppendLine().AppendLine(title);
            // Distinct counts a thing once for a visit even if it opened twice, so the visits of
            // each group rise strictly, as Days needs.
            var met = diary.SelectMany((page, visit) => things(page).Distinct().Select(thing => (Thing: thing, Visit: visit)));
            var all = met.GroupBy(static one => one.Thing, static one => one.Visit);
            foreach (var thing in all.OrderBy(static thing => thing.First()).ThenBy(static thing => thing.Key, StringComparer.Ordinal))
                table.AppendLine($"  {thing.Key,-52} {Days(diary, [.. thing])}");
        }
    }

    /// <summary>Such as "3-9, 21". Visits that follow each other are joined.</summary>
    static string Days(IReadOnlyList<DiaryPage> diary, int[] visits)
    {
        var stretches = new List<string>();
        for (int from = 0, to; from < visits.Length; from = to + 1)
        {
            // Neighbours are judged by visit and not by day: visits 0, 1, 2 and 5 on days 1, 3, 5
            // and 11 give "1-5, 11".
            for (to = from; to + 1 < visits.Length && visits[to + 1] == visits[to] + 1;) to++;
            stretches.Add(from == to ? $"{diary[visits[from]].Day}" : $"{diary[visits[from]].Day}-{diary[visits[to]].Day}");
        }
        return string.Join(", ", stretches);
    }
}
