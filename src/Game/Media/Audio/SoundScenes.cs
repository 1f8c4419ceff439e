/*
 * Builds pages of buttons from the names that Sounds knows. Each scene hands Board the beginnings
 * of the names it wants, and Board sizes the page, fills a grid and shows it. A sound whose name
 * starts with none of these beginnings is on no page.
 */
namespace Trovano;

/// <summary>A page with a button for every sound, to listen to them.</summary>
sealed class SoundScenes : Scenes
{
    [Scene] void Barks() => Board("Bark");
    [Scene] void Interface() => Board("UI");
    [Scene] void Effects() => Board("FX", "Impact", "Player", "Animal", "Footstep", "Portal", "Kirin", "Cash", "Zoo", "Limo");
    [Scene] void Loops() => Board("Emit", "Amb");
    [Scene] void Music() => Board("Music");

    void Board(params string[] beginnings)
    {
        const int columns = 3;
        string[] names = [.. Sounds.Names.Where(name => beginnings.Any(name.StartsWith)).Order()];
        // Rounds up, so that a last row that is not full still counts: 7 names in 3 columns give
        // (7 + 2) / 3 = 3 rows.
        int rows = (names.Length + columns - 1) / columns;
        Size = (720, Math.Max(400, rows * 46 + 40));
        var grid = Kit.Grid("Sounds", columns, 40, gap: 6).Fill(12, 20, 12, 20);
        foreach (string name in names)
        {
            var button = Kit.Button(name, Hue.Blue, name, style: Theme.Label.At(18));
            // A second press stops sounds that would not end by themselves.
            button.Get<Button>()!.Click.Add(() =>
            {
                if (Sounds.IsPlaying(name)) Sounds.Stop(name);
                else Sounds.Post(name);
            });
            grid.Add(button);
        }
        Show(grid);
    }
}
