namespace Trovano;

/// <summary>What a species learns when its pen reaches the next level, and what that level costs.</summary>
public sealed class AnimalUpgradeModifier : UpgradeValueModifier
{
    public int cost;

    /// <summary>"rideLength 2 400": key, value, coins.</summary>
    public static new AnimalUpgradeModifier Parse(string text)
    {
        var words = new UpgradeWords(text, "rideLength 2 400");
        return new() { key = words.Key(), value = words.Number(1), cost = (int)words.Number(2) };
    }
}
