/*
 * Runs the random player from the command line: the first argument picks the command, and options
 * are looked up by name wherever they stand after it. The work itself is handed on, and outcomes
 * and diaries are printed here. It returns 0, or 1 when a page of the diary holds trouble, or 2
 * when the arguments fit no command.
 */
using System.Globalization;
using RandomHand;

const string help = """
    play COUNT [--from SEED] [--seconds 120] [--side 4] [--into FOLDER]   so many games side by side; those with trouble are kept
    watch SEED|FILE                                                        plays one of them again, and tells what is done and what is on the screen
    days COUNT [--every 2] [--start late] [--date 2026-06-01]              what a player meets in so many days: each button, window and greeting, and when
         [--minutes 12] [--seed 1] [--channel XIAOMI]
    """;

// An option is only found after index 0, where the command stands, and its value must come right
// behind it. The invariant culture reads 0.5 alike on every machine.
double Number(string option, double otherwise) =>
    Array.IndexOf(args, option) is > 0 and var at ? double.Parse(args[at + 1], CultureInfo.InvariantCulture) : otherwise;
string? Text(string option) => Array.IndexOf(args, option) is > 0 and var at ? args[at + 1] : null;
double seconds = Number("--seconds", 120);

switch (args)
{
    case ["play", var count, ..]:
        string folder = Array.IndexOf(args, "--into") is > 0 and var at ? args[at + 1] : "artifacts/hand";
        Crowd.Play((int)Number("--from", 1), int.Parse(count, CultureInfo.InvariantCulture), seconds, (int)Number("--side", 4), folder);
        return 0;
    case ["watch", var game, ..]:
        // A whole number is a seed, from which deeds are drawn anew for the given seconds.
        // Anything else is read as a saved story, which ends with its last deed whatever the
        // seconds say.
        var outcome = int.TryParse(game, out int seed) ? Trial.Play(seed, seconds, out _, Console.WriteLine) : Trial.Play(Story.Read(game), Console.WriteLine);
        Console.WriteLine($"{outcome}\n{string.Join('\n', Engine.Log.FirstErrors)}");
        return 0;
    case ["days", var days, ..]:
        var habits = new Habits
        {
            Days = int.Parse(days, CultureInfo.InvariantCulture), Every = (int)Number("--every", 2), Minutes = Number("--minutes", 12),
            FirstDay = DateTime.Parse(Text("--date") ?? "2026-06-01", CultureInfo.InvariantCulture).AddHours(10),
            Start = Text("--start"), Channel = Text("--channel") ?? RandomHand.Beginning.Worldwide, Seed = (ulong)Number("--seed", 1),
        };
        var diary = Regular.Play(habits, Console.WriteLine);
        Console.WriteLine(DiaryTable.Of(diary));
        return diary.Exists(static page => page.Trouble is not null) ? 1 : 0;
    // Has to stay below the named commands, since "play 5 --from 3" consists of four arguments,
    // too.
    case [var first, var games, var length, var into]:
        Crowd.PlayHere(int.Parse(first, CultureInfo.InvariantCulture),
            int.Parse(games, CultureInfo.InvariantCulture), double.Parse(length, CultureInfo.InvariantCulture), into);
        return 0;
    default:
        Console.WriteLine(help);
        return 2;
}
