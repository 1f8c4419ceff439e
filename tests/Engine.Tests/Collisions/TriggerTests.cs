/*
 * Checks who hears of it when colliders meet, stay together and part. Place sets up an object with
 * a collider and, if it listens, with Ears, which write down each call as +, = or - with the
 * other's name. A test moves or switches objects, runs frames, since reports arrive with them, and
 * reads the notes with Take. The test for garbage listens with Silent instead.
 */
namespace Engine.Tests.Collisions;

public class TriggerTests : Fresh
{
    sealed class Ears : Component
    {
        public string Heard = "";

        public override void OnTriggerEnter(Collider other) => Heard += $"+{other.Object.Name} ";
        public override void OnTriggerStay(Collider other) => Heard += $"={other.Object.Name} ";
        public override void OnTriggerExit(Collider other) => Heard += $"-{other.Object.Name} ";

        /// <summary>
        /// Reading also empties the notes, so the next check sees only what came after this one.
        /// </summary>
        public string Take()
        {
            string all = Heard.TrimEnd();
            Heard = "";
            return all;
        }
    }

    static GameObject Place(string name, float z, bool trigger = false, bool listens = false)
    {
        var o = new GameObject(name) { Position = new(0, 0, z) };
        o.Add<Collider>(c => c.IsTrigger = trigger);
        if (listens) o.Add<Ears>();
        return Scene.Add(o);
    }

    [Fact]
    public void A_trigger_switched_on_reports_what_is_inside_at_the_next_step()
    {
        for (int i = 1; i <= 3; i++) Place($"animal{i}", i * 3);
        var wave = Place("wave", 6, trigger: true, listens: true);
        // The wave reaches from z = 1 to 11 and so holds the animals at 3, 6 and 9.
        wave.Get<Collider>()!.Size = new(10, 10, 10);
        wave.On = false;
        Loop.Frame();
        wave.On = true;
        var ears = wave.Get<Ears>()!;
        Assert.Equal("", ears.Take());
        Loop.Frame();
        // The calls are counted and not compared as a string, so their order is left open.
        Assert.Equal(3, ears.Take().Split(' ').Count(e => e.StartsWith("+animal")));

        // While time stands still, a frame does not even report who stays.
        Time.Scale = 0;
        Loop.Frame();
        Assert.Equal("", ears.Take());
    }

    [Fact]
    public void Both_sides_hear_of_coming_staying_and_going()
    {
        GameObject pond = Place("pond", 0, trigger: true, listens: true), zebra = Place("zebra", 5, listens: true), stone = Place("stone", 5, listens: true);
        Loop.Frame();
        zebra.Position = new(0, 0, 0.5f);
        // The first frame reports the coming and the second the staying. After the move away, the
        // first reports the going and the second nothing.
        Frames(2);
        zebra.Position = new(0, 0, 5);
        Frames(2);
        Assert.Equal("+zebra =zebra -zebra", pond.Get<Ears>()!.Take());
        Assert.Equal("+pond =pond -pond", zebra.Get<Ears>()!.Take());
        // The stone stood in the same place as the zebra at first, but neither is a trigger, so
        // neither heard of the other.
        Assert.Equal("", stone.Get<Ears>()!.Take());
    }

    [Fact]
    public void What_only_feels_is_found_by_nobody()
    {
        GameObject nose = Place("nose", 0, trigger: true, listens: true), zebra = Place("zebra", 0, trigger: true, listens: true);
        nose.Get<Collider>()!.OnlyFeels = true;
        Loop.Frame();
        Assert.Equal("+zebra", nose.Get<Ears>()!.Take());
        // The zebra is a trigger too and would hear of the nose if that did not only feel.
        Assert.Equal("", zebra.Get<Ears>()!.Take());
        List<Collider> found = [];
        Physics.OverlapBall(Vector3.Zero, 1, found);
        Assert.Equal(["zebra"], found.Select(static collider => collider.Object.Name));
    }

    [Fact]
    public void What_is_switched_off_or_destroyed_leaves_without_a_word()
    {
        GameObject pond = Place("pond", 0, trigger: true, listens: true), zebra = Place("zebra", 0), gnu = Place("gnu", 0), lion = Place("lion", 0);
        Loop.Frame();
        pond.Get<Ears>()!.Take();
        zebra.On = false;
        gnu.DestroyNow();
        // Hidden, moved and shown again within one frame, as a pool does it.
        lion.On = false;
        lion.Position = new(0, 0, 9);
        lion.On = true;
        Loop.Frame();
        Assert.Equal("", pond.Get<Ears>()!.Take());
        zebra.On = true;
        Loop.Frame();
        // It comes anew instead of staying, so the pond had forgotten it when it was switched off.
        Assert.Equal("+zebra", pond.Get<Ears>()!.Take());
    }

    [Fact]
    public void An_animal_does_not_run_into_its_own_jaws()
    {
        var lion = Place("lion", 0, listens: true);
        lion.Add<Body>();
        var jaws = Place("jaws", 0.5f, trigger: true, listens: true);
        // The jaws overlap the lion, but as its child they must not report it, nor the lion them.
        // Switching them off and on comes after this, so they wake with their parent in place.
        jaws.SetParent(lion);
        jaws.On = false;
        jaws.On = true;
        Place("zebra", 1);
        Loop.Frame();
        Assert.Equal("+zebra", jaws.Get<Ears>()!.Take());
        Assert.Equal("", lion.Get<Ears>()!.Take());
    }

    [Fact]
    public void A_steady_frame_of_questions_allocates_nothing()
    {
        for (int i = 0; i < 40; i++) Place("wall", i * 2);
        var runner = Place("runner", 0, trigger: true, listens: false);
        runner.Add<Silent>();
        var hits = new List<Hit>();
        var found = new List<Collider>();
        void Play()
        {
            runner.Position = new(0, 0, (runner.Position.Z + 0.1f) % 60);
            Physics.Ray(runner.Position, Vector3.UnitZ, 20);
            Physics.BallAll(runner.Position, 1, Vector3.UnitZ, 20, hits);
            Physics.OverlapBall(runner.Position, 5, found);
            Loop.Frame();
        }
        // The runner needs 60 / 0.1 = 600 frames for a lap. These 700 cover more than one, so the
        // lists have grown to their full size before a whole lap is measured.
        for (int i = 0; i < 700; i++) Play();
        Assert.Equal(0, Garbage(() => { for (int i = 0; i < 600; i++) Play(); }));
    }

    /// <summary>
    /// Listens without building strings, as those of Ears would count as garbage.
    /// </summary>
    sealed class Silent : Component
    {
        int met;

        public override void OnTriggerEnter(Collider other) => met++;
        public override void OnTriggerExit(Collider other) => met--;
    }
}
