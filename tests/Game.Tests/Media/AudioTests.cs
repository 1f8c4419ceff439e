/*
 * Checks which sounds the game asks for, in which order and when, by reading a diary in place of
 * listening. The constructor sets up the managers, runs a frame and only then hooks Sounds.Diary,
 * so sounds of the start are not in it. Tests call AudioGlobal and compare the diary through
 * Heard, which wants the exact list, or through Expect, which wants certain sounds at certain
 * times. Both empty the diary, so each check sees only what came after the one before. Mixer
 * levels and the place of the listener are read directly.
 */
namespace Game.Tests.Media;

public class AudioTests : FreshGame
{
    readonly GameObject lion;
    readonly List<(double Time, string What)> diary = [];

    public AudioTests()
    {
        lion = Scene.Add(new GameObject("lion"));
        Scene.Add<GM>("GM").Enabled = false;
        var worlds = Scene.Add<WorldManager>("WorldManager");
        Scene.Add<ThemeManager>("ThemeManager");
        Scene.Add<ZooAirshipManager>("ZooAirshipManager");
        Scene.Add<npsManager>("npsManager");
        Scene.Add<MissionManager>("MissionManager");
        // ZooToGame is called without an area, so the savannah music that the tests expect comes
        // from the world selected here.
        worlds.SetSelectedWorld(ZooAirshipType.REGULAR, worlds.GetWorldMetaByArea(Area.Savannah));
        Scene.Add(Resources.Build("Scene/VisitorPathManager")!);
        Scene.Add<CameraTarget>("CameraTarget");
        Scene.Add<Player>("Player");
        Scene.Add<AudioGlobal>("AudioGlobal").Object.Add<SoundListener>();
        Frames(1);
        Sounds.Diary = what => diary.Add((Time.Real, what));
    }

    /// <summary>The sounds that were played since the last call.</summary>
    string Heard()
    {
        string all = string.Join(", ", diary.Select(entry => entry.What));
        diary.Clear();
        return all;
    }

    /// <summary>Waits this long, and checks that these sounds were played at these times.</summary>
    void Expect(float seconds, params ReadOnlySpan<(double After, string What)> expected)
    {
        // The start is read before any frame runs, so a sound played by the call just before
        // Expect counts as 0 seconds. Frames are reckoned at 60 a second: 3 seconds are 180
        // frames.
        double start = Time.Real;
        Frames((int)(seconds * 60));
        foreach (var (after, what) in expected)
        {
            // Finds the first entry of that name, so a repeated sound is measured at its first
            // time. Sounds that are not in the list do not fail the check.
            int found = diary.FindIndex(entry => entry.What == what);
            Assert.True(found >= 0, $"{what} is missing in {string.Join(", ", diary)}");
            // A sound may be late by 0.05 seconds, which is three frames, but early only by a
            // rounding error.
            Assert.InRange(diary[found].Time - start, after - .001, after + .05);
        }
        diary.Clear();
    }

    [Fact]
    public void Music_follows_the_player_from_the_zoo_into_a_run_and_back()
    {
        AudioGlobal.GameStart();
        Assert.Equal("UIConfirm 1, MusicZoo 1", Heard());

        AudioGlobal.ZooToGame();
        Expect(3, (0, "stop MusicZoo"), (1, "MusicSavannah 1"), (1, "MusicSavannah Intro"), (1.5, "MusicSavannah Loop"));

        AudioGlobal.GameToZoo(Scene.Add<ZooAirshipBase>("airship"));
        Expect(5, (0, "MusicSavannah Outro"), (3.312, "MusicZoo 1"));

        AudioGlobal.ChangeMusicZoo(ZooAirshipType.SPACE);
        Expect(3, (0, "stop MusicZoo"), (.923, "MusicSpaceZoo 1"));
        Assert.Equal(0, Log.Errors);
    }

    [Fact]
    public void Leaving_a_run_before_its_music_has_begun_leaves_the_zoo_with_one_music()
    {
        AudioGlobal.ZooToGame();
        // Half a second is before the music of the run begins, which takes one second after
        // ZooToGame. The five seconds further down leave it ample time to turn up wrongly.
        Frames(30);
        AudioGlobal.GameToZoo(Scene.Add<ZooAirshipBase>("airship"));
        Frames(300);
        Assert.DoesNotContain("MusicSavannah", Heard());
    }

    [Theory]
    [InlineData(ActiveWorldState.Special_Boss, "MusicBoss")]
    [InlineData(ActiveWorldState.Normal, "MusicAlpine")]
    public void The_next_run_has_its_music_at_once_and_a_boss_has_his_own(ActiveWorldState state, string music)
    {
        // The state has to be set before GameToGame, which picks the piece: in the same arctic
        // area a boss gets MusicBoss and a normal run MusicAlpine.
        GM.Instance.activeWorldState = state;
        AudioGlobal.GameToGame(Area.arctic);
        Frames(60);
        Assert.Equal(music + " 1", Heard());
    }

    [Fact]
    public void Mountains_and_ice_share_a_piece_but_no_arrangement()
    {
        AudioGlobal.GameToGame(Area.arctic);
        Frames(60);
        Heard();
        // GameToGame has already set the switch to arctic, so setting it again leaves no entry.
        // Only the change to alpine does.
        Sounds.SetSwitch("MusicAlpine", "arctic");
        Assert.Equal("", Heard());
        Sounds.SetSwitch("MusicAlpine", "alpine");
        Assert.Equal("MusicAlpine alpine", Heard());
    }

    /// <summary>
    /// The values do not simply fall with the weight: 5 and 10 are lowered step by step, but 25
    /// gives the same 10 and 20000 as 0.
    /// </summary>
    [Theory]
    [InlineData(0, 10, 20000)]
    [InlineData(5, -12.5f, 1250)]
    [InlineData(10, -14, 0)]
    [InlineData(25, 10, 20000)]
    public void Heavy_animals_step_softly_and_without_treble(int weight, float level, float cutOff)
    {
        AudioGlobal.SetFootstepVolume(lion.Add<Animal>(animal => animal.weight = weight));
        Assert.Equal(level, Sounds.GetMixer("footstepVol"), .01f);
        Assert.Equal(cutOff, Sounds.GetMixer("footstepHPF"), .1f);
    }

    [Fact]
    public void Coins_in_a_row_climb_up_to_a_ceiling_and_begin_anew_after_a_second()
    {
        for (int i = 0; i < 7; i++) AudioGlobal.FXCurrency(1, false);
        // Each coin adds a twelfth: 1 + 1/12 = 1.0833 for the first and 1.5 for the sixth. The
        // seventh stays at 1.5.
        Assert.Equal("1.0833, 1.1667, 1.25, 1.3333, 1.4167, 1.5, 1.5", Heard().Replace("FXCurrency01 ", ""));
        // 66 frames are 1.1 seconds, just over the second after which the row is forgotten. The
        // next coin is at 1.0833 again, and its worth of 25 picks another sound.
        Frames(66);
        Heard();
        AudioGlobal.FXCurrency(25, false);
        Assert.Equal("FXCurrency20 1.0833", Heard());
    }

    /// <summary>
    /// The id decides along with the genus: a sad ostrich0 has a voice and a sad ostrich3 has none,
    /// and a vip sounds like the animal in its id, if at all. A baby has a higher number after the
    /// name than the grown one, 2 or 1.5.
    /// </summary>
    [Theory]
    [InlineData("lion", "lion0", false, true, "BarkLion 2")]
    [InlineData("lion", "lion0", true, false, "")]
    [InlineData("ostrich", "ostrich0", true, false, "BarkOstrichSad 1")]
    [InlineData("ostrich", "ostrich3", true, false, "")]
    [InlineData("ostrich", "ostrich0", false, true, "BarkOstrich 1.5")]
    [InlineData("clownfish", "clownfish0", false, true, "BarkFish 2")]
    [InlineData("epic", "buffalo6", false, false, "FXCoinDropped 1, CashCowCoins 1, BarkBuffalo 1")]
    [InlineData("vip", "owlVIP0", false, false, "BarkOwl 1")]
    [InlineData("vip", "lionVIP0", false, false, "")]
    [InlineData("human", "", false, false, "")]
    [InlineData("eel", "eel0", false, false, "BarkEmpty 1")]
    public void Each_species_has_its_voice(string genus, string id, bool sad, bool baby, string heard)
    {
        AudioGlobal.Bark(lion, GenusName.Parse(genus), id, 100, sad, baby);
        Assert.Equal(heard, Heard());
    }

    [Fact]
    public void Adverts_and_pauses_come_before_digging()
    {
        AudioGlobal.StartAdvert();
        AudioGlobal.StartDigging();
        AudioGlobal.StopDigging();
        // During an advert digging plays its own sound but leaves the scene alone. After the
        // advert the same call also switches the scene to paused.
        Assert.Equal("scene advert, EmitDig 1, stop EmitDig", Heard());
        AudioGlobal.StopAdvert();
        AudioGlobal.StartDigging();
        Assert.Equal("scene unpaused, EmitDig 1, scene paused", Heard());
    }

    [Fact]
    public void The_zoo_is_far_away_behind_a_pause_and_near_again_after_it()
    {
        var audio = AudioGlobal.Instance;
        Player.Instance.Position = new(3, 0, 40);
        CameraTarget.Instance.state = CameraTargetState.selfie;
        Frames(1);
        // The listener stays 2 behind the player: 40 - 2 = 38.
        Assert.Equal(new(3, 0, 38), audio.Position);

        CameraTarget.Instance.state = CameraTargetState.zoo;
        Scene.Add<Camera>("Camera").Object.LookAt(new(0, 0, 10));
        AudioGlobal.SwitchToPaused(0);
        Frames(30);
        // The pause moves it 100 further back, 38 - 100 = -62, and x stays with the player.
        Assert.Equal(new(3, 0, -62), audio.Position);
        AudioGlobal.SwitchToUnpaused(0);
        Frames(1);
        Assert.Equal(new(3, 0, 38), audio.Position);
    }

    [Fact]
    public void Sounds_switched_on_again_are_as_loud_as_before()
    {
        AudioGlobal.MuteSFX(true);
        Assert.Equal(-80, Sounds.GetMixer("allpassBusVol"));
        AudioGlobal.MuteSFX(false);
        // The two buses do not rest at the same level, so switching on has to bring back 0 for one
        // and -2 for the other.
        Assert.Equal((0, -2), (Sounds.GetMixer("sfxBusVol"), Sounds.GetMixer("allpassBusVol")));
    }

    [Fact]
    public void The_bank_answers_every_name_that_the_game_knows()
    {
        // Every text in the audio classes that looks like the name of a sound has to be one.
        var posted = Directory.GetFiles(Path.Combine(Content.Folder, "../src/Game/Media"), "*.cs", SearchOption.AllDirectories)
            .SelectMany(file => System.Text.RegularExpressions.Regex.Matches(File.ReadAllText(file),
                "\"((UI|FX|Music|Amb|Emit|Impact|Bark|Animal|Player|Footstep)[A-Z][A-Za-z0-9]+)\""))
            .Select(match => match.Groups[1].Value).Distinct();
        Assert.DoesNotContain(posted, name => !Sounds.Has(name));
    }
}
