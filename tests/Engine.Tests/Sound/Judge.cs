/*
 * Cooks every take of a sound, measures it and returns a sentence for each limit it breaks, so an
 * empty list means that it passed. Complaints compares the takes with each other and with the
 * promised length, and About judges each take alone. Sounds of the interface also go through
 * AboutInterface. The music is the background against which Above counts the bands that stand out.
 */
using Engine.Sound;

namespace Engine.Tests.Sound;

/// <summary>
/// Finds faults in a sound, because nobody can listen to three hundred of them after each change. The limits come from sounds that were found good
/// and from measured recordings.
/// </summary>
sealed class Judge(SoundBank bank, Bed music)
{
    /// <summary>In how many of the twenty bands a sound has to be louder than the loudest music.</summary>
    static int MustStandOut(string bus) => bus switch { "animals" => 3, "footstep" => 1, "amb" => 0, _ => 2 };

    public List<string> Complaints(string name)
    {
        var recipe = bank.Book.Get(name);
        var takes = Enumerable.Range(0, recipe.Takes).Select(take => Kitchen.Cook(bank.Book, name, take)).ToList();
        var complaints = takes.SelectMany(take => About(recipe, take)).ToList();
        // A single take has no partner to compare with. Below .35 the takes sound like mere
        // repeats, and above 5 like different things.
        if (takes.Count > 1 && Apart(takes) is var apart and (< .35f or > 5))
            complaints.Add($"its takes differ by {apart:F2}; .35 to 5 is heard as the same animal or thing again");
        float promised = Kitchen.Seconds(bank.Book, name), longest = takes.Max(take => take.Seconds);
        if (!recipe.Loops && longest > promised) complaints.Add($"lasts {longest:F2} s, and the game counts with {promised:F2}");
        return complaints;
    }

    IEnumerable<string> About(Recipe recipe, Take take)
    {
        float[] x = take.Samples();
        // Loudness takes in the right channel of a stereo take, while the other measurements use
        // just the samples in x.
        float loudness = Loudness.Strike(x, take.Stereo ? take.Samples(right: true) : default), peak = Ear.Peak(x), lost = Ear.LostOnSmallSpeaker(x);
        if (MathF.Abs(loudness - recipe.Loudness) > 1.5f) yield return $"is {loudness:F1} dB loud instead of {recipe.Loudness}";
        if (peak > -1) yield return $"peaks at {peak:F1} dB";
        if (MathF.Abs(x.Average()) > .002f) yield return "does not swing round zero";
        // A loop has to join its own beginning, so the jump there may be at most 8 times a usual
        // step. Any other sound has to begin and end within .002 of silence.
        if (recipe.Loops ? Seam(x) > 8 : MathF.Max(MathF.Abs(x[0]), MathF.Abs(x[^1])) > .002f) yield return "clicks where it begins or ends";
        if (lost > (recipe.Bus is "ui" or "animals" ? 3 : 8.5f)) yield return $"loses {lost:F1} dB on a small speaker";
        if (recipe.Bus == "ui") foreach (string complaint in AboutInterface(x)) yield return complaint;
        if (recipe.Bus == "animals" && (Ear.Rise(x) < 4 || take.Seconds is < .25f or > 4))
            yield return $"is no call: it rises in {Ear.Rise(x)} ms and lasts {take.Seconds:F1} s";
        // On the "amb" bus no band is required, so such a sound can't fail here.
        int above = Above(recipe, x);
        if (above < MustStandOut(recipe.Bus)) yield return $"drowns in the music: it stands out in {above} bands";
    }

    static IEnumerable<string> AboutInterface(float[] x)
    {
        float centre = new Spectrum(x).Centre;
        if (centre is < 250 or > 4000) yield return $"lies at {centre:F0} Hz";
        // With less than a quarter of its power on one tone the sound is more like noise, and
        // neither harshness nor pitch would mean anything.
        if (Ear.OnOneTone(x) < .25f) yield break;
        float rough = Ear.Roughness(x), off = Ear.OffInterfaceScale(x);
        if (rough > .45f) yield return $"is harsh: {rough:F2}";
        // 25 cents are a quarter of a semitone.
        if (off > 25) yield return $"rings {off:F0} cents beside the notes of the interface";
    }

    /// <summary>
    /// The sound is weighed as its bus plays it and the music as the recipe ducks it: duck=6 lowers
    /// the music by 6 dB, to about half its amplitude, and without the word it stays at full level.
    /// </summary>
    int Above(Recipe recipe, float[] x) => Ear.BandsAbove(
        x, new Balance(bank.Desk).Hear(bank.Desk.Find(recipe.Bus)).Gain, music, Signal.Gain(-recipe.Heading.Number("duck", 0)));

    /// <summary>The step from the end of a loop to its beginning, compared with the usual steps between samples.</summary>
    static float Seam(float[] x)
    {
        // The samples of the overlap at the end are left out. With 1000 samples and an overlap of
        // 100 the last one is x[899], and x[0] follows it.
        int last = x.Length - Take.Overlap - 1;
        float usual = Enumerable.Range(1, last).Average(i => MathF.Abs(x[i] - x[i - 1]));
        // The lower limit keeps a nearly silent loop from dividing by zero.
        return MathF.Abs(x[0] - x[last]) / MathF.Max(usual, 1e-4f);
    }

    /// <summary>
    /// Averages the distance over each pair once, so four takes give six pairs. It needs at least
    /// two takes, because the average of no pairs throws.
    /// </summary>
    static float Apart(List<Take> takes)
    {
        var prints = takes.ConvertAll(take => new Fingerprint(take.Samples()));
        return prints.SelectMany((a, i) => prints.Skip(i + 1).Select(a.To)).Average();
    }
}
