/*
 * Turns the text id of a reward into a buff type and a strength, and uses the pair to describe the
 * buff or to add it. Ids that name no type give null or have no effect.
 */
namespace Trovano;

// Buffs as rewards name them: "buff_moregold50" is half as much gold again.
public sealed partial class BuffManager
{
    static readonly BuffType[] types = Enum.GetValues<BuffType>();

    public List<BuffConfig> buffConfigs = BuffConfig.All;

    public BuffConfig? GetBuffConfig(BuffType type) => buffConfigs.Find(buff => buff.type == type);

    public BuffConfig? GetBuffConfig(string goodsId) => GetBuffConfig(TypeIn(goodsId));

    /// <summary>
    /// A strength below 1 counts as not given: the config's defaultParam is used, or 0 without a
    /// config.
    /// </summary>
    public string? GetBuffDesc(string goodsId) => Read(goodsId) is var (type, param) ? Describe(type, param > 0 ? param : GetBuffConfig(type)?.defaultParam ?? 0) : null;

    internal static string Describe(BuffType type, int param) => Texts.Format("buff_" + type, param);

    public void AddBuff(string goodsId, int seconds)
    {
        if (Read(goodsId) is var (type, param)) AddBuff(type, seconds, param);
    }

    /// <summary>
    /// Without a match Array.Find returns the enum's zero value, None, which Read turns into null.
    /// </summary>
    static BuffType TypeIn(string goodsId) => Array.Find(types, type => goodsId.Contains(type.ToString(), StringComparison.OrdinalIgnoreCase));

    /// <summary>
    /// "buff_moregold50" becomes "moregold50", which contains MoreGold; removing that leaves "50",
    /// so the result is (MoreGold, 50).
    /// </summary>
    static (BuffType Type, int Param)? Read(string goodsId)
    {
        string name = goodsId.Replace("buff_", "", StringComparison.OrdinalIgnoreCase);
        return TypeIn(name) is not BuffType.None and var type
            ? (type, OstrixNumbersUtils.ToInt(name.Replace(type.ToString(), "", StringComparison.OrdinalIgnoreCase)))
            : null;
    }
}
