/*
 * Checks the data of a recorded ride: how numbers are rounded, how a record is packed into one
 * line and read again, which records are refused, and how samples are gathered and thinned. Write
 * and Read are tested as a pair, with DecodeData to look at the text in between. Sent passes a
 * spoiled record through both, so a null means that reading has refused it. The last two tests
 * need no file: one changes an animal during a run and watches its entry grow, the other gives
 * hand-made samples to RecordThinning.
 */
using Game.Tests.Run;

namespace Game.Tests.Pvp;

public class RecordTests : RunGame
{
    /// <summary>
    /// Values are stored times 1000, and a half goes to the even neighbour: 2.5 becomes 2 and 3.5
    /// becomes 4. In the last row 1234.5 becomes 1234, where usual rounding would give 1235.
    /// </summary>
    [Theory]
    [InlineData(0.0005f, 0)]
    [InlineData(0.0025f, 2)]
    [InlineData(0.0035f, 4)]
    [InlineData(1.2345f, 1234)]
    public void Thousandths_go_to_the_even_number(float value, int stored) => Assert.Equal(stored, PVPRecordUtils.FloatFixed(value));

    /// <summary>
    /// The last part is dropped and each remaining one adds two decimal places: "2.10.7" gives 2 *
    /// 100 + 10 = 210. "1.5" keeps only the 1, and "7" keeps nothing and gives 0.
    /// </summary>
    [Theory]
    [InlineData("1.5.3", 105)]
    [InlineData("2.10.7", 210)]
    [InlineData("1.5", 1)]
    [InlineData("7", 0)]
    public void Versions_are_numbers_without_their_last_part(string version, int number) => Assert.Equal(number, PVPRecordUtils.GetVersion(version));

    [Fact]
    public void A_record_travels_as_one_packed_line_and_comes_back_the_same()
    {
        var record = new PVPRecordData { sceneName = "jungle1-12ab", playerName = "speed", distance = 554, trackIndex = 2, rank = 3 };
        record.playerData.moveData.Add(new() { actionTime = 5, yVelocity = -3, state = PlayerState.flying });
        record.playerData.animData.AddRange([new("isLanded"), new("isBucking", true), new("runAnimScale", -1500)]);
        record.animalData.Add(new() { animalId = "buffalo0", moveData = [new() { position = new(1, 2, -3), state = AnimalState.ridden }] });
        string file = PVPRecordUtils.Write(record), text = PVPRecordUtils.DecodeData(file);
        Assert.DoesNotContain('\n', file);
        // The player's name "speed" is stored as "das", so the shortening of words reaches values
        // as well as keys. Reading has to undo it, or the name would come back changed.
        Assert.StartsWith("""{"rv":0,"rsn":"jungle1-12ab","playerUserID":"","rpn":"das","ra":"","rsi":"","rti":2,"rd":554,"rpd":{"dmd":[{"dat":5,"dyv":-3,"djs":0,"ds":1}],"dad":[{"dat":0,"ap":"ail","av":"T"},""", text);
        Assert.Contains("""{"dat":0,"ap":"isBucking","av":"B1"},{"dat":0,"ap":"aras","av":"I-1500"}""", text);
        Assert.Contains("""{"dai":"buffalo0","dmd":[{"dat":0,"dp":{"x":1,"y":2,"z":-3},"dd":{"x":0,"y":0,"z":0},"das":0,"ds":1}]""", text);
        // Compared as JSON, the nested lists count by their content and not by reference.
        Assert.Equal(Json.Write(record), Json.Write(PVPRecordUtils.Read(file)!));
    }

    [Theory]
    [InlineData("")]
    [InlineData("no race")]
    [InlineData("bm8gcmFjZQ==")]
    public void What_is_no_race_gives_none(string file)
    {
        Assert.Null(PVPRecordUtils.Read(file));
        // Bad input is an expected case: it gives null and must not be reported as an error.
        NothingWentWrong();
    }

    [Fact]
    public void Nobody_sends_a_ghost_out_of_this_world()
    {
        // Each record breaks one rule: a place far outside of the world, times that run backwards,
        // or too many animals.
        Assert.Null(Sent(static r => r.animalData.Add(new() { animalId = "buffalo0", moveData = [new() { position = new(int.MinValue, 0, 0) }] })));
        Assert.Null(Sent(static r => r.playerData.moveData.AddRange([new() { actionTime = 5 }, new() { actionTime = 4 }])));
        Assert.Null(Sent(static r => r.animalData.AddRange(Enumerable.Range(0, 401).Select(static _ => new PVPAnimalRecordData()))));
        // These two skip the writer, because the text itself is wrong: first an animal that is
        // null and an animation without a name, then about 9.4 million spaces.
        Assert.Null(PVPRecordUtils.Read(PVPRecordUtils.EncodeData("""{"rad":[null],"rpd":{"dad":[{"dat":1}]}}""")));
        Assert.Null(PVPRecordUtils.Read(PVPRecordUtils.EncodeData(new string(' ', 9 << 20))));
        // An unspoiled record passes, which shows that the refusals of Sent come from the spoiling
        // and not from an empty record.
        Assert.NotNull(Sent(static _ => { }));
    }

    static PVPRecordData? Sent(Action<PVPRecordData> spoil)
    {
        var record = new PVPRecordData();
        spoil(record);
        return PVPRecordUtils.Read(PVPRecordUtils.Write(record));
    }

    [Fact]
    public void Young_samples_are_written_over_and_a_new_state_makes_a_new_one()
    {
        BeginRun(state: ActiveWorldState.PVP);
        Play(0.5f);
        var recorder = PVPManager.Instance.record!;
        // Animal and spawner are switched off right after this, so that the changes made by hand
        // below are what the entry records.
        var animal = Place("buffalo0", ahead: 300);
        (animal.Enabled, AnimalSpawner.Instance.Enabled) = (false, false);
        var entry = recorder.data!.animalData.Last(entry => entry.animal == animal);
        // Lets the latest sample grow old, so that the next change of speed starts a new one
        // instead of writing over it.
        Play(0.1f);
        animal.speed = 11;
        var (count, first) = (entry.moveData.Count, entry.moveData[^1]);
        Loop.Frame(0.03f);
        animal.speed = 12;
        // After only 0.03 seconds the new speed replaces the old in the same sample. Count and
        // time stay, and 12 is stored as 12,000.
        Assert.Equal((count, first.actionTime, 12_000), (entry.moveData.Count, entry.moveData[^1].actionTime, entry.moveData[^1].speed));
        animal.state = AnimalState.launching;
        // A change of state gets its own sample however young the last one is, otherwise the
        // earlier state would be lost.
        Assert.Equal(count + 1, entry.moveData.Count);
        animal.SetAnimBool("isIdle", true);
        int told = entry.animData.Count;
        animal.SetAnimBool("isIdle", true);
        // A bool that is set to the value it already has adds nothing. A trigger is an event, so
        // below both calls are recorded.
        Assert.Equal(told, entry.animData.Count);
        animal.SetAnimTrigger("isLandedOn");
        animal.SetAnimTrigger("isLandedOn");
        Assert.Equal(told + 2, entry.animData.Count);
    }

    [Fact]
    public void Of_what_was_before_the_start_one_sample_is_kept()
    {
        var entry = new PVPAnimalRecordData
        {
            moveData = [.. new[] { 700, 880, 1040, 1500 }.Select(static time => new PVPAnimalMoveData { actionTime = time })]
        };
        // Times become relative to the start: 700 and 880 turn into -300 and -120. Only -120
        // stays, since the last sample before the start tells how things stood when it came.
        RecordThinning.Rebase(entry, start: 1000);
        Assert.Equal([-120, 40, 500], entry.moveData.Select(static sample => sample.actionTime));
        Assert.True(RecordThinning.IsUseless(entry));
        PlayerState[] ridden = [PlayerState.riding, PlayerState.landing, PlayerState.riding, PlayerState.flying, PlayerState.landing, PlayerState.riding];
        List<PVPPlayerMoveData> rider = [.. ridden.Select(static state => new PVPPlayerMoveData { state = state })];
        // A riding that directly follows a landing is dropped, here the third and the sixth state.
        // The first one stays, as no landing comes before it.
        RecordThinning.ForgetRiding(rider);
        Assert.Equal([PlayerState.riding, PlayerState.landing, PlayerState.flying, PlayerState.landing], rider.Select(static sample => sample.state));
    }
}
