namespace Trovano;

/// <summary>One upgrade of one number. The same object applied twice counts twice.</summary>
public class UpgradeValueModifier : IShared
{
    public UpgradeKeys key;
    public float value;

    /// <summary>"babyRideLengthMultiplier 0.1"</summary>
    public static UpgradeValueModifier Parse(string text)
    {
        var words = new UpgradeWords(text, "babyRideLengthMultiplier 0.1");
        return new() { key = words.Key(), value = words.Number(1) };
    }

    /// <summary>What it does, as a percentage, for the animals of a world. What a baby does for all reads like what it does alone.</summary>
    public string GetDesc(Area area) =>
        Texts.Format("upgrade" + key.ToString().Replace("babyGlobal", "baby"), (int)MathF.Round(value * 100), Texts.Get("area" + area)) ?? "";
}
