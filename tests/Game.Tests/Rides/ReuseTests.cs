/*
 * Checks that a ride leaves nothing behind when its animal is used again or the run is broken off
 * for the zoo. Animals come from a pool: SetEaten ends one use and Init begins the next on the
 * same object, so whatever is not reset carries over. The tests wear an animal out with Sit, Along
 * and Enrage, send it through that cycle and then look at its fields, its collider or its saddle.
 * Numbers provides the fields by reflection, so a new value field is compared without any change
 * here.
 */
using System.Reflection;

namespace Game.Tests.Rides;

public class ReuseTests : RideGame
{
    /// <summary>These fields may differ, because chance or the place decides them.</summary>
    static readonly string[] drawn =
        ["randomSpeedModifier", "crabState", "wobbleCounter", "hurlstormingSpeedTimer", "startingPosition", "lifetime", "_speed", "born"];

    /// <summary>
    /// One species stands for each kind of template, so each kind is tried without riding every
    /// species. Species that SpeciesFiles doesn't know are left out.
    /// </summary>
    static IEnumerable<AnimalMeta> OneOfEachKind => AnimalManager.Instance.GetAnimalsMeta()
        .Where(static species => SpeciesFiles.Of(species.genusName) is not null).DistinctBy(static species => AnimalTemplates.KindOf(species.genusName));

    [Fact]
    public void Who_goes_home_in_the_middle_of_a_ride_leaves_its_haste_its_fire_and_its_noise_behind()
    {
        var camera = CameraController.Instance;
        var hippo = Sit<AnimalStopper>("hippo", (UpgradeKeys.special, 1));
        ZooManager.Instance.AddDatabaseAnimal("hippo0");
        ZooManager.Instance.SetStartingAnimal(hippo.animalVariantMeta, isRandom: false);
        var (capture, ring) = (AnimalCaptureController.Instance, UIController.Instance.radialIndicator!.Get<Animator>()!);
        (capture.currentAnimal, capture.currentState) = (hippo, CaptureState.capturing);
        Along(hippo, 0.2f);
        // This and the next check make sure that there is something to leave behind. Otherwise an
        // empty list at the end would prove nothing.
        Assert.True(ring.State().Is("capturing"));
        Assert.True(camera.lerpSpeed < camera.defaultLerpSpeed);
        Rider.StartFire();
        AudioGlobal.StartRolling();
        Rider.state = PlayerState.flying;
        GM.Instance.Pause();
        GM.Instance.TransitionGameToZoo();
        PlayUntil(static () => GM.Instance.gameState == GameState.Zoo, atMost: 10);
        Frames(2);
        // Joined into one text, so a failure names everything that stayed and not just the first
        // thing.
        Assert.Equal("", string.Join(", ", Left()));

        IEnumerable<string> Left()
        {
            if (camera.lerpSpeed != camera.defaultLerpSpeed) yield return "a slow camera";
            if (Rider.onFire || Rider.burnPFXStage1!.Object.On) yield return "flames";
            // The ring counts as gone once it is 500 or more to the side, whatever its animator
            // shows.
            if (MathF.Abs(ring.Object.Position.X) < 500) yield return "the ring of a catch";
            if (camera.speedStreaks!.Rate > 0) yield return "wind";
            foreach (string sound in (string[])["EmitRoll", "EmitFire"])
                if (Sounds.IsPlaying(sound)) yield return sound;
        }
    }

    /// <summary>An animal can be eaten at any moment, and the next run uses the same object again.</summary>
    [Fact]
    public void An_animal_from_the_pool_has_forgotten_its_last_ride()
    {
        var camera = CameraController.Instance;
        var wrong = new List<string>();
        foreach (var species in OneOfEachKind)
        {
            string name = species.genusName.Name;
            // Taught before the first reading, so that both readings are taken with the same
            // upgrade.
            Teach(name, (UpgradeKeys.special, 1));
            // Numbers copies the values, so this reading stays as it is even if the pool hands out
            // the same object for the ride.
            var fresh = Numbers(Place(name + "0", ahead: 40));
            Rider.state = PlayerState.riding;
            var animal = Sit<Animal>(name);
            Along(animal, 0.6f);
            Enrage(animal, stage: 3);
            Along(animal, 0.6f);
            // An animal that still carries the rider gives him to a horse before it is eaten. One
            // that has already lost him skips this.
            if (Rider.steed == animal && animal.state == AnimalState.ridden) Sit<Animal>("horse");
            animal.SetEaten();
            // Placed 40 ahead again, like the fresh one, so that the place makes no difference
            // between the readings.
            animal.Init(new(0, 0, Rider.Position.Z + 40), 0, startAnimal: false);
            foreach (var (field, value) in Numbers(animal))
                if (!Equals(value, fresh[field])) wrong.Add($"{name}.{field}: {fresh[field]} became {value}");
            if (camera.lerpSpeed != camera.defaultLerpSpeed) wrong.Add($"{name} leaves the camera behind");
            Frames(2);
            if (Time.Scale < 1 && Rider.state == PlayerState.riding) wrong.Add($"{name} leaves the world slow");
            // The next species needs a rider who can ride, so a crash must not outlast this round.
            if (Rider.state == PlayerState.crashed) Recover();
            if (animal.state != AnimalState.waitingForRecycle) animal.RecycleAnimal();
        }
        // Differences are collected over all kinds, so one run of the test reports them all.
        Assert.True(wrong.Count == 0, string.Join('\n', wrong));
        NothingWentWrong();
    }

    /// <summary>While it winds up it runs into nothing. Whoever rode it next used to ride through every rock.</summary>
    [Theory, InlineData("moose"), InlineData("gorilla"), InlineData("eagle")]
    public void An_animal_that_was_eaten_before_its_throw_is_no_ghost_afterwards(string species)
    {
        var animal = Sit<Animal>(species);
        Enrage(animal, stage: 2);
        // Proves that the animal is winding up. With the collider still on, the last check would
        // pass without testing anything.
        Assert.False(animal.frontCollider!.Enabled);
        animal.SetEaten();
        animal.Init(animal.Position, 0, startAnimal: false);
        Assert.True(animal.frontCollider.Enabled);
    }

    /// <summary>In the herd the seat doesn't follow the animation. It used to stay where the last ride had left it, more than a metre beside the back.</summary>
    [Theory, InlineData("wombat"), InlineData("squid")]
    public void Whoever_lands_on_an_animal_from_the_pool_lands_in_its_saddle(string species)
    {
        // The most that the rider may shift against his animal in one frame. A saddle left more
        // than a metre away would exceed it.
        const float give = 0.6f;
        var used = Sit<Animal>(species);
        Enrage(used);
        Along(used, 0.8f);
        Sit<Animal>("horse");
        Recover();
        var next = Place(species + "0", ahead: 6);
        // The test means something only if the pool returns the animal that was just ridden, since
        // a new one would have an unused saddle.
        Assert.Same(used, next);
        Rider.steed!.LeaveAnimal(crashed: false, playCrashAnim: false);
        Rider.Run(Rider.LandingSequence(next));
        // Only frames in the saddle count, so the loop lasts through the landing and three frames
        // of riding. The first of these is the one in which he sits down, where a misplaced saddle
        // would make him jump.
        for (int frames = 0; frames < 3; frames += Rider.state == PlayerState.riding ? 1 : 0)
        {
            // Taken relative to the animal, so that its own run is not mistaken for a shift of the
            // rider.
            var before = Rider.Position - next.Position;
            Hold();
            Loop.Frame();
            if (Rider.state == PlayerState.riding) Assert.InRange(Vector3.Distance(before, Rider.Position - next.Position), 0, give);
        }
    }

    /// <summary>
    /// Maps field names to values for the animal's class and its bases. References are left out,
    /// and so are the drawn fields, which may differ between two fresh animals.
    /// </summary>
    static Dictionary<string, object?> Numbers(Animal animal)
    {
        const BindingFlags own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        var numbers = new Dictionary<string, object?>();
        // Reflection doesn't return the private fields of base classes, so each class is asked for
        // its own, up to but not including Component. If two classes use the same field name, the
        // value of the base class remains.
        for (var type = animal.GetType(); type != typeof(Component); type = type.BaseType!)
            foreach (var field in type.GetFields(own))
                if (field.FieldType.IsValueType && !drawn.Contains(field.Name)) numbers[field.Name] = field.GetValue(animal);
        return numbers;
    }
}
