namespace Trovano;

/// <summary>What a species learns when its pen reaches the next level, and the price of that level.</summary>
public sealed class AnimalUpgradeModifier : UpgradeValueModifier
{
    /// <summary>In coins. 0 means the usual price of that level.</summary>
    public int cost;

    /// <summary>Reads a text like "rideLength 2".</summary>
    [Example("rideLength 2")]
    public static new AnimalUpgradeModifier Parse(string text) => Of(UpgradeValueModifier.Parse(text));

    public static AnimalUpgradeModifier Of(UpgradeValueModifier upgrade) => new() { key = upgrade.key, value = upgrade.value };
}
