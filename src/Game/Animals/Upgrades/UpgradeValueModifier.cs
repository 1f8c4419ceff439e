namespace Trovano;

/// <summary>One upgrade of one value. If the same object is applied twice it counts twice.</summary>
public class UpgradeValueModifier : IShared
{
    public UpgradeKeys key;
    public float value;

    /// <summary>Reads a text like "babyRideLengthMultiplier 0.1".</summary>
    [Example("rideLength 2")]
    public static UpgradeValueModifier Parse(string text)
    {
        if (text.Split(' ', StringSplitOptions.RemoveEmptyEntries) is not [var name, var number])
            throw new FormatException($"\"{text}\" is no upgrade; write one like \"rideLength 2\"");
        return new() { key = Written.Choice<UpgradeKeys>("upgrade", name), value = Written.Number(number) };
    }

    /// <summary>
    /// Describes the upgrade as a percentage for the animals of a world. Upgrades for the whole game use the texts of those for one young
    /// animal.
    /// </summary>
    public string GetDesc(Area area) =>
        Texts.Format("upgrade" + key.ToString().Replace("babyGlobal", "baby"), (int)MathF.Round(value * 100), Texts.Get("area" + area));
}
