using Engine.Desktop;

namespace Trovano;

/// <summary>
/// Shows how each place looks when the player arrives: one picture made of twenty frames, from the first two seconds after the curtain begins
/// to open.
/// </summary>
sealed class Strips(string folder, Witness witness, QualityMode quality)
{
    const int Columns = 10, Rows = 2;
    const double Seconds = 2;

    FilmStrip? strip;
    string place = "", screen = "";
    double began;
    int count;
    float covered;

    /// <summary>Takes a picture if it is time for one. Called between two frames.</summary>
    public void Watch()
    {
        float now = UIController.Existing is { screenWipe: { Object.On: true } wipe } ? wipe.Colour.A : 0;
        bool opens = covered >= 1 && now < 1 && Scene.Active == "GameScene", changes = witness.OnScreen != "" && witness.OnScreen != screen;
        covered = now;
        if (changes) screen = witness.OnScreen;
        if (opens || changes && strip is null) Begin();
        if (strip is not null && Time.Real - began >= strip.Taken * Seconds / (Columns * Rows)) Take();
    }

    void Begin()
    {
        Finish();
        place = witness.OnScreen is "" or "run" && LevelSpawner.Existing is { LoadedArea: not Area.None } track && GM.Instance.gameState != GameState.Zoo
            ? $"run-{track.LoadedArea}"
            : witness.OnScreen is "" ? "zoo" : witness.OnScreen;
        strip = new(Columns, Rows);
        began = Time.Real;
    }

    void Take()
    {
        strip!.Add(Still.Take(quality));
        if (strip.IsFull) Finish();
    }

    void Finish()
    {
        if (strip is null) return;
        Directory.CreateDirectory(folder);
        File.WriteAllBytes(Path.Combine(folder, $"{++count:00}-{place}.png"), strip.Finished.ToPng());
        strip = null;
    }
}
