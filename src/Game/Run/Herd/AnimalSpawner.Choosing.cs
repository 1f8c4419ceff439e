namespace Trovano;

public sealed partial class AnimalSpawner
{
    /// <summary>The first metres of a run, in which no special animal comes.</summary>
    const float FirstMetres = 40;

    /// <summary>
    /// In the first ride of his own the player looks for zebras, and only they can be caught: their pen is the next thing he builds.
    /// </summary>
    public GenusName[] specialTutorialHerd = [GenusName.zebra];

    readonly List<AnimalSpawn> possibleSpawns = [];
    bool firstAnimal;

    void SpawnHerdAnimal_Default(Vector3 at, bool initialSpawnWave)
    {
        var track = LevelSpawner.Instance;
        var festival = ThemeManager.Instance.ZoneConfig;
        if (festival is null && track.LoadedArea == Area.Savannah && SpawnsAFirst(at)) return;

        var zones = festival?.zoneDefs ?? track.currentWorld!.activeZones;
        Requires.True(zones.Length > 0, "Current world has no active zones");
        int index = initialSpawnWave ? 0 : Player.Instance.currentZone;
        if ((uint)index >= (uint)zones.Length)
            throw new InvalidOperationException(
                $"Current Zone Idx is out of range of active zones. Current Zone Idx: {index}. Active Zone Count: {zones.Length}.");
        if (zones[index].herdAnimals.Length == 0)
        {
            // A boss may have the track to itself, also while the ride goes on after it was caught.
            if (festival is not null || zones == track.currentWorld!.zoneDefs) Log.Error($"No herd animals for zone def {index}");
            return;
        }
        possibleSpawns.Clear();
        foreach (var spawn in zones[index].herdAnimals)
            if (spawn is not null && track.IsInHerd(spawn.genusName)) possibleSpawns.Add(spawn);
        if (possibleSpawns.Count == 0)
        {
            Log.Error("No possible animals to spawn");
            return;
        }
        if (initialSpawnWave) track.CalculateHerdChanceCount(true);
        if (Draw() is not { } chosen) return;
        int skin = chosen.specifySkin.Length > 0 ? World.Dice.Pick(chosen.specifySkin) : AnySkin;
        var newcomer = SpawnAnimal(chosen.genusName, at, skin);
        // The herd comes from behind a rider who rests. Crabs and alligators stay where they come, and there would be hundreds of them after an hour.
        if (!initialSpawnWave && newcomer?.state == AnimalState.idle && at.Z < Player.Instance.Position.Z) newcomer.RecycleAnimal();
    }

    AnimalSpawn? Draw()
    {
        float dice = World.Dice.Range(0, currentHerdChanceCount);
        AnimalSpawn? chosen = null;
        foreach (var spawn in possibleSpawns)
        {
            if (AnimalManager.Instance.GetAnimalMeta(spawn.genusName) is null) continue;
            chosen = spawn;
            dice -= LevelSpawner.WeightOf(spawn);
            if (dice <= 0) break;
        }
        return chosen;
    }

    /// <summary>
    /// Places an elephant soon after the start if the player has none yet, and otherwise perhaps an ostrich. False if it placed neither.
    /// </summary>
    bool SpawnsAFirst(Vector3 at)
    {
        if (BossMissionManager.IsBossAbout) return false;
        if (Player.Instance.Position.Z < FirstMetres)
        {
            firstAnimal = true;
            return false;
        }
        if (!firstAnimal) return false;
        firstAnimal = false;
        if (IsMissing(GenusName.elephant)) return SpawnAnimal(GenusName.elephant, at) is not null;
        return LevelSpawner.Instance.IsInHerd(GenusName.ostrich) && IsMissing(GenusName.ostrich) && World.Dice.Range(0, 2) == 1
            && SpawnAnimal(GenusName.ostrich, at) is not null;
    }

    static bool IsMissing(GenusName genus) => ZooManager.Instance.Tamed(genus) == 0;

    void SpawnHerdAnimal_Tutorial(bool initialSpawnWave)
    {
        if (World.Dice.Range(0, 3) == 1) return;
        var at = PlaceInTheHerd(initialSpawnWave);
        if (Player.Instance.Position.Z < FirstMetres)
        {
            SpawnAnimal(GenusName.buffalo, at, NaturalSkin);
            firstAnimal = true;
        }
        else if (!firstAnimal) SpawnAnimal(World.Dice.Pick(specialTutorialHerd), at, NaturalSkin);
        else
        {
            // A rare one would have to wait at home until he has tamed a plain one.
            SpawnAnimal(GenusName.zebra, at, NaturalSkin);
            firstAnimal = false;
        }
    }
}
