namespace Trovano;

/// <summary>What a buff looks like, and how it is counted.</summary>
public sealed record BuffConfig
{
    const string File = "Economy/Buffs";

    public required BuffType type;

    /// <summary>Its strength when nobody says how strong it is.</summary>
    [Between(0, 100)] public int defaultParam;

    public BuffUnit timeUnit;

    public Sprite? icon => Resources.Load<Sprite>("Ostrix/Textures/Icons/Buff/" + type);

    public static List<BuffConfig> All => [.. Content.Read<BuffConfig[]>(File)];

    [ContentCheck(File + ".json")]
    static void Check(string path)
    {
        var told = new HashSet<BuffType>();
        foreach (var buff in Content.Read<BuffConfig[]>(path))
            if (buff.type == BuffType.None || !told.Add(buff.type)) throw Content.Wrong(buff, "type", $"{buff.type} is told already, or nothing at all");
    }
}
