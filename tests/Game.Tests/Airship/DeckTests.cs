/*
 * Checks how a ship lines up its pens and what goes with them: places, links, fences, people, the
 * visitors' path and the memory a frame costs. Typically a test boards a ship with chosen animals,
 * changes something through the game's managers and then reads the deck. It can be read section by
 * section through Next or pen by pen through the chain, and both ways must agree. Unloading a ship
 * or exchanging fences is followed by a few frames before the result is read.
 */
using Trovano;

namespace Game.Tests.Airship;

public sealed class DeckTests : ShipGame
{
    /// <summary>If the number of small pens is odd, the last one stands beside a garden.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void Small_pens_stand_in_pairs_and_giants_alone(int level)
    {
        Board(level, []);
        var isGiant = SpeciesWithASlot().ToLookup(static species => Pen(species.genusName).isBig, static species => species.genusName);
        // One known giant and one known small animal prove that the split works, since a lookup
        // gives an empty group for a missing key and would hide a mistake.
        Assert.Equal((true, false), (isGiant[true].Contains(GenusName.elephant), isGiant[true].Contains(GenusName.zebra)));
        // With five small pens a to e and one giant g this gives "a 0+b -20; ", "c 0+d -20; ", "e
        // 0 +free; " and "g -20; ". Giants come after all small pens.
        string[] expected =
        [
            .. isGiant[false].Chunk(2).Select(static pair => pair is [var right, var left] ? $"{right} 0+{left} -20; " : $"{pair[0]} 0 +free; "),
            .. isGiant[true].Select(static giant => $"{giant} -20; "),
        ];
        // The real deck is written in the same notation, so one comparison covers order, pairing
        // and X positions. A garden that is on beside a full pair or a giant adds " +free" and
        // fails the test too.
        string plan = "";
        for (var section = Ship.FirstSection; section is not null; section = section.Next)
            plan += string.Join('+', section.Pens.Select(static pen => $"{pen.genus} {pen.LocalPosition.X}"))
                + (section.Object.Find("flowerGarden") is { On: true } ? " +free" : "") + "; ";
        Assert.Equal(string.Concat(expected), plan);
        // Sections are 28 apart, measured from the first one: 0, 28, 56 and so on.
        Assert.Equal(expected.Select(static (_, place) => 28f * place), Sections().Select(static s => s.Position.Z - Ship.FirstSection!.Position.Z));
        Assert.All(Chain(), static pen => Assert.Equal(6, pen.LocalPosition.Z));
        NothingWentWrong();
    }

    /// <summary>Checks every pen that is added later, wherever its place is.</summary>
    [Fact]
    public void The_chain_leads_past_every_pen_both_ways()
    {
        Board(0, []);
        for (int level = 1; level < 25; level++)
        {
            // Counted before growing, because each level from 1 to 24 has to bring at least one
            // pen.
            int before = Chain().Count;
            Grow(level);
            // Growing alone need not build the pens, so those with a slot but no enclosure are
            // built here, in the order of the tables and not of the deck.
            foreach (var world in Ship.GetAssignedWorlds())
                foreach (var species in world.worldAnimalMeta!.animalsMeta)
                    if (species.hasZooSlot.Value && Ship.GetEnclosureForAnimalMeta(species) is null) Ship.ConstructEnclosure(species);
            var chain = Chain();
            // The lists are compared item by item, so a pen that is linked in one direction only
            // shows up here.
            Assert.Equal(chain, ChainFromItsEnd());
            Assert.Equal(Sections().SelectMany(static s => s.Pens), chain);
            Assert.True(chain.Count > before, $"level {level} brings no pen");
        }
        NothingWentWrong();
    }

    /// <summary>The pet hatches while a guest has a pen already.</summary>
    [Fact]
    public void The_pets_live_between_the_guests_and_the_worlds_whoever_comes_first()
    {
        Board(4, ["buffalo0"], GenusName.buffalo);
        // The guests' group exists before the pet's, so the pet's group has to be put between two
        // groups and not just at an end.
        VipManager.Instance.CheckAndConstructVipSectionGroup(true);
        Owned.AddDatabaseAnimal("petfox");
        EvolutionManager.Instance.data.GetAnimalEvolutionData("petfox")!.Evolve(ignoreLimit: true);
        EvolutionManager.Instance.DelayShowEnclouse(0, "petfox", hideUI: true);
        PlayUntil(static () => Ship.selectedAdultAnimal.Alive, atMost: 5);
        Assert.Equal([GenusName.vip, GenusName.evolution, GenusName.buffalo], Chain().Take(3).Select(static pen => pen.genus));
        Assert.Equal(Chain(), ChainFromItsEnd());
        // The total is compared with the sum over the groups, which also covers the group that was
        // put in later.
        Assert.Equal(Ship.sectionGroups.Sum(static group => group.SectionCount), Ship.TotalSectionCount);
        NothingWentWrong();
    }

    /// <summary>On deck people are twice as large as in a ride, so that one sees them from afar.</summary>
    [Fact]
    public void The_rider_is_as_large_as_his_crew_until_he_leaves_the_deck()
    {
        Board(0, ["buffalo0"], GenusName.buffalo);
        Ship.WelcomeRider();
        Frames(1);
        // The rider is compared with the engineer and not with a number, so the scale on deck may
        // change as long as both change together.
        float crew = Ship.airshipFront!.Find("engineer")!.LocalScale.Y;
        Assert.Equal(crew, Player.Instance.Object.LocalScale.Y);
        Ships.UnloadAirship();
        Frames(1);
        // The player outlives the ship, so unloading has to give him back his scale of 1.
        Assert.Equal(1, Player.Instance.Object.LocalScale.Y);
    }

    [Fact]
    public void Only_the_better_fence_stands_between_two_pens()
    {
        // The zebra is named twice and the buffalo once, and it is the zebra's fence that has to
        // remain.
        Board(0, ["buffalo0", "zebra0"], GenusName.buffalo, GenusName.zebra, GenusName.zebra);
        Frames(3);
        ZooEnclosureSection right = Pen(GenusName.buffalo), left = Pen(GenusName.zebra);
        // Where two pens meet, the right one has its fence 0 and the left one its fence 2. Exactly
        // one of them may be alive.
        Assert.Equal((false, true), (right.fences[0].Alive, left.fences[2].Alive));
    }

    /// <summary>Two things in the same place flicker. The animals are added while the ship is there, as in most games.</summary>
    [Theory]
    [InlineData(ZooAirshipType.REGULAR, 5)]
    [InlineData(ZooAirshipType.OCEAN, 3)]
    [InlineData(ZooAirshipType.SPACE, 3)]
    public void Whoever_moves_in_shares_a_fence_with_the_neighbour(ZooAirshipType kind, int fewestPairs)
    {
        Grow(24);
        // LoadAirship hands back a ship that is still there, so the old one has to go first, even
        // for the regular kind.
        Ships.UnloadAirship();
        Frames(2);
        Ships.LoadAirship(kind, ZooTransitionReason.None);
        Frames(2);
        foreach (var species in AnimalManager.Instance.GetAnimalsMeta())
            if (species.animalVariantsMeta is [var first, ..] && AnimalManager.Instance.GetAnimalAirshipType(first) == kind)
                Owned.AddIndividualAnimal(first, "", constructEnclosure: true);
        Frames(3);
        ZooEnclosureSection[] pairs = [.. Chain().Where(static pen => pen.isRightEnclosure)];
        // Without enough pairs the fence checks below would pass with nothing to look at.
        Assert.True(pairs.Length >= fewestPairs);
        Assert.Equal("", WithoutOneFence());
        foreach (var (i, pen) in Chain().Index())
        {
            // The remainder gives 0, 1, 2, 0, 1, 2 upgrades along the chain, so two neighbours
            // never get the same number.
            for (int level = 0; level < i % 3; level++) Owned.UpgradeGenus(pen.genus, prepaidUpgrade: true);
            pen.UpgradeScenery();
        }
        Assert.Equal("", WithoutOneFence());

        // Names the right pen of each pair where both fences stand or both are missing. An empty
        // string means that all pairs share one.
        string WithoutOneFence() => string.Join(' ',
            pairs.Where(static right => right.fences[0].Alive == right.adjacentEnclosure!.fences[2].Alive).Select(static right => right.genus));
    }

    [Fact]
    public void The_ship_that_is_there_stays()
    {
        var ship = Ship;
        Assert.Same(ship, Ships.LoadAirship(ZooAirshipType.SPACE, ZooTransitionReason.None));
        Ships.UnloadAirship();
        Frames(1);
        // The number 9 has no ship name. The call must log that and leave no ship behind, and so
        // this test does not end with NothingWentWrong.
        Ships.LoadAirship((ZooAirshipType)9, ZooTransitionReason.None);
        Assert.Equal("No airship name for type", Log.FirstErrors[0]);
        Assert.False(Ships.IsAirshipLoaded());
    }

    [Fact]
    public void At_sea_visitors_walk_once_round_the_ship()
    {
        // A sea ship with a single section is built by hand, so that the path is short enough to
        // write down.
        Ships.UnloadAirship();
        Frames(1);
        var sea = Scene.Add<ZooAirshipOcean>("sea");
        sea.zooAnchorNode = sea.Object.Add(new GameObject("anchor"));
        var group = sea.Object.Add(new GameObject("group")).Add<ZooAirshipSectionGroup>();
        group.Initialise(sea);
        sea.sectionGroups.Add(group);
        group.AddEnclosureSection(group.Object.Add(new GameObject("section")).Add<ZooAirshipEnclosureSection_Single>(), addEnclosures: true);
        List<VisitorPathNode> path = [], back = [];
        sea.RebuildPath(VisitorPathManager.Instance.pathNodePrefab, path, back);
        // The path runs along the section from -14 to 14, which is its length of 28, and returns
        // on the other side.
        Assert.Equal("-14 0 14 14 0 -14", string.Join(' ', path.Select(static n => n.Position.Z)));
        Assert.Equal("22.5 22.5 22.5 -22.5 -22.5 -22.5", FormattableString.Invariant($"{string.Join(' ', back.Select(static n => n.Position.X))}"));
    }

    [Fact]
    public void A_living_ship_costs_no_memory()
    {
        Board(0, ["buffalo0", "zebra0", "elephant0"], GenusName.buffalo, GenusName.zebra);
        VisitorPathManager.Instance.SetupPunters(30);
        // Visitors and animals get time to settle before anything is measured, so that the cost of
        // setting them up does not count.
        Wait(20);
        // Of 120 sorted costs, index 100 is the 101st smallest. If it is 0, at most 19 frames have
        // allocated anything. The lambdas are static and so capture nothing that would itself cost
        // memory.
        var costs = Enumerable.Range(0, 120).Select(static _ => Garbage(static () => Loop.Frame())).ToList();
        // Clocks may write another second, which allocates a little.
        Assert.Equal(0, costs.Order().ElementAt(100));
    }

    /// <summary>
    /// Follows Next from the first section and returns a new list, which is empty if there is no
    /// section. It ends only at a null link.
    /// </summary>
    static List<ZooAirshipEnclosureSection> Sections()
    {
        var sections = new List<ZooAirshipEnclosureSection>();
        for (var section = Ship.FirstSection; section is not null; section = section.Next) sections.Add(section);
        return sections;
    }
}
