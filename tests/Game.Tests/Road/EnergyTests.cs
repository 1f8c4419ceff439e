/*
 * Checks how energy and cannisters are earned, drained, spent at the end of a run and offered for
 * sale. The tests write the fields of the shared EnergyManager by hand, then call it or let frames
 * pass and read them back. Tests about space set the airship type before they ask for a cost, a
 * rate or the shop.
 */
namespace Game.Tests.Road;

public class EnergyTests : RoadGame
{
    static EnergyManager Energy => EnergyManager.Instance;

    public EnergyTests() => OpenTheZoo();

    /// <summary>
    /// 95 + 10 stops at 100 when capped and gives 105 when not. 120 is over the brim already and
    /// stays, and a capped loss of 10 leaves 50 as it is.
    /// </summary>
    [Theory]
    [InlineData(95, 10, true, 100)]
    [InlineData(120, 10, true, 120)]
    [InlineData(95, 10, false, 105)]
    [InlineData(50, -10, true, 50)]
    public void A_tank_fills_to_its_brim_and_keeps_what_was_bought_beyond(int before, int earned, bool capped, int after)
    {
        (Energy.energyMaximum, Energy.cannisterMaximum) = (100, 100);
        (Energy.Energy, Energy.Cannisters) = (before, before);
        Energy.EarnEnergy(earned, capped);
        Energy.EarnCannisters(earned, capped);
        Assert.Equal((after, after), (Energy.Energy, Energy.Cannisters));
    }

    [Fact]
    public void A_run_in_space_costs_whole_units_and_never_more_than_there_is()
    {
        Ride();
        ZooAirshipManager.Instance.lastAirshipLoaded = ZooAirshipType.SPACE;
        (Energy.Energy, Energy.energyUsed) = (5, 3.9f);
        Energy.OnGameEnd();
        // 3.9 used counts as 3, so 5 becomes 2. The second time 3 is more than the 2 left, and the
        // result is 0, not -1.
        Assert.Equal(2, Energy.Energy);
        Energy.energyUsed = 3.9f;
        Energy.OnGameEnd();
        Assert.Equal(0, Energy.Energy);

        // Only riding uses energy.
        float before = Energy.energyUsed;
        Frames(30);
        Assert.Equal(before + 0.5f * Energy.energyModifiedDrainRate, Energy.energyUsed, 0.05f);
        // Whoever was away comes back in a long frame.
        before = Energy.energyUsed;
        // Ten minutes in one frame may cost no more than 0.2.
        Loop.Frame(600);
        Assert.InRange(Energy.energyUsed, before, before + 0.2f);
        State.Pause();
        before = Energy.energyUsed;
        Frames(30);
        Assert.Equal(before, Energy.energyUsed);
    }

    /// <summary>A guest used to count again for each species of his world, so the pens' own levels saved nothing more.</summary>
    [Fact]
    public void A_guest_of_honour_saves_energy_once_and_pens_save_more()
    {
        ZooAirshipManager.Instance.lastAirshipLoaded = ZooAirshipType.SPACE;
        var world = WorldManager.Instance.GetWorldMetaByArea(Area.jurassic)!;
        WorldManager.Instance.SetSelectedWorld(ZooAirshipType.SPACE, world);
        LevelSpawner.Instance.currentWorld = new GameObject("world").Add<WorldDef>(w => w.worldMeta = world);
        ZooManager.Instance.AddDatabaseAnimal("trexVIP0");
        Assert.Equal(1 / 1.15f, Rate(), 0.001f);
        AnimalManager.Instance.GetAnimalMeta(GenusName.trex)!.animalUpgrades.GetUpgrade(UpgradeKeys.slowerEnergyDrain)!.Replace(0.08f);
        // The two savings are added before dividing: 1 + 0.15 + 0.08 = 1.23.
        Assert.Equal(1 / 1.23f, Rate(), 0.001f);

        static float Rate()
        {
            Energy.CalculateEnergyDrainRate();
            return Energy.energyModifiedDrainRate;
        }
    }

    /// <summary>Both counters are shown on every ship.</summary>
    [Fact]
    public void Among_the_stars_energy_is_for_sale_and_air_is_not()
    {
        ZooAirshipManager.Instance.lastAirshipLoaded = ZooAirshipType.SPACE;
        // Asked first, because the other counter opens the shop, and a shop still open would make
        // this answer true.
        Assert.False(LeadsToTheShop<CannisterCounterUI>());
        Assert.True(LeadsToTheShop<EnergyCounterUI>());
    }

    static bool LeadsToTheShop<T>() where T : EnergyCounterUI, new()
    {
        new GameObject("counter").Add<T>().UIResponse_OpenEnergyShop();
        Frames(30);
        return Scene.First<ShopUI>() is { Object.Shown: true };
    }
}
