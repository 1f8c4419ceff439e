namespace Trovano;

/// <summary>One upgrade of one number. The same object applied twice counts twice.</summary>
public class UpgradeValueModifier : IShared
{
    public UpgradeKeys key;
    public float value;

    /// <summary>"babyRideLengthMultiplier 0.1"</summary>
    [Example("rideLength 2")]
    public static UpgradeValueModifier Parse(string text)
    {
        if (text.Split(' ', StringSplitOptions.RemoveEmptyEntries) is not [var name, var number])
            throw new FormatException($"\"{text}\" is no upgrade; write one like \"rideLength 2\"");
        return new() { key = Written.Choice<UpgradeKeys>("upgrade", name), value = Written.Number(number) };
    }

    /// <summary>What it does, as a percentage, for the animals of a world. What a baby does for all reads like what it does alone.</summary>
    public string GetDesc(Area area) =>
        Texts.Format("upgrade" + key.ToString().Replace("babyGlobal", "baby"), (int)MathF.Round(value * 100), Texts.Get("area" + area));
}
