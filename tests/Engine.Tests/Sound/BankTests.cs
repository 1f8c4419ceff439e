/*
 * Judges the finished sounds of the bank against its loudest music, and checks that a mistake in a
 * recipe is reported with its line and a suggestion. The music is performed and recorded once,
 * measured as a Bed and shared by all judgements.
 */
using Engine.Sound;

namespace Engine.Tests.Sound;

public class BankTests
{
    static readonly SoundBank bank = new();

    /// <summary>Nobody can listen to three hundred sounds after every change, so <see cref="Judge"/> measures them.</summary>
    [Fact]
    public void Every_sound_is_clean_and_heard_through_the_loudest_music()
    {
        var judge = new Judge(bank, new Bed(LoudestMusic()));
        // Names without takes have nothing to measure, and the two crowds are added by name.
        var sounds = bank.Names.Where(name => bank.Find(name)!.Takes.Count > 0).Concat(["CrowdSmall", "CrowdMedium"]);
        // Several takes may have the same fault, so each complaint is listed once per sound.
        var complaints = sounds.AsParallel().SelectMany(name => judge.Complaints(name).Distinct().Select(wrong => $"{name} {wrong}"));
        Assert.Empty(complaints);
    }

    /// <summary>The music of a run from its third minute on, when all instruments play. It is taken before the last fader.</summary>
    static float[] LoudestMusic()
    {
        var music = bank.Find("MusicSavannah")!;
        var mixer = new Mixer(bank.Desk);
        bank.Perform(music);
        mixer.Orders.Add(new Order(OrderKind.PlayPiece, 1, What: music.Piece));
        var recording = new Recording(mixer);
        recording.Go(58);
        // Of the 58 seconds recorded the first 43 are dropped, which leaves 15. Dividing by the
        // master gain undoes the last fader.
        return [.. recording.Left.Skip(43 * Signal.Rate).Select(sample => sample / Signal.Gain(bank.Desk.Master))];
    }

    [Theory]
    [InlineData("lion bus=animals\n  voice len=1\n  voicee len=1", 3, "no layer \"voicee\"; did you mean \"voice\"?")]
    [InlineData("lion bus=animals\n  voice lenn=1", 2, "voice knows no word \"lenn\"; did you mean \"len\"?")]
    [InlineData("lion loud=-18\nlioness like=lyon", 2, "no sound \"lyon\"; did you mean \"lion\"?")]
    public void A_recipe_is_refused_with_the_line_and_the_word_that_was_meant(string text, int line, string why)
    {
        var book = new RecipeBook();
        var error = Assert.Throws<ContentError>(() =>
        {
            book.Add("calls.txt", text);
            // A wrong name after "like" may only show when the recipe is looked up, so every name
            // is asked for. Either step may throw.
            foreach (string name in book.Names) book.Get(name);
        });
        Assert.Equal($"calls.txt:{line}: {why}", error.Message);
    }
}
