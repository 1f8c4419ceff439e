/*
 * Checks the upgrade numbers: their defaults, how modifiers combine and are taken back, values
 * stored on the device, and icons. Modifiers are parsed from "key value" texts and applied to a
 * container that belongs to the test, apart from the manager's global numbers.
 */
namespace Game.Tests.Animals;

public class UpgradeTests : FreshGame
{
    readonly UpgradeContainer numbers = new();

    public UpgradeTests() => EnterTheZoo();

    static UpgradeValueModifier Upgrade(string text) => UpgradeValueModifier.Parse(text);

    [Fact]
    public void Every_number_begins_as_the_game_says()
    {
        var keys = Enum.GetValues<UpgradeKeys>();
        Assert.Equal(91, keys.Length);
        Assert.All(keys, key => Assert.Equal(UpgradeManager.Instance.GetDefaultValue(key)!.DefaultValue, numbers.GetUpgrade(key)!.Value));
        // Containers must not share value objects, or a modifier in one would change the other.
        Assert.NotSame(numbers.GetUpgrade(UpgradeKeys.special), new UpgradeContainer().GetUpgrade(UpgradeKeys.special));
    }

    /// <summary>
    /// Rides add up, 0.2 + 0.3 = 0.5. Capture length loses its share, 1 - 0.25 = 0.75. Oxygen rates
    /// multiply, 0.5 * 0.5 = 0.25. For tickets 2 stands instead of 1.5, and removing the first
    /// leaves 1.
    /// </summary>
    [Theory]
    [InlineData("rideLength 0.2", "rideLength 0.3", 0.5, 0.3)]
    [InlineData("babyCaptureLengthMultiplier 0.25", "babyCaptureLengthMultiplier 0", 0.75, 1)]
    [InlineData("oxygenRateMultiplier 0.5", "oxygenRateMultiplier 0.5", 0.25, 0.5)]
    [InlineData("ticketValueMultiplier 1.5", "ticketValueMultiplier 2", 2, 1)]
    public void Upgrades_come_together_as_their_number_asks(string first, string second, float together, float withoutTheFirst)
    {
        var (a, b) = (Upgrade(first), Upgrade(second));
        numbers.ApplyModifier(a);
        numbers.ApplyModifier(b);
        var value = numbers.GetUpgrade(a.key)!;
        Assert.Equal(together, value.Value, 5);
        numbers.RemoveModifier(a);
        Assert.Equal(withoutTheFirst, value.Value, 5);
    }

    [Fact]
    public void The_device_may_know_other_beginnings()
    {
        OstrixPrefs.SetFloat("lassoSize", 2);
        // Stored values are read in OnCreate, so the preference has to be written first.
        // jumpHeight has none and keeps 10.
        UpgradeManager.Instance.OnCreate();
        Assert.Equal((2, 10),
            (UpgradeManager.Instance.GetGlobalUpgrade(UpgradeKeys.lassoSize)!.Value, UpgradeManager.Instance.GetGlobalUpgrade(UpgradeKeys.jumpHeight)!.Value));
    }

    [Fact]
    public void Every_upgrade_has_a_picture_and_a_babys_is_that_of_what_it_helps()
    {
        Assert.DoesNotContain(Enum.GetValues<UpgradeKeys>(), key => UpgradeManager.Instance.GetIcon(key) is null);
        Assert.Equal(UpgradeManager.Instance.GetIcon(UpgradeKeys.rideLength), UpgradeManager.Instance.GetIcon(UpgradeKeys.babyGlobalRideLengthMultiplier));
    }
}
