namespace Trovano;

/// <summary>Takes a picture of the window now and then, for those who play without a screen.</summary>
sealed class Album(string folder)
{
    const double SecondsBetween = 6;

    double nextAt = 1;
    int count;

    public void Open() => Loop.FrameEnded += Take;

    void Take()
    {
        if (Time.Real < nextAt) return;
        nextAt = Time.Real + SecondsBetween;
        Directory.CreateDirectory(folder);
        File.WriteAllBytes(Path.Combine(folder, $"{++count:00}.png"), Photos.TakeScreen().ToPng());
    }
}
