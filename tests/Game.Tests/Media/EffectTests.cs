/*
 * Checks how EffectsEvent templates are turned into visible, audible effects. SpawnEffect only
 * takes an order, and CameraCalls on the camera carries it out late in the frame, so each test
 * runs Loop.Frame before it looks. Templates are never put into the scene, so Seen lists only the
 * copies made from them. Sounds are read from the diary, which the constructor hooks up.
 */
namespace Game.Tests.Media;

public class EffectTests : FreshGame
{
    readonly Player player;
    readonly List<string> diary = [];

    public EffectTests()
    {
        Scene.Add<TimeManager>("TimeManager");
        Scene.Add<CameraController>("CameraController");
        Scene.Add<LevelSpawner>("LevelSpawner");
        player = Scene.Add<Player>("Player");
        player.Position = new(0, 0, 100);
        // This component shows the effects of each frame.
        Scene.Add<Camera>("Camera").Object.Add<CameraCalls>();
        Sounds.Diary = diary.Add;
    }

    static EffectsEvent Template(string name, Action<EffectsEvent> setup) => new GameObject(name).Add(setup);

    static void Spawn(EffectsEvent effect, float z = 0) => EffectsEvent.SpawnEffect(effect, new(0, 0, z));

    static string[] Seen => [.. Scene.Root.All<EffectsEvent>().Select(effect => effect.Object.Name)];

    [Fact]
    public void Ten_effects_of_a_frame_appear_after_it_in_the_order_of_asking()
    {
        var effects = Enumerable.Range(0, 10).Select(i => Template("effect " + i, static _ => { })).ToList();
        bool early = false;
        effects.ForEach(effect => Spawn(effect));
        // The watcher looks after the updates of the same frame, when the effects have been asked
        // for but must not be there yet.
        Scene.Add<Watcher>("watcher").Updated = () => early = Seen.Length > 0;
        Loop.Frame();
        Assert.False(early);
        Assert.Equal(effects.Select(effect => effect.Object.Name + "(Clone)"), Seen);
    }

    sealed class Watcher : Component
    {
        public Action? Updated;
        public override void OnAfterUpdate() => Updated?.Invoke();
    }

    [Fact]
    public void A_crash_goes_back_to_its_pool_when_the_last_part_of_it_is_over()
    {
        // The shake ends last: 0.2 + 1 = 1.2 seconds, or 72 frames. The particles are over after
        // 0.3 + 0.5 = 0.8 and the slow motion after 0.5. So the effect is still there after 75
        // frames and gone after 77.
        var crash = Template("crash", static e =>
        {
            (e.useTimeSlow, e.slowDuration, e.slowSpeed) = (true, .5f, 1);
            (e.useShake, e.shakeDelay, e.shake) = (true, .2f, new() { duration = 1 });
        });
        crash.Object.Add<Particles>(static p => p.Style = new() { Duration = .3f, Lifetime = .5f });
        Spawn(crash);
        Loop.Frame();
        Frames(74);
        Assert.NotEmpty(Seen);
        Frames(2);
        Assert.Empty(Seen);
    }

    /// <summary>
    /// The player is at 100. A footstep 4 behind him is heard and one 6 behind is not, while an
    /// impact at that distance still is.
    /// </summary>
    [Theory]
    [InlineData("FootstepMud", 94, false)]
    [InlineData("FootstepMud", 96, true)]
    [InlineData("ImpactSmall", 94, true)]
    public void Small_noises_far_behind_the_rider_are_left_out(string sound, float z, bool heard)
    {
        Spawn(Template("step", e => (e.useSound, e.soundEvent) = (true, sound)), z);
        Loop.Frame();
        Assert.Equal(heard, diary.Contains(sound + " 1"));
    }

    [Fact]
    public void Ridden_paws_sound_like_paws_and_nobody_hears_them_unridden()
    {
        var step = Template("step", static e => (e.useSound, e.onlyWhenRidden, e.soundEvent) = (true, true, "FootstepStomp"));
        // Only the genus is needed here: for a bear the general FootstepStomp is replaced by
        // FootstepBigPaw.
        var bear = Scene.Add<Animal>("bear", static a => a.animalVariantMeta = new() { baseAnimalMeta = new() { genusName = GenusName.bear } });
        EffectsEvent.SpawnEffect(step, default, source: bear);
        Loop.Frame();
        Assert.Empty(diary);
        bear.state = AnimalState.ridden;
        EffectsEvent.SpawnEffect(step, default, source: bear);
        Loop.Frame();
        Assert.Equal(["FootstepBigPaw 1"], diary);
    }

    [Fact]
    public void A_moving_foot_calls_its_effect_unless_time_stands_still()
    {
        var dust = Template("dust", static e => e.onlyOnGround = true);
        var foot = new GameObject("foot");
        var animal = new GameObject("animal");
        animal.Add(foot);
        animal.Add<EffectsEventAnimLink>(link => link.events = [new("step", foot, false, dust)]);
        // A copy shows the effect at its own foot.
        var link = animal.Copy(at: new(0, 0, 7)).Get<EffectsEventAnimLink>()!;
        // The call during the pause and the one with an unknown name must both come to nothing
        // without an error. They share one frame, so a single look covers both.
        TimeManager.Instance.Pause();
        link.PlayEffectWithID("step");
        TimeManager.Instance.Resume();
        link.PlayEffectWithID("no such step");
        Loop.Frame();
        Assert.Empty(Dust());
        link.PlayEffectWithID("step");
        Loop.Frame();
        // The copy stands at 7 and the first animal at 0. A link that still pointed to the first
        // foot would put the dust at 0.
        Assert.Equal(7, Assert.Single(Dust()).Position.Z);

        static List<EffectsEvent> Dust() => Scene.Root.All<EffectsEvent>();
    }
}
