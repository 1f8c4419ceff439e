using Engine.Desktop;

namespace Trovano;

/// <summary>
/// What a player sees in the first two seconds of each place, from the moment in which the wipe opens: one picture of twenty
/// frames for each arrival.
/// </summary>
sealed class Strips(string folder, Witness witness, QualityMode quality)
{
    const int Columns = 10, Rows = 2, Margin = 4;
    const double Seconds = 2;

    Picture? strip;
    string place = "", screen = "";
    double began;
    int taken, count;
    float covered;

    /// <summary>Between two frames.</summary>
    public void Watch()
    {
        float now = UIController.Existing is { screenWipe: { Object.On: true } wipe } ? wipe.Colour.A : 0;
        bool opens = covered >= 1 && now < 1 && Scene.Active == "GameScene", changes = witness.OnScreen != "" && witness.OnScreen != screen;
        covered = now;
        if (changes) screen = witness.OnScreen;
        if (opens || changes && strip is null) Begin();
        if (strip is not null && Time.Real - began >= taken * Seconds / (Columns * Rows)) Take();
    }

    void Begin()
    {
        Finish();
        place = witness.OnScreen is "" or "run" && LevelSpawner.Existing is { LoadedArea: not Area.None } track && GM.Instance.gameState != GameState.Zoo
            ? $"run-{track.LoadedArea}"
            : witness.OnScreen is "" ? "zoo" : witness.OnScreen;
        strip = new((Screen.Width + Margin) * Columns, (Screen.Height + Margin) * Rows);
        (began, taken) = (Time.Real, 0);
    }

    void Take()
    {
        strip!.Lay(Still.Take(quality), taken % Columns * (Screen.Width + Margin), taken / Columns * (Screen.Height + Margin));
        if (++taken == Columns * Rows) Finish();
    }

    void Finish()
    {
        if (strip is null) return;
        Directory.CreateDirectory(folder);
        File.WriteAllBytes(Path.Combine(folder, $"{++count:00}-{place}.png"), strip.ToPng());
        strip = null;
    }
}
