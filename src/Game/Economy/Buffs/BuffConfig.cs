namespace Trovano;

/// <summary>The picture of a buff, and how its time is counted.</summary>
public sealed record BuffConfig
{
    const string File = "Economy/Buffs";

    public required BuffType type;

    /// <summary>The buff's strength if the reward does not name one.</summary>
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
