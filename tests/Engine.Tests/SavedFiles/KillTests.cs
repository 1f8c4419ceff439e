/*
 * Starts a separate program that saves again and again, kills it and checks what it left behind.
 * The program prints the number of each save as a promise, and SaveUntilKilled returns the last
 * number printed. The test then opens the same folder as the next game would and compares.
 */
using System.Diagnostics;

namespace Engine.Tests.SavedFiles;

public sealed class KillTests : Fresh, IDisposable
{
    static readonly string saver = Path.Combine(AppContext.BaseDirectory, "../../Saver/release/Saver");
    readonly string folder = Directory.CreateTempSubdirectory("killed").FullName;

    public void Dispose()
    {
        Files.Open(null);
        Directory.Delete(folder, true);
    }

    /// <summary>The long series is only needed after a change of the code that writes files: `Engine.Tests -explicit only`.</summary>
    [Theory, InlineData(12), InlineData(200, Explicit = true)]
    public void A_program_killed_while_it_saves_leaves_a_whole_file_that_is_no_older_than_promised(int times)
    {
        // The fixed seed gives the same numbers of saves in each run, though the moment of the
        // kill still varies.
        var dice = new Dice(1);
        for (int i = 0; i < times; i++)
        {
            int promised = SaveUntilKilled(afterSaves: dice.Range(1, 20));
            Loop.Reset(Time.Calendar);
            Files.Open(folder);
            int save = Preferences.GetInt("save");
            // A newer save is fine, because it can reach the disk before its number is printed.
            Assert.True(save >= promised, $"save {promised} was promised, {save} is there");
            // Number and text must come from the same save, so a mixture of two would show here.
            Assert.EndsWith("x" + save, Preferences.GetText("text"));
            Assert.Empty(Log.FirstErrors);
            Files.Open(null);
        }
    }

    int SaveUntilKilled(int afterSaves)
    {
        using var program = Process.Start(new ProcessStartInfo(saver, [folder]) { RedirectStandardOutput = true })!;
        int promised = 0;
        for (int i = 0; i < afterSaves; i++) promised = int.Parse(program.StandardOutput.ReadLine()!);
        program.Kill();
        // Lines printed before the kill stay in the pipe after the program has ended. They are
        // promises too, so the loop below reads them to the end.
        program.WaitForExit();
        while (program.StandardOutput.ReadLine() is { } line) promised = int.Parse(line);
        return promised;
    }
}
