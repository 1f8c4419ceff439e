/*
 * Tests each piece of the sound bank as written notes, through Teacher, and as performed sound, by
 * its lengths in seconds and its loudness in a recording. The names of the bank's sounds that have
 * a Piece are the test cases, so a new piece is tested without a change here. One bank serves all
 * cases. The last theory needs no bank: it gives faulty scores to ScoreReader and looks at the
 * error.
 */
using Engine.Sound;

namespace Engine.Tests.Sound;

public class MusicTests
{
    static readonly SoundBank bank = new();

    public static TheoryData<string> Pieces => [.. bank.Names.Where(name => bank.Find(name)!.Piece is not null)];

    [Theory, MemberData(nameof(Pieces))]
    public void A_piece_can_be_sung_and_ends_at_home(string name) =>
        Assert.Empty(new Teacher(bank, Repertoire.Read(name)).Remarks());

    /// <summary>All pieces are equally loud, and none ends before the next place has its own music.</summary>
    [Theory, MemberData(nameof(Pieces))]
    public void A_piece_has_its_beginning_its_loop_and_its_end(string name)
    {
        var music = bank.Find(name)!;
        var score = bank.Perform(music).Score;
        // The score counts in beats, so each length is multiplied by the seconds per beat before
        // it is compared with a range in seconds.
        Assert.InRange(score.LoopStart * score.SecondsPerBeat, 2, 10.5);
        Assert.InRange((score.LoopEnd - score.LoopStart) * score.SecondsPerBeat, 55, 125);
        Assert.InRange((score.End - score.LoopEnd) * score.SecondsPerBeat, 2, 9);

        var mixer = new Mixer(bank.Desk);
        mixer.Orders.Add(new Order(OrderKind.PlayPiece, 1, What: music.Piece));
        var recording = new Recording(mixer);
        recording.Go(24);
        Assert.InRange(Loudness.Whole(recording.Left, recording.Right), -25, -20);
        Assert.InRange(mixer.Limiter.Lowest, .9f, 1);
    }

    /// <summary>
    /// Lines are counted from 1: "prog A I IX" is the third line of its text.
    /// </summary>
    [Theory]
    [InlineData("key D\ntrack lead marimba\nprog A I IX\npart A bars=2 prog=A\nloop A", 3, "\"IX\"")]
    [InlineData("key D\ntrack lead marimba\npart A bars=1\n  lead 12(34\nloop A", 4, "lacks a ')'")]
    [InlineData("key D\ntrack lead marimba\npart A bars=1\n  leed 1234\nloop A", 4, "did you mean \"lead\"?")]
    public void A_wrong_sign_is_found_by_its_line(string text, int line, string why)
    {
        var error = Assert.Throws<ContentError>(() => ScoreReader.Read("tune.txt", text));
        Assert.Equal(line, error.Line);
        Assert.Contains(why, error.Message);
    }
}
