/*
 * Builds a stretch of track for each zone and, in some scenes, a herd that runs along it. Lay
 * calls LayTrack for light, camera, walls, ground and far track, then scatters props. Ride comes
 * after that, because it hangs the camera that LayTrack has placed on a new herd object. Onward
 * moves this one object, and what Gallop adds to it comes along, so the animals keep their places
 * in the picture.
 */
namespace Trovano;

/// <summary>Each zone as the rider sees it, on a piece of track that is made for the scene.</summary>
sealed partial class TrackScenes : Scenes
{
    static readonly WallKind[] bends = [WallKind.Straight, WallKind.Widen2, WallKind.Narrow2, WallKind.Straight, WallKind.Narrow4, WallKind.Widen4];

    /// <summary>The picture that stands for the whole game.</summary>
    [Scene]
    void Run()
    {
        Plain();
        var herd = Ride("buffalo");
        (string Species, float X, float Z)[] others =
        [
            ("zebra", -4.4f, 9), ("zebra", -7.2f, 14), ("ostrich", 4.6f, 7.5f), ("lion", 1.2f, 15), ("elephant", 7.8f, 21), ("buffalo", -3, 25),
            ("giraffe", -8.6f, 33), ("zebra", 0.5f, 33), ("ostrich", -9.5f, 40), ("elephant", -1.5f, 45), ("lion", 8, 42), ("horse", 3.8f, 36),
        ];
        foreach (var (species, x, z) in others) Gallop(herd, species, x, z);
        // Gallop puts animals on the ground, so the height is added afterwards.
        Gallop(herd, "vulture", -3.5f, 38).LocalPosition += new Vector3(0, 11, 0);
    }

    /// <summary>Forty animals at once, to measure what drawing them costs.</summary>
    [Scene]
    void Rush()
    {
        const int animals = 40;
        string[] lanes = ["ostrich", "lion", "elephant", "zebra", "buffalo"];
        Plain();
        var herd = Ride("buffalo");
        // Five lanes, 4.6 metres apart, hold one species each, in eight rows. For i = 7 that is an
        // elephant at x = 0, z = 8 + 8.5 + 1 = 17.5; the division of i is a whole-number one.
        for (int i = 0; i < animals; i++) Gallop(herd, lanes[i % lanes.Length], (i % lanes.Length - 2) * 4.6f, 8 + i / lanes.Length * 8.5f + i % 3);
        Size = (540, 960);
    }

    GameObject Ride(string mount)
    {
        var herd = Show(new GameObject("herd"));
        herd.Add<Onward>();
        // The herd is still at the origin here, and from now on the camera moves with it.
        Camera.Object.SetParent(herd);
        var steed = Gallop(herd, mount, 0, 0);
        var rider = steed.Find("playerJoint")!.Add(RiderLook.Build());
        var body = rider.Find("ctrl_main")!;
        body.Find("hatAnchor")!.Add(HatLook.Build("hat", "straw", [], null));
        var moves = body.Add<Animator>(a => a.Controller = RiderMoves.On(mount));
        moves.SetBool("isRunning", true);
        moves.SetBool("isReadyToJump", true);
        steed.Get<Animator>()!.SetTrigger("isLandedOn");

        var lasso = LassoLook.PutInHand(rider);
        lasso.Find("jointLoop")!.LocalPosition = new(-0.9f, 2.9f, 0.3f);
        lasso.Get<Animator>()!.SetBool("isSpin", true);
        Seconds = 1.6f;
        return herd;
    }

    static GameObject Gallop(GameObject herd, string species, float x, float z, string skin = "")
    {
        var animal = herd.Add(AnimalLook.Build(species, skin));
        animal.LocalPosition = new(x, 0, z);
        var animator = animal.Get<Animator>()!;
        animator.Controller = AnimalMoves.InTheRun(species);
        // Cycles per metre times metres per second gives cycles per second, so the steps fit the
        // ground covered: 0.25 would give 4.5.
        animator.SetFloat("runAnimScale", AnimalMoves.CyclesPerMetre(species) * Onward.MetresPerSecond);
        // No two animals run in step, and none runs quite parallel to the next.
        animator.Play("running", time: MathF.Abs(x * 0.37f + z * 0.13f) % 1);
        // The sine takes radians and the result is in degrees, from -14 to 14: z = 9 gives about
        // -6.4.
        animal.Euler = new(0, 14 * MathF.Sin(z + 0.9f), 0);
        animal.Add<Disc>();
        // Flying animals leave before dust and hoof prints are added, but they do get a Disc.
        if (AnimalLook.Shape(species).Gait == Gait.Fly) return animal;
        animal.Add(new GameObject("dust")).Add<Particles>(p => (p.Style, p.Colour) = (ParticleStyle.Of("RunDust"), Colour.Hex("#ffe8cc")));
        animal.Add(new GameObject("prints")).Add<Particles>(p => p.Style = ParticleStyle.Of("HoofPrints"));
        return animal;
    }

    sealed class Onward : Component
    {
        /// <summary>
        /// Gallop reads this too, so a change of speed also changes the pace of the legs.
        /// </summary>
        public const float MetresPerSecond = 18;
        public override void OnUpdate() => Object.Position += new Vector3(0, 0, MetresPerSecond * Time.Step);
    }

    [Scene] void Plain() => Lay("Savannah", "plain", low: false, "turf", "turfSmall", "tuftDry", "pebbles", "boulder", "termiteHill", "log");
    [Scene] void Canyon() => Lay("Savannah", "canyon", low: false, "turfSmall", "tuftDry", "pebbles", "tallRock", "cactus", "bones");
    [Scene] void Waterhole() => Lay("Savannah", "waterhole", low: true, "turf", "turfSmall", "tuft", "flowers", "pebbles", "boulder", "log");

    /// <summary>The last three props are obstacles. Those before them are scattered in large numbers.</summary>
    void Lay(string place, string zone, bool low, params string[] props)
    {
        LayTrack(place, zone, width: 32, low, bends);
        var dice = new Dice(3);
        // Needs at least four props, because with three the remainder would be a division by zero.
        // Plain has seven, so its first four take turns.
        for (int i = 0; i < 46; i++) Scatter(props[i % (props.Length - 3)], dice.Range(-12f, 12f), dice.Range(-4f, 110f));
        // Obstacles alternate between left and right, at least 4 metres from the middle, at z =
        // 20, 34 and so on to 90. They are taken from the end of the list backwards.
        for (int i = 0; i < 6; i++) Scatter(props[^(i % 3 + 1)], (i % 2 * 2 - 1) * dice.Range(4f, 11f), 20 + i * 14);

        void Scatter(string prop, float x, float z) =>
            Show(Scenery.Build(place, zone, prop, dice.Range(0, 100)), new(x, 0, z)).LocalEuler = new(0, dice.Range(0, 4) * 90, 0);
    }

    /// <summary>The tiles alternate, but a low bank on the left is straight.</summary>
    void LayTrack(string place, string zone, float width, bool low, WallKind[] kinds)
    {
        Environment.Current = Lighting.Of(place);
        View(new(0, 12.6f, -15.2f), new(0, 2, 12), 52);
        Camera.GroundDrop = 0.00045f;
        Show(Backdrop.Build(place, zone));
        float left = -width / 2, right = width / 2;
        // Each tile starts at the last edge and adds its own end, so eleven tiles leave twelve
        // edges, as GroundMaker needs them.
        var edges = new List<TrackEdge> { new(-32, left, right) };
        for (int i = 0; i < 11; i++)
        {
            float z = edges[^1].Z;
            var kind = kinds[i % kinds.Length];
            Show(Scenery.BuildWall(place, zone, low ? WallKind.StraightLow : kind, i), new(left, 0, z));
            // The right wall is the left one mirrored, with the next number so that the two sides
            // don't get the same one.
            Show(Scenery.BuildWall(place, zone, kind, i + 1), new(right, 0, z)).LocalScale = new(-1, 1, 1);
            // The edges move only after both walls are placed, because a wall stands where its
            // tile begins. A low left wall is straight, so its edge must stay.
            left -= low ? 0 : kind.Outward();
            right += kind.Outward();
            edges.Add(new(z + WallTile.Length, left, right));
        }
        var ground = new GameObject("ground");
        Scenery.Show(ground, Scenery.Ground(place, zone, [.. edges], 1), farMesh: null, Scenery.Skin(place, zone, Paint.Land)).CastsShadow = false;
        Show(ground);

        var far = new GameObject("far track");
        var ahead = far.Add<FarTrack>();
        Show(far);
        // Continue uses the tiles and ground that FarTrack makes in OnCreate, so it comes last. It
        // begins at the final edge, where the laid track ends.
        ahead.Continue(place, zone, Scenery.Skin(place, zone, Paint.Land), edges[^1], leftIsUp: !low, rightIsUp: true);
    }
}
