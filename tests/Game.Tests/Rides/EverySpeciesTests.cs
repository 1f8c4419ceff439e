/*
 * Makes a Diary for every species of a world and requires that each has something the others of
 * that world don't. RideThrough fills the diary: it watches the animal run free, rides it calm and
 * angry, and then starts a new ride for each obstacle. The diaries of a world must be complete
 * before OnlyHere compares them, and they must hold the same measures, because each is looked up
 * by name in the others. Changing a phrase or a scale can therefore change which species count as
 * alike.
 */
namespace Game.Tests.Rides;

/// <summary>Rides every species on the same stretch and compares what they do. The table is written beside the tests as "rides.md".</summary>
public class EverySpeciesTests : RideGame
{
    /// <summary>
    /// Distances are counted in the scales given to Measure, so 1 is a difference that everybody
    /// notices. With a scale of 4, for example, 10 and 15 degrees are 1.25 apart.
    /// </summary>
    const float CalmSeconds = 4, AngrySeconds = 3, Noticeable = 1;

    [Fact]
    public void Each_does_what_no_other_of_its_world_does()
    {
        var table = new StringWriter();
        var alike = new List<string>();
        int rides = 0;
        foreach (var world in Enum.GetValues<Area>())
        {
            // Each world gets a new run, because animals are faster far out.
            Loop.Reset(FirstDay);
            SetOut();
            // The dictionary is filled at once, so all rides of this world are over before the
            // first comparison.
            var diaries = SpeciesFiles.In(world).ToDictionary(static one => one.Genus, one => RideThrough(one.Genus.Name));
            if (diaries.Count == 0) continue;
            // Shared by the species of one world: what described one is avoided for the next as
            // long as something better is left. The order of the species thus affects the wording.
            var told = new HashSet<string>();
            table.WriteLine(
                $"\n| {(world == Area.None ? "festivals and first lesson" : world.ToString())} | what only it does | in the end it |\n|---|---|---|");
            foreach (var (genus, diary) in diaries)
            {
                rides++;
                // A species that is alone in its world has nobody to be compared with, and looking
                // for the nearest of none would fail. It gets a distance that just passes.
                var (deed, distance) = diaries.Count == 1 ? ("is the first one", 1) : diary.OnlyHere(diaries.Values.Where(other => other != diary), told);
                table.WriteLine($"| {genus} | {deed} | {diary.Of("in the end")} |");
                if (distance < Noticeable) alike.Add($"{genus} is ridden like another of {world}: {deed} {distance:0.00}");
            }
        }
        // Written before the checks, so that the table can be read even when they fail.
        File.WriteAllText(Path.Combine(AppContext.BaseDirectory, "rides.md"), table.ToString());
        Assert.True(alike.Count == 0, string.Join('\n', alike));
        // Guards against an empty result: without rides nobody would be alike, and the check above
        // would pass.
        Assert.InRange(rides, 86, 200);
        NothingWentWrong();
    }

    static Diary RideThrough(string species)
    {
        var diary = new Diary();
        // Lets the species do its trick, which is learned in its pen.
        foreach (var level in AnimalManager.Instance.GetAnimalMeta(GenusName.Parse(species))!.upgradeModifiers)
            if (level.key is UpgradeKeys.special or UpgradeKeys.specialExtra) Teach(species, (level.key, level.value));
        WatchItRunFree(diary, species);
        var animal = Begin(species);
        Watch(diary, animal, "calm", CalmSeconds);
        Enrage(animal);
        // If anger ended the ride, the same six measures are still entered, because the other
        // diaries look them up by name. Empty words keep them from being told, and -99 is so far
        // from real values that this species is nobody's nearest neighbour there.
        if (animal.state == AnimalState.ridden && Rider.state == PlayerState.riding) Watch(diary, animal, "angry", AngrySeconds);
        else foreach (string what in (string[])["height", "leaps", "speed", "start", "sway", "answer"]) diary.Measure("angry " + what, "", -99, 1000);
        // A rider who was eaten is hidden far below the ground. The height alone would not tell, because a bird may come down over a gap.
        bool isEaten = Rider.Position.Y < -50;
        // The Diary counts "throws its rider off" and "carries its rider on" as uneventful, so
        // these exact words never make a species special. "Far" and "takes its rider" do.
        diary.Happens("in the end", Rider.state == PlayerState.flying ? $"throws its rider {(Rider.jumpSpeed > 40 ? "far" : "off")}"
            : isEaten ? "takes its rider"
            : "carries its rider on");
        // Entered in both cases, for the same reason as the angry measures above.
        if (Rider.state == PlayerState.flying) diary.Measure("throw", "throws {0} m/s high", Rider.yVelocity, 1.5f);
        else diary.Measure("throw", "", -99, 1000);
        // Both are the same zebra with a different strength. Meet also enters "meal" and "lunge",
        // and the second call replaces the first, so the values that stay are those against
        // strength 1.
        foreach (var (strength, what) in ((int, string)[])[(3, "an elephant"), (1, "a zebra")]) diary.Happens($"before {what}", Meet(diary, species, strength));
        diary.Happens("before a bush", MeetThing(species, 0, "shrub"));
        diary.Happens("angry, before a tall rock", MeetThing(species, 3, isAngry: true));
        foreach (int strength in (int[])[0, 1, 2, 3, 5]) diary.Happens($"before a thing of strength {strength + 1}", MeetThing(species, strength));
        return diary;
    }

    static void WatchItRunFree(Diary diary, string species)
    {
        Recover();
        Sit<Animal>("horse").frontCollider!.Object.On = false;
        var animal = Place(species + "0", ahead: 35);
        // How far the species starts from the 35 m that were asked for: 0 if it stays there,
        // negative if it puts itself further back.
        float start = animal.Position.Z - Rider.Position.Z - 35, fastest = 0, slowest = 99, left = animal.Position.X, right = left;
        for (int frame = 0; frame < 300 && animal.state is AnimalState.running or AnimalState.idle; frame++)
        {
            KeepToTheMiddle(Rider.steed!);
            Rider.steed!.angerTimer = 100;
            Hold();
            Loop.Frame();
            // Walking to and fro is measured while the animal is idle, so swerving on the run does
            // not count.
            if (animal.state == AnimalState.idle) (left, right) = (MathF.Min(left, animal.Position.X), MathF.Max(right, animal.Position.X));
            // Leaves out the first frames, in which an animal may still be gaining speed.
            if (frame > 10) (fastest, slowest) = (MathF.Max(fastest, animal.speed), MathF.Min(slowest, animal.speed));
        }
        diary.Measure("free start", "free, comes from {0} m behind", -start, 12);
        diary.Measure("free walk", "free, walks {0} m to and fro before its rider", right - left, 1);
        diary.Measure("free haste", "free, runs {0} m/s faster at times|free, keeps its pace", animal.IsFlyer() ? 0 : fastest - slowest, 4);
    }

    static Animal Begin(string species)
    {
        Recover();
        var animal = Sit<Animal>(species);
        // Set before Reset, so that Reset already finds the long run. The same rider speed for all
        // makes their paces comparable.
        animal.runLength = 100;
        animal.Reset();
        Rider.speed = 22;
        return animal;
    }

    static void Watch(Diary diary, Animal animal, string mood, float seconds)
    {
        float highest = 0, way = 0, start = 0, left = 0, right = 0, before = animal.Position.Y, rose = 0;
        int leaps = 0, frames = (int)(seconds * 60), frame = 0;
        // The counter lives on after the loop, because the average pace must be divided by the
        // frames really ridden, which are fewer if the ride ends early.
        for (; frame < frames && animal.state == AnimalState.ridden; frame++)
        {
            KeepToTheMiddle(animal);
            Hold();
            Loop.Frame();
            Notice(diary, animal, mood);
            float height = animal.Position.Y, rises = height - before;
            // A leap begins when the height grows after it last fell. Frames without a change keep
            // the old direction, so a pause on the way up does not count twice: 0, 0.2, 0.2, 0.4,
            // 0.1, 0.3 are two leaps.
            if (rises > 0 && rose <= 0) leaps++;
            (rose, before) = (rises != 0 ? rises : rose, height);
            // Birds start higher, and need a moment to come down to the height at which they are ridden.
            if (frame > 80) highest = MathF.Max(highest, height);
            // Adds up the pace as a share of what the rider asks for, so that 1 means the species
            // neither hurries nor dawdles.
            way += animal.speed / (Rider.speed * Rider.speedScale);
            if (frame == 40) start = way / 40;
            (left, right) = (MathF.Min(left, animal.currentAngle), MathF.Max(right, animal.currentAngle));
        }
        float asked = animal.Object.Euler.Y;
        // Steers for ten frames, a sixth of a second, and compares the heading before and after.
        // An animal that does not obey stays near 0 and gets the words behind the '|'.
        for (int i = 0; i < 10 && animal.state == AnimalState.ridden; i++)
        {
            animal.Turn(8);
            Frames(1);
        }
        diary.Measure(mood + " answer", $"{mood}, turns {{0}} degrees in a sixth of a second|{mood}, cannot be steered",
            MathF.Abs(Angles.Difference(asked, animal.Object.Euler.Y)), 4);
        // The doubled braces leave a {0} in the text, which Diary fills with the number when it
        // tells about it.
        diary.Measure(mood + " height", $"{mood}, rises {{0}} m high|{mood}, keeps its feet on the ground", highest, 0.4f);
        diary.Measure(mood + " leaps", $"{mood}, leaps {{0}} times in {seconds} seconds|{mood}, never leaps", leaps, 1);
        Pace(" speed", "runs", way / MathF.Max(frame, 1), 0.06f);
        Pace(" start", "sets out", start, 0.08f);
        // Takes the smaller of the two sides, so a swing from -5 to 3 degrees counts as 3, and a
        // drift to one side as 0.
        diary.Measure(mood + " sway", $"{mood}, sways {{0}} degrees by itself|{mood}, goes straight on", MathF.Min(-left, right), 3);

        // A pace within 5 percent of the rider's wish is not worth telling, so its words are
        // empty. The value is still kept, because others are compared with it.
        void Pace(string what, string does, float times, float scale) =>
            diary.Measure(mood + what, MathF.Abs(times - 1) < 0.05f ? "" : $"{mood}, {does} {{0}} times as fast as its rider asks for", times, scale);
    }

    /// <summary>What one sees when an animal of some kind is in some state.</summary>
    static readonly Dictionary<string, string> sights = new()
    {
        ["angry RollerState.sliding"] = "rolls up, and he runs on top", ["angry PenguinState.sliding"] = "throws itself on its belly",
        ["angry WombatState.underground"] = "digs in and takes him along", ["calm GriffinState.rising"] = "rises into the air after a run",
        ["angry ButterflyState.transforming"] = "stops, spins and gets wings", ["angry DarterState.darting"] = "pounces again and again",
        ["angry BolterState.running"] = "runs away between its tosses", ["calm SpringerState.bucking"] = "runs and tosses by turns",
    };

    static void Notice(Diary diary, Animal animal, string mood)
    {
        if (animal is AnimalGlider { gliding: true }) diary.Happens(mood, "takes off as soon as somebody sits on it");
        // Looks through the animal's public enum fields and builds names such as "angry
        // WombatState.underground" from them. Renaming such a type or value, or hiding the field,
        // silently loses the sight. The first sight in each mood stays.
        foreach (var state in animal.GetType().GetFields().Where(static field => field.FieldType.IsEnum))
            if (sights.TryGetValue($"{mood} {state.FieldType.Name}.{state.GetValue(animal)}", out var sight)) diary.Happens(mood, sight);
    }

    static string Meet(Diary diary, string species, int strength)
    {
        var animal = Begin(species);
        // About 96 frames, which gives birds time to come down to riding height before the
        // meeting.
        Along(animal, 1.6f);
        var other = Place("zebra0", ahead: 3);
        other.smashStrength = strength;
        (float patience, float z) = (20, animal.Position.Z);
        animal.angerTimer = patience;
        Bump(animal, other);
        // The timer was just set to 20, so what lies above it was gained by the meeting: 23 would
        // be a meal of 3 seconds. A ride that ended counts as 0.
        diary.Measure("meal", "stays calm {0} s longer for a meal", animal.state == AnimalState.ridden ? MathF.Max(animal.angerTimer - patience, 0) : 0, 0.4f);
        diary.Measure("lunge", "lunges {0} m at others", animal.Position.Z - z, 0.7f);
        Frames(2);
        // Looks first at what became of the other animal, and at the rider only if that one is
        // unharmed. "Crashes" and "passes" are on the Diary's list of uneventful things and must
        // be spelled as they are there.
        return other.state switch
        {
            AnimalState.eaten or AnimalState.waitingForRecycle => "eats it",
            AnimalState.crashed => Rider.state == PlayerState.flying ? "knocks it away and loses its rider"
                : animal.runSpeedModifier > 1.4f ? "lurches through it"
                : "knocks it off the track",
            AnimalState.knockback => "hugs or bumps it aside",
            _ => Rider.state == PlayerState.crashed ? "crashes" : animal.angerTimer > patience ? "likes it" : "passes",
        };
    }

    static string MeetThing(string species, int strength, string prop = "log", bool isAngry = false)
    {
        var animal = Begin(species);
        Along(animal, 1.6f);
        if (isAngry) Enrage(animal);
        if (isAngry) Along(animal, 0.2f);
        // Anger alone can end the ride, and then there is nothing left to bump with.
        if (animal.state != AnimalState.ridden) return "has no rider any more";
        var thing = Thing(animal, strength, prop);
        // Leapers get a direct call, because they react to a thing before they touch it. If they
        // take off, the bump is left out.
        if (animal is AnimalLeaper leaper) leaper.LeapingCollision(thing);
        if (animal is AnimalLeaper { leapState: not LeapState.none }) return "leaps over it from afar";
        // Read after the anger and the ride, so that a higher timer below can only come from the
        // thing itself.
        float patience = animal.angerTimer;
        Bump(animal, thing);
        Frames(8);
        // The order matters: a rider who crashed or flies is told first, then a vault, and the
        // thing itself last. Something smashed counts as eaten if the animal became more patient
        // by it.
        return Rider.state == PlayerState.crashed ? "crashes"
            : Rider.state == PlayerState.flying ? thing.smashed ? "breaks it, and its rider flies on" : "throws its rider clear"
            : animal is VaultingThrower { vaultState: not VaultState.none } or DropBear { vaultState: not VaultState.none } ? "springs on it and over"
            : thing.smashed ? animal.angerTimer > patience ? "eats it and is calm for longer" : "breaks it" : "runs on";
    }
}
