namespace Engine.Sound;

/// <summary>Writes sounds to files, for listening to them one by one.</summary>
static class Wavs
{
    const int PauseBetweenTakes = Signal.Rate / 6;

    /// <summary>Writes all takes of a sound one after another, or a piece of music from its first note to its last.</summary>
    public static void Write(SoundBank bank, SoundEvent known, string path)
    {
        if (known.Piece is not null)
        {
            var recording = Recording.Of(bank, known);
            WavFile.Write(path, recording.Left, recording.Right);
            return;
        }
        var (left, right) = (new List<float>(), new List<float>());
        foreach (var state in known.States.Values.DefaultIfEmpty(known))
            foreach (var serving in state.Takes)
            {
                bank.Cook(serving);
                left.AddRange(serving.Value!.Samples());
                right.AddRange(serving.Value.Samples(right: true));
                left.AddRange(new float[PauseBetweenTakes]);
                right.AddRange(new float[PauseBetweenTakes]);
            }
        WavFile.Write(path, left.ToArray(), right.ToArray());
    }
}
