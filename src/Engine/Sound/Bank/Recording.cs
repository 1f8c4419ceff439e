namespace Engine.Sound;

/// <summary>Keeps what comes out of the mixer instead of playing it.</summary>
sealed class Recording(Mixer mixer)
{
    readonly List<float> left = [], right = [];
    readonly float[] block = new float[Mixer.Block * 2];

    public float[] Left => [.. left];
    public float[] Right => [.. right];

    public void Go(double seconds)
    {
        mixer.Orders.Send();
        for (int blocks = (int)(seconds * Signal.Rate / Mixer.Block); blocks > 0; blocks--)
        {
            mixer.Render(block);
            for (int i = 0; i < block.Length; i += 2)
            {
                left.Add(block[i]);
                right.Add(block[i + 1]);
            }
        }
    }

    /// <summary>Records a piece of music from its first note to its last, with its loop played once.</summary>
    public static Recording Of(SoundBank bank, SoundEvent music)
    {
        var piece = bank.Perform(music);
        var score = piece.Score;
        var mixer = new Mixer(bank.Desk);
        mixer.Orders.Add(new Order(OrderKind.PlayPiece, 1, What: music.Piece));
        mixer.Orders.Add(new Order(OrderKind.Section, 1, Section: Section.Intro));
        var recording = new Recording(mixer);
        recording.Go((score.LoopEnd - .5) * score.SecondsPerBeat);
        mixer.Orders.Add(new Order(OrderKind.Section, 1, Section: Section.Outro));
        recording.Go((score.End - score.LoopEnd + .5) * score.SecondsPerBeat + 2);
        return recording;
    }
}
