namespace Trovano;

/// <summary>Brings the herd into the ride: decides when the next animal comes, where, and which one.</summary>
[Order(-20)]
public sealed partial class AnimalSpawner : Singleton<AnimalSpawner>
{
    /// <summary>Metres a second. If the rider is slower than this, animals come from behind him.</summary>
    const float SlowRider = 10;

    const float SoonestForSlowRider = 1.4f, LatestSeconds = 2, MovedBack = 10, ComesFromBehind = 20;

    /// <summary>
    /// Seconds between animals while the player still reads the task of his first ride. A whole herd passes him meanwhile, so that he
    /// doesn't start on an empty track.
    /// </summary>
    const float SoonestBeforeTheStart = 0.2f;

    /// <summary>Metres ahead of the rider where animals come into the run, and behind it where they leave.</summary>
    public float animalSpawnPosition = 90, animalDespawnPosition = -70;

    public float distSinceLastSpawn, timeSinceLastSpawn, lastFrameZPos;

    /// <summary>The sum of the chances of all species in the current zone's herd. The track calculates it at each new zone.</summary>
    public float currentHerdChanceCount;

    public PathState pathState;

    public override void OnStart()
    {
        const float onPaddedScreens = 125;
        if (SettingsManager.Instance.RequiresPadding) animalSpawnPosition = onPaddedScreens;
    }

    public override void OnUpdate()
    {
        Requires.SingletonExists(GM.Instance, "GM");
        Requires.SingletonExists(Player.Instance, "Player");
        Requires.SingletonExists(LevelSpawner.Instance, "LevelSpawner");
        SendLeaversToTheirPools();
        UpdatePositionalSpawns();
        if (GM.Instance.gameState != GameState.Game) return;

        float z = Player.Instance.Position.Z;
        distSinceLastSpawn += z - lastFrameZPos;
        if (lastFrameZPos - z > MovedBack) hasRevived = true;
        lastFrameZPos = z;
        if (LevelSpawner.Instance.currentWorld.Live is not { } world) return;
        Requires.True((uint)Player.Instance.currentZone < (uint)world.activeZones.Length, "Player zone out of range");

        float waited = timeSinceLastSpawn;
        timeSinceLastSpawn += Time.Step;
        if (!IsDue(waited, z, world.activeZones[Player.Instance.currentZone])) return;
        TryFallbackBossSpawn(z);
        SpawnHerdAnimal(0, initialSpawnWave: false);
        distSinceLastSpawn = timeSinceLastSpawn = 0;
    }

    /// <summary>
    /// Whether the next animal should come. The herd comes in waves: up to three times as dense at one place of the track as at another.
    /// </summary>
    bool IsDue(float waited, float z, ZoneDef zone) =>
        waited > (ReadsFirst ? SoonestBeforeTheStart : SoonestForSlowRider) && Player.Instance.averageSpeed < SlowRider
        || distSinceLastSpawn > (2 - MathF.Cos(0.01f * z)) * zone.metersPerAnimal
        || waited > LatestSeconds;

    static bool ReadsFirst => TutorialController.Instance.activeState == eTutorialState.Savannah && Player.Instance.state == PlayerState.waitingForStart;

    public void InitialSpawnWave()
    {
        for (int offset = 0; animalSpawnPosition - animalDespawnPosition > offset; offset += World.Dice.Range(14, 38))
            SpawnHerdAnimal(offset, initialSpawnWave: true);
        if (TutorialController.Instance.activeState is eTutorialState.Inactive or eTutorialState.Savannah && LevelSpawner.Instance.currentWorld.Alive)
            SpawnOpeningHerd();
    }

    /// <summary>Places animals to the left and to the right by turns, so that the rider lands in the middle of them.</summary>
    void SpawnOpeningHerd()
    {
        var herd = RunFeel.Tuned.OpeningHerd;
        int side = 1;
        // In the first ride the player looks for a zebra: he sees some from the first moment, but has to ride a while until he reaches them.
        const float zebrasFrom = 65;
        bool isLesson = TutorialController.Instance.activeState == eTutorialState.Savannah;
        // The player reads his task before he starts, and these animals run past him meanwhile.
        float from = isLesson ? animalDespawnPosition + ComesFromBehind : herd.From;
        for (float z = from; z < herd.To; z += herd.Apart, side = -side)
        {
            var at = new Vector3(side * World.Dice.Range(herd.FreeLane, herd.Width / 2), 0, z);
            if (isLesson) SpawnAnimal(z < zebrasFrom ? GenusName.buffalo : World.Dice.Pick(specialTutorialHerd), at, NaturalSkin);
            else SpawnHerdAnimal_Default(at, initialSpawnWave: true);
        }
    }

    /// <summary>Places animals ahead of a rider who returns after a fall. The herd ran on while he was asked, and the track would be empty.</summary>
    public void BringTheHerdBack(Vector3 to)
    {
        var herd = RunFeel.Tuned.ReturningHerd;
        int side = 1;
        for (float ahead = herd.From; ahead < herd.To; ahead += herd.Apart, side = -side)
        {
            pathState = LevelSpawner.Instance.GetPathStateAt(to.Z + ahead);
            if (!pathState.isValid) continue;
            var at = SomewhereAcross();
            at.X = to.X + side * MathF.Max(MathF.Abs(at.X - to.X), herd.FreeLane);
            if (at.X > pathState.leftWallX + 2 && at.X < pathState.rightWallX - 2) SpawnHerdAnimal_Default(at, initialSpawnWave: false);
        }
    }

    public void SpawnHerdAnimal(float zModifier, bool initialSpawnWave)
    {
        var track = LevelSpawner.Instance;
        if (!track.currentWorld.Alive)
        {
            Log.Error("LevelSpawner::currentWorld is null");
            return;
        }
        float rider = Player.Instance.Position.Z, behind = rider + animalDespawnPosition + ComesFromBehind;
        if (initialSpawnWave)
            // No track lies there yet. Every run begins at least this wide.
            pathState = pathState with { isValid = true, zPos = behind + zModifier, leftWallX = -10, rightWallX = 10, width = 20 };
        else pathState = track.GetPathStateAt(Player.Instance.averageSpeed >= SlowRider ? rider + animalSpawnPosition : behind);
        if (!pathState.isValid)
        {
            Log.Warning("Invalid path state, no herd spawned");
            return;
        }
        if (TutorialController.Instance.activeState == eTutorialState.Savannah) SpawnHerdAnimal_Tutorial(initialSpawnWave);
        else if (TutorialController.Instance.activeState == eTutorialState.Inactive)
            SpawnHerdAnimal_Default(PlaceInTheHerd(initialSpawnWave), initialSpawnWave);
    }

    Vector3 PlaceInTheHerd(bool initialSpawnWave) => initialSpawnWave ? OffTheLane(SomewhereAcross()) : SomewhereAcross();

    /// <summary>Keeps the middle of the track free: an animal there would end the ride at its very start.</summary>
    static Vector3 OffTheLane(Vector3 at) => at with { X = MathF.CopySign(MathF.Max(MathF.Abs(at.X), RunFeel.Tuned.OpeningHerd.FreeLane), at.X) };

    Vector3 SomewhereAcross()
    {
        const float fromTheWall = 2;
        const int tries = 8;
        Vector3 at = default;
        for (int i = 0; i < tries; i++)
        {
            at = new(World.Dice.Range(pathState.leftWallX + fromTheWall, pathState.rightWallX - fromTheWall), 0, pathState.zPos);
            // Tries again if there is a chasm. Where no track lies yet nothing is found, and any place will do.
            if (Physics.Ray(at with { Y = -5 }, Vector3.UnitY, 6, Layers.RaycastObstacle) is null) break;
        }
        return at;
    }
}
