/*
 * Runs the game and a mixer side by side and judges by ear, that is by the loudest sample. The
 * constructor connects Sounds to this mixer's orders, so what a test posts, stops or fades reaches
 * the blocks that Listen renders. A sound has to be prepared first, by Made or by the bank's
 * Perform, or a test may hear nothing. Where a test asserts silence, it allows a peak of .001.
 */
using Engine.Sound;

namespace Engine.Tests.Sound;

public class SoundsTests : Fresh
{
    readonly Mixer mixer = new(Sounds.Bank.Desk);
    /// <summary>
    /// Has room for two channels of one block. It is reused by each Render, which also keeps Listen
    /// from adding garbage of its own to the memory test.
    /// </summary>
    readonly float[] block = new float[2 * Mixer.Block];

    public SoundsTests() => Sounds.Connect(mixer.Orders);

    /// <summary>Runs the game with its sound for this time and returns the loudest sample.</summary>
    float Listen(float seconds)
    {
        float loudest = 0;
        // Game time goes in sixtieths of a second: Listen(2) runs 120 frames and renders 360
        // blocks.
        for (int frame = 0; frame < seconds * 60; frame++)
        {
            Loop.Frame();
            for (int i = 0; i < 3; i++)
            {
                mixer.Render(block);
                foreach (float sample in block) loudest = MathF.Max(loudest, MathF.Abs(sample));
            }
        }
        return loudest;
    }

    /// <summary>Makes the sound at once. Usually sounds are made in the background, and a test does not wait for that.</summary>
    static string Made(string ev)
    {
        // All takes are cooked, so it does not matter which of them a post plays. The name is
        // returned so that the call can stand inside Sounds.Post.
        foreach (var take in Sounds.Bank.Find(ev)!.Takes) Sounds.Bank.Cook(take);
        return ev;
    }

    static GameObject Thing(float x, float z)
    {
        var thing = Scene.Root.Add(new GameObject("thing"));
        thing.Position = new Vector3(x, 0, z);
        return thing;
    }

    [Fact]
    public void A_call_is_heard_near_the_listener_and_is_over_after_its_length()
    {
        Thing(0, 0).Add<SoundListener>();
        GameObject near = Thing(0, 5), far = Thing(0, 200);
        // The far call counts as playing although it cannot be heard, and only for the object it
        // was posted on.
        Sounds.Post(Made("BarkLion"), far);
        Assert.True(Sounds.IsPlaying("BarkLion", far));
        Assert.False(Sounds.IsPlaying("BarkLion", near));
        // This both proves silence at a distance of 200 and lets the time of the call pass, which
        // the next assertion needs.
        Assert.InRange(Listen(2), 0, .001f);
        Assert.False(Sounds.IsPlaying("BarkLion"));
        Sounds.Post("BarkLion", near);
        Assert.InRange(Listen(.6f), .05f, 1);
    }

    [Fact]
    public void What_loses_its_object_rings_on_as_loud_as_it_was()
    {
        Thing(0, 0).Add<SoundListener>();
        var near = Thing(0, 5);
        Sounds.SetVolume("BarkLion", .5f);
        Sounds.Post(Made("BarkLion"), near);
        // The first .3 seconds set the measure: with a peak of .2 here, the .3 seconds after the
        // object is gone must still reach .1.
        float before = Listen(.3f);
        near.Destroy();
        Assert.InRange(Listen(.3f), before * .5f, 1);
    }

    [Fact]
    public void A_loop_goes_on_until_it_is_stopped_or_its_object_is_gone()
    {
        Sounds.Post(Made("AmbWind"));
        Listen(20);
        Assert.True(Sounds.IsPlaying("AmbWind"));
        Sounds.Stop("AmbWind");
        // What is heard in this half second is not judged, so the loop may fade out. Only the time
        // after it has to be silent.
        Listen(.5f);
        Assert.InRange(Listen(.2f), 0, .001f);

        var burning = Thing(0, 1);
        Sounds.Post(Made("EmitFire"), burning);
        Assert.InRange(Listen(1), .01f, 1);
        burning.Destroy();
        Listen(.5f);
        Assert.False(Sounds.IsPlaying("EmitFire"));
        Assert.InRange(Listen(.2f), 0, .001f);
    }

    [Fact]
    public void A_pitch_set_before_is_for_that_post_alone()
    {
        // At double pitch a sound takes half its time. If it is 1 second long, 30 frames and 2
        // spare ones are enough for the first post, while the second post, back at normal pitch,
        // is still playing after as many.
        Sounds.SetPitch("UIReviveCountFail", 2);
        Sounds.Post("UIReviveCountFail");
        float whole = Sounds.Bank.Find("UIReviveCountFail")!.Seconds;
        Frames((int)(whole / 2 * 60) + 2);
        Assert.False(Sounds.IsPlaying("UIReviveCountFail"));
        Sounds.Post("UIReviveCountFail");
        Frames((int)(whole / 2 * 60) + 2);
        Assert.True(Sounds.IsPlaying("UIReviveCountFail"));
    }

    /// <summary>
    /// The first case is the counterproof: with the music fader down, a sound of the interface is
    /// still heard.
    /// </summary>
    [Theory]
    [InlineData("musicBusVol", "UIConfirm", true)]
    [InlineData("uiBusVol", "UIConfirm", false)]
    [InlineData("sfxBusVol", "BarkLion", false)] // animals are mixed into the bus of all effects
    public void A_fader_at_minus_80_silences_what_runs_through_it(string fader, string ev, bool heard)
    {
        Sounds.SetMixer(fader, -80);
        // The fader gets a tenth of a second to come down before the sound starts, or its
        // beginning could be loud enough to fail the test.
        Listen(.1f);
        Sounds.Post(Made(ev));
        float loudest = Listen(1);
        Assert.Equal(heard, loudest > .001f);
    }

    [Fact]
    public void Pausing_muffles_the_world_while_game_time_stands_still()
    {
        Sounds.Post(Made("EmitFire"));
        float before = Listen(2);
        // With game time at a standstill, the snapshot's change of half a second must still take
        // place, and the next .6 seconds leave room for it. The fire then has to be quieter, at
        // most .6 of its earlier peak, but not silent.
        Time.Scale = 0;
        Sounds.Snapshot("paused", .5f);
        Listen(.6f);
        Assert.InRange(Listen(2), .001f, before * .6f);
    }

    [Fact]
    public void Music_plays_its_intro_when_asked_and_ends_on_a_bar_line()
    {
        var music = Sounds.Bank.Find("MusicSavannah")!;
        Sounds.Bank.Perform(music);
        Sounds.Post("MusicSavannah");
        Sounds.SetSwitch("MusicSavannah", "Intro");
        Assert.InRange(Listen(2), .02f, 1);
        Sounds.SetSwitch("MusicSavannah", "Outro");
        // No frame runs between the switch and this line: a piece that was sent to its outro no
        // longer counts as playing, though its end is still to be heard.
        Assert.False(Sounds.IsPlaying("MusicSavannah"));
        var score = music.Piece!.Value!.Score;
        // The longest wait is one bar until the bar line, then the outro, then 3 seconds to ring
        // out. With 4 beats in a bar, an outro of 8 beats and .5 seconds per beat, that is 12 * .5
        // + 3 = 9 seconds.
        Listen((float)((score.End - score.LoopEnd + score.BeatsInBar) * score.SecondsPerBeat + 3));
        Assert.InRange(Listen(.5f), 0, .001f);
    }

    [Fact]
    public void A_piece_is_played_in_the_arrangement_of_its_state()
    {
        // Only the arctic arrangement is ready to be played, so if the other one were chosen, nothing would be heard.
        Sounds.Bank.Perform(Sounds.Bank.Find("MusicAlpine-arctic")!);
        // The switch is set before the post, so the piece has to begin in this arrangement.
        Sounds.SetSwitch("MusicAlpine", "arctic");
        Sounds.Post("MusicAlpine");
        Assert.InRange(Listen(1), .02f, 1);
        // Changing the state while the piece plays must not end it. The piece has no separate
        // entry for "alpine", so the bank answers with the piece itself.
        Sounds.SetSwitch("MusicAlpine", "alpine");
        Listen(2);
        Assert.True(Sounds.IsPlaying("MusicAlpine"));
        Assert.Equal("MusicAlpine", Sounds.Bank.Find("MusicAlpine")!.In("alpine").Name);
    }

    [Fact]
    public void Asking_for_sounds_costs_no_memory()
    {
        var thing = Thing(0, 3);
        void Play()
        {
            for (int i = 0; i < 20; i++)
            {
                Sounds.SetPitch("FXCurrency01", 1.2f);
                Sounds.Post("FXCurrency01");
                Sounds.Post("FootstepBigPaw", thing);
                Sounds.SetMixer("footstepVol", -i);
                Listen(.1f);
            }
        }
        Made("FXCurrency01");
        Made("FootstepBigPaw");
        // The first run is not measured, because whatever is created once and then kept may still
        // be allocated in it.
        Play();
        Assert.Equal(0, Garbage(Play));
    }
}
