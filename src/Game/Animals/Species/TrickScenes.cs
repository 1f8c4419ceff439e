/*
 * Stages one scene for each entry of films and lays its eight pictures out on a single page. Trick
 * starts Shoot as a routine on the player. Shoot prepares the animal, its anger, its obstacle and
 * its companion, waits for the moment that matters, and then moves the camera with LookAt and adds
 * one picture at a time to the shared strip. Only after the last picture does it call done, and
 * then Develop turns the strip into the page.
 */
namespace Trovano;

/// <summary>The special ability of each species in eight pictures. The animal is ridden in its own world.</summary>
sealed partial class TrickScenes : RideScenes
{
    /// <summary>
    /// Pictures has to be a multiple of Columns, because the number of rows is a whole-number
    /// division. With these values the page is 4 * 408 + 8 = 1640 wide and 2 * 408 + 8 = 824 high.
    /// </summary>
    const int Pictures = 8, Columns = 4, PictureSize = 400, Gap = 8;

    static string[] Tricks => [.. films.Keys];

    [Scene(ForEach = nameof(Tricks))]
    void Trick(string name)
    {
        const float atTheLatest = 24, aMoment = 0.1f;
        Size = (Columns * (PictureSize + Gap) + Gap, Pictures / Columns * (PictureSize + Gap) + Gap);
        var strip = new List<Picture>();
        // The species is the part of the key before the space, so "walrus waits" films the walrus
        // with settings of its own. Once the page is shown, Seconds becomes the present time plus
        // a moment.
        Ride(atTheLatest, () => Player.Instance.Run(Shoot(name.Split(' ')[0], films[name], strip, () =>
        {
            Show(Develop(strip));
            Seconds = (float)Time.Real + aMoment;
        })), area: films[name].World);
    }

    static Steps Shoot(string species, Film film, List<Picture> strip, Action done)
    {
        RideIntoIt();
        // Without the marks above animals that the player has not caught yet.
        AnimalSpawner.Instance.newAnimalPrefab = null;
        Teach(AnimalManager.Instance.GetAnimalVariant(species + "0")!);
        if (!film.IsFree) SitOn(species + "0");
        // In a free film the player keeps the steed it already has, and "Ahead" is how far before
        // that steed the star appears.
        var star = film.IsFree ? Spawn(species + "0", film.Ahead) : Player.Instance.steed!;
        star.anim!.OnlyWhenSeen = false;
        AnimalCaptureController.Instance.CancelCapturing();
        if (film.From > 0)
        {
            (star.warningLength, star.angerTimer) = (0.3f, 0.05f);
            // The stage rises in the animal's own updates, so each pass has to give up a frame
            // before it is tested again.
            for (; star.angerStage < film.From; Tire(star)) yield return default;
        }
        if (film.Perch is { } perch)
        {
            Wait(star, TrackThings.Find(film.World.ToString(), perch), Scenery.About(WorldPlan.Of(film.World.ToString()).Place, perch).Perch!.Value);
            yield return Waits.Until(() => star.speed > 0);
        }
        yield return Waits.Seconds(film.After);
        // Measured only after the pause, from where the animal is by then. For the seal the six
        // pieces of ice stand 24, 31, 38, 45, 52 and 59 metres ahead.
        float place = star.Position.Z + film.Ahead;
        for (int i = 0; i < film.Things && film.Thing is { } thing; i++)
            PutUp(TrackThings.Find(film.World.ToString(), thing), new(star.Position.X, 0, place + i * EachThingTakes));
        var other = film.Other is { } skin ? Spawn(skin, film.Ahead) : null;
        // Chooses when the pictures begin. A race begins at once, a chase when the other animal is
        // less than 6 metres ahead, and a leap within 9 metres of the first obstacle or as soon as
        // a leaper prepares. The goat's log pile is 22 metres away, so it runs about 13 metres
        // first.
        if (film.Angle == Angle.Race) other!.state = AnimalState.ignoreAll;
        else if (other is not null) yield return Waits.Until(() => other.Position.Z - star.Position.Z < 6);
        else if (film.Thing is not null)
            yield return Waits.Until(() => star.Position.Z > place - JustBefore || star is AnimalLeaper { leapState: LeapState.preparing });
        if (star is AnimalTrex hunter)
        {
            yield return Waits.Until(() => hunter.trexState == AnimalTrex.TrexState.running);
            yield return Waits.Seconds(BeforeItLunges);
        }

        var eye = Scene.Add(new GameObject("film")).Add<Camera>(static c => c.Enabled = false);
        var (start, pace) = (star.Position, star.speed / star.runSpeedModifier);
        for (int i = 0; i < Pictures; i++)
        {
            // By default TiresAfter equals Pictures, so this is never reached. For the hippo it
            // holds the fifth picture back until the anger is at stage 2.
            if (i == film.TiresAfter)
                for (; star.angerStage < 2; Tire(star)) yield return default;
            yield return Waits.FrameEnd;
            // The rival is placed by calculation, so its speed is exactly steady. At a pace of 10
            // and 0.15 seconds between pictures, the fifth picture has it 3 + 10 * 4 * 0.15 = 9
            // metres past the start.
            if (film.Angle == Angle.Race) other!.Position = start + new Vector3(Beside, 0, FallsBehind + pace * i * film.Between);
            LookAt(film.Angle, star, film.Angle == Angle.Race ? other!.Position with { X = start.X } : start, eye);
            strip.Add(Photos.Take(eye, PictureSize));
            // With TiresAfter at 4 this waits after the sixth picture, so that the last two show
            // the rider in the air.
            if (i > film.TiresAfter && i == Pictures - 3) yield return Waits.Until(static () => Player.Instance.state == PlayerState.flying);
            yield return Waits.Seconds(i < film.TiresAfter ? film.Between : UntilItEnds);
        }
        done();
    }

    const float EachThingTakes = 7, JustBefore = 9, Beside = -3.6f, FallsBehind = 3, UntilItEnds = 0.14f, BeforeItLunges = 0.7f;

    /// <summary>Gives the animal the upgrade that it needs for its special ability.</summary>
    static void Teach(AnimalVariantMetaBase star)
    {
        if (star.baseAnimalMeta!.upgradeModifiers.Find(static level => level.key == UpgradeKeys.special) is { } trick)
            star.animalUpgrades!.GetUpgrade(trick.key)!.Set(trick.value);
    }

    static void PutUp(GameObject thing, Vector3 at) => Pools.Take(thing, at).Get<Obstacle>()?.OnSpawn();

    static Animal Spawn(string skin, float ahead)
    {
        var animal = AnimalSpawner.Instance.SpawnAnimal(AnimalManager.Instance.GetAnimalVariant(skin)!,
            Player.Instance.steed!.Position with { Y = 0 } + new Vector3(0, 0, ahead), 0, true)!;
        animal.anim!.OnlyWhenSeen = false;
        return animal;
    }

    static void Wait(Animal star, GameObject on, Vector3 perch)
    {
        // The perch has to be put up first, because the next step lifts the animal by the offset
        // and its position would no longer be the foot of the perch.
        PutUp(on, star.Position);
        (star.Position, star.Object.Euler, star.state) = (star.Position + perch, new(0, 180, 0), AnimalState.idle);
        star.SetAnimBool("isIdle", true);
    }

    /// <summary>Tires the animal. Some species have energy instead of patience.</summary>
    static void Tire(Animal animal)
    {
        // Each value is only ever lowered, so calling this every frame can't give the animal new
        // strength: an energy of 0.02 stays 0.02.
        if (animal is AnimalStopper stopper) stopper.energy = MathF.Min(stopper.energy, 0.05f);
        else if (animal is AnimalTurtle turtle) turtle.energy = MathF.Min(turtle.energy, 2);
        else animal.angerTimer = MathF.Min(animal.angerTimer, 0.3f);
    }

    /// <summary>
    /// Points the camera. From the side the animal stays in the middle, and the ground shows how high it is. A rider who was thrown or is
    /// hunted is in the picture too.
    /// </summary>
    static void LookAt(Angle angle, Animal star, Vector3 start, Camera eye)
    {
        const float follows = 0.6f, usual = 44, widerEachMetre = 2.4f;
        // The camera rises by only 0.6 of the animal's height. At 5 metres it aims as if the
        // animal were at 3, so the animal moves up in the picture.
        var at = star.Position with { Y = follows * star.Position.Y };
        bool isTorn = star is AnimalTrex ? Player.Instance.state == PlayerState.riding : Player.Instance.state is PlayerState.flying or PlayerState.landing;
        var off = isTorn ? Player.Instance.Position - star.Position : default;
        // The animal isn't steered, so it is seldom in the middle of the track when the film begins.
        float lane = start.X + LevelSpawner.Instance.GetPathStateAt(at.Z).pathMiddle - LevelSpawner.Instance.GetPathStateAt(start.Z).pathMiddle;
        // The lane keeps the distance from the middle of the track that the animal had at the
        // start. If it began 1 metre beside the middle, the camera stays 1 metre beside it round
        // the bends. Only the side view moves halfway towards a separated rider.
        var (from, to) = angle switch
        {
            Angle.Behind => (new Vector3(lane, 9, at.Z - 13), new Vector3(lane, 0, at.Z + 3)),
            Angle.Before => (start + new Vector3(0, 4, -14), start + new Vector3(0, 1.4f, 0)),
            Angle.Race => (start + new Vector3(14, 5, -5.5f), start + new Vector3(0, 3, 0.6f)),
            _ => (at + off / 2 + new Vector3(14, 5, -5.5f), at + off / 2 + new Vector3(0, 3, 0.6f)),
        };
        eye.Position = from;
        // A rider 5 metres away widens the view from 44 to 56 degrees, and without a separated
        // rider it stays at 44.
        eye.FieldOfViewDegrees = usual + widerEachMetre * off.Length();
        eye.Object.LookAt(to);
        eye.Subject = star.Position + Vector3.UnitY;
    }

    static GameObject Develop(List<Picture> strip)
    {
        var size = new Vector2(Columns * (PictureSize + Gap) + Gap, Pictures / Columns * (PictureSize + Gap) + Gap);
        var page = Kit.Box("film").Fill().And<Canvas>(canvas => (canvas.Design, canvas.SortingOrder) = (size, 100));
        for (int i = 0; i < strip.Count; i++)
        {
            var picture = Texture.FromPicture(strip[i]);
            const float step = PictureSize + Gap;
            // Counts from the centre of the page, with y upwards. Picture 0 lies at (-612, 204),
            // and picture 5, in the second column of the second row, at (-204, -204).
            var middle = new Vector2((i % Columns + 0.5f) * step + Gap / 2 - size.X / 2, size.Y / 2 - (i / Columns + 0.5f) * step - Gap / 2);
            page.Add(Kit.Box("picture" + i).At(Anchor.Centre, middle.X, middle.Y, PictureSize, PictureSize)
                .And<RawImage>(image => (image.Texture, image.Radius) = (picture, 14)));
        }
        return page;
    }
}
