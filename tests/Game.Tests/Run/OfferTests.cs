/*
 * Rides through each zone of each land and measures whether its animals find what their tricks
 * need. Grounds supplies the pairs of land and zone, Herds names the species that run there, and
 * NeedOf turns a species into a Need or into null. LeadAlong then moves through the zone while
 * Counts scores each thing met, and the average for a kilometre has to reach Least.
 */
using System.Globalization;

namespace Game.Tests.Run;

/// <summary>Every species has a trick for which it needs something, such as bushes to eat. Each land offers enough of that where the species runs.</summary>
public class OfferTests : RunGame
{
    /// <summary>What a kind of animal looks for, and how much of it a kilometre is enough.</summary>
    sealed record Need(string What, float Least, Func<Component, float> Counts);

    /// <summary>
    /// Each fitting obstacle counts as one, and the edges of the level do not count at all.
    /// </summary>
    static Need Things(string what, float least, Func<Obstacle, bool> fits) =>
        new(what, least, thing => thing is Obstacle { isEdge: false } obstacle && fits(obstacle) ? 1 : 0);

    /// <summary>
    /// A thing to leap over has to be stronger than 3 and within the strength of this very animal,
    /// so the same rock may count for one species and not for another.
    /// </summary>
    static Need? NeedOf(Animal animal) => animal switch
    {
        AnimalTreeEater => Things("bushes", 7, static thing => thing.type == ObstacleType.Shrub),
        AnimalLeaper leaper => Things("things to leap over", 2, thing => thing.smashStrength > 3 && thing.smashStrength <= leaper.leapStrength),
        AnimalVaulter or AnimalSmallVaulter => Things("things to vault", 10, thing => thing.smashStrength <= ((VaultingThrower)animal).vaultStrength),
        Seal or Walrus =>
            new("square metres of ice", 800, static ground => ground is Ice && ground.Get<Collider>() is { } plate ? plate.Size.X * plate.Size.Z : 0),
        _ => null,
    };

    public static TheoryData<string, string> Grounds()
    {
        var all = new TheoryData<string, string>();
        foreach (var land in Enum.GetValues<Area>())
            if (land is not (Area.None or Area.Tutorial))
                foreach (string zone in WorldPlan.Of(land.ToString()).Zones) all.Add(land.ToString(), zone);
        return all;
    }

    [Theory, MemberData(nameof(Grounds))]
    public void Whoever_runs_here_finds_what_his_trick_needs(string area, string zone)
    {
        // With the head start of 20 metres the ride ends at 960, before the next zone begins at
        // 1000.
        const float metres = 940;
        var land = Enum.Parse<Area>(area);
        // The place of the zone in its land picks both the herd and the start: the zone at index 1
        // is ridden from 1020.
        int index = Array.IndexOf(WorldPlan.Of(area).Zones, zone);
        var wanted = Herds.Of(land)[index].Select(static row => row.Genus.Name).Distinct()
            .Select(static name => (Name: name, Animal: Resources.Template($"StandaloneAnimals/{name}/{name}0")?.Get<Animal>()))
            .Where(static pair => pair.Animal is not null)
            .Select(static pair => (pair.Name, Need: NeedOf(pair.Animal!))).Where(static pair => pair.Need is not null).ToArray();
        // No species here has a need that can be measured, so there is nothing to ride for.
        if (wanted.Length == 0) return;

        const int rides = 3;
        // Holds averages for a kilometre, as each find adds 1000 / 940 / 3 of its worth. Twenty
        // bushes in three rides make 7.09 and are enough for a need of 7, but nineteen make 6.74
        // and are not.
        float[] found = new float[wanted.Length];
        for (ulong dice = 1; dice <= rides; dice++)
        {
            EnterTheZoo();
            World.Seed(dice);
            SetOut(land, headStart: index * 1000 + 20);
            // A thing stays on the track for several steps, and its whole metres let it count
            // once. The set is new for each ride, since another ride may have something at the
            // same place.
            var met = new HashSet<(int, int)>();
            LeadAlong(metres, () =>
            {
                // Ice is looked for in the combined instances of the blocks, hidden ones included,
                // and not among the spawned objects.
                foreach (var thing in Track.currentBlocks.SelectMany(static block => block.poolSpawnedObjects)
                    .Where(static thing => thing.Alive).Select(static thing => thing.Get<Obstacle>()).OfType<Component>()
                    .Concat(Track.currentBlocks.SelectMany(static block => block.combinedInstance?.All<Ice>(hidden: true) ?? [])))
                    if (met.Add(((int)thing.Position.X, (int)thing.Position.Z)))
                        for (int i = 0; i < wanted.Length; i++) found[i] += wanted[i].Need!.Counts(thing) * 1000 / metres / rides;
            }, step: 16);
        }
        Assert.All(wanted, (one, i) => Assert.True(found[i] >= one.Need!.Least,
            string.Create(CultureInfo.InvariantCulture, $"{one.Name} finds {found[i]:0.#} {one.Need.What} a kilometre, and {one.Need.Least} are enough: draw more in content/Worlds/{area}/Zones/{zone}.json")));
    }
}
