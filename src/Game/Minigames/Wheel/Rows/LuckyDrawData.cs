using static Trovano.LuckyDrawBuffType;
using Names = Trovano.ThinkingDataLuckyDrawConstants;

namespace Trovano;

/// <summary>A prize of the wheel, with the numbers that were drawn for it this time.</summary>
sealed class LuckyDrawData
{
    readonly LuckyDrawRow row;
    readonly int openLevelLow, openLevelHigh;
    int[] BuffDurationsList;

    public LuckyDrawData(LuckyDrawRow row)
    {
        this.row = row;
        (openType, buffProbability) = (OpenTypeUtils.Parse(row.OpenType), row.Chance);
        if (row.OpenLevel.Split('/') is [var low, var high])
            (openLevelLow, openLevelHigh) =
                (OstrixNumbersUtils.ToInt(low), high.Equals("max", StringComparison.OrdinalIgnoreCase) ? int.MaxValue : OstrixNumbersUtils.ToInt(high));
        EffectValueList =
            [.. row.Effects.Split('_').Select((text, place) => BuffEffectData.Create(text, EffectOf(row.BuffType, place))).OfType<BuffEffectData>()];
        BuffDurationsList = Numbers(row.Minutes);
    }

    public string buffId => row.BuffId;
    public OpenType openType { get; }
    public LuckyDrawBuffType buffType => row.BuffType;
    public BuffShowType buffShowType => row.ShownAs;
    public int instructOrderIndex => row.Line;
    public string buffIconSpritePath => row.Icon;

    public List<BuffEffectData> EffectValueList { get; }

    /// <summary>How often this prize is drawn, compared with all others in play.</summary>
    public int buffProbability { get; private set; }

    /// <summary>The reward of a lucky event, and after how many turns it is certain.</summary>
    public string rewardId { get; private set; } = "";
    public int luckyPoint { get; private set; }

    /// <summary>What was drawn: a number for each effect, and how many minutes it lasts.</summary>
    public int[] buffEffect { get; internal set; } = [];
    public int buffDuration { get; private set; }

    public bool IsThing => buffType is LuckyDrawBuffType.Animal or LuckyDrawBuffType.Hat;

    static int[] Numbers(string list) => [.. list.Split('|', StringSplitOptions.RemoveEmptyEntries).Select(OstrixNumbersUtils.ToInt)];

    static BuffEffectType EffectOf(LuckyDrawBuffType type, int place) => type switch
    {
        Reward => place switch { 0 => BuffEffectType.Coin, 1 => BuffEffectType.Energy, _ => BuffEffectType.Ticket },
        Coin or LuckyDrawBuffType.Animal or LuckyDrawBuffType.Hat => BuffEffectType.Coin,
        Ticket => BuffEffectType.Ticket,
        _ => BuffEffectType.Continued,
    };

    public static List<LuckyDrawData> Load(string table) =>
        [.. ConfigTable.Rows<LuckyDrawRow>(table).Select(static row => new LuckyDrawData(row))];

    public bool IsEnable() => openType switch
    {
        OpenType.normal => !npsManager.Instance.IsActive,
        OpenType.nps => npsManager.Instance is { IsActive: true, UnlockLevel: var level } && openLevelLow <= level && level <= openLevelHigh,
        OpenType.luckyEvent => LuckyDrawManager.Instance.IsLuckyDrawEventEnable(),
        _ => true,
    };

    public void DetermineBuffEffectValue() => buffEffect = [.. EffectValueList.Select(static effect => effect.GetEffectValue())];
    public void DetermineBuffbuffDuration() => buffDuration = BuffDurationsList.Length == 0 ? 0 : World.Dice.Pick(BuffDurationsList);

    /// <summary>How much the prize changes a ride, or the least that it pays.</summary>
    public int GetEffectValue() => buffType switch
    {
        Reward => 0,
        Coin or Ticket => EffectValueList[0].buffEffectMin,
        _ when buffEffect.Length == 0 => 0,
        _ => Math.Min(buffEffect[0], EffectValueList[0].buffEffectMax),
    };

    /// <summary>Takes over the publisher's numbers. A duration has to be a list of at least two numbers; anything else counts as none.</summary>
    public void UpdateData(OnlineLuckyItemData item)
    {
        buffProbability = (int)item.chance;
        BuffDurationsList = Numbers(item.duration) is { Length: >= 2 } minutes ? minutes : [];
        var more = item.data;
        if (buffType is Reward or LuckyDrawBuffType.Animal or LuckyDrawBuffType.Hat && EffectValueList.Count > 0)
            (EffectValueList[0].baseValue, EffectValueList[0].percent) = (more.coin.base_value, more.coin.percent);
        if (IsThing) (rewardId, luckyPoint) = (more.rewardId, more.lucky_point);
        else if (buffType == Reward)
        {
            if (EffectValueList.Count > 1) Change(EffectValueList[1], more.energy);
            if (EffectValueList.Count > 2) Change(EffectValueList[2], more.ticket);
        }
        else
            foreach (var effect in EffectValueList) Change(effect, new() { low = item.low, high = item.high });
    }

    static void Change(BuffEffectData effect, OnlineLuckyItemData.Range range) => (effect.buffEffectMin, effect.buffEffectMax) = (range.low, range.high);

    /// <summary>The next special prize that the player lacks, or coins if he has them all.</summary>
    public RewardInfo? GetReward() => IsThing && rewardId != "" ? RewardManager.Instance.GetReward(rewardId) : null;

    /// <summary>What a turn really pays for a special prize: coins if the player already owns it.</summary>
    internal RewardInfo? ThingOrCoins => !IsThing ? null
        : GetReward() is { } thing && !thing.IsOwn() ? thing
        : LuckyGiftData.Some(RewardType.Coin, EffectValueList[0].GetCoin()).FirstOrDefault();

    public string EffectText => Texts.Format(row.EffectText, GetEffectValue());

    /// <summary>The text for a player who has not drawn this prize yet.</summary>
    public string InfoText => IsThing ? ThingOrCoins is { } sure ? RewardManager.Instance.Describe(sure) : ""
        : buffType is Coin or Reward ? Texts.Format(row.InfoText, EffectValueList[0].GetCoin())
        : Texts.Format(row.InfoText, EffectValueList[0].buffEffectMin, EffectValueList[0].buffEffectMax);

    /// <summary>The prize's name in reports.</summary>
    public string GetPayloadValue() => buffType switch
    {
        CollectGoldTimes => Names.MORE_COIN,
        FreeResurrection => Names.REVIVE,
        RareAnimalProbability => Names.MORE_RATE_ANIMAL,
        Reward => Names.SUPER_REWARD,
        StartFrom => Names.START_RUN,
        TamingTime => Names.FASTER_ANIMAL_TAMING,
        Coin => Names.COIN,
        Ticket => Names.TICKET,
        LuckyDrawBuffType.Animal or LuckyDrawBuffType.Hat => rewardId,
        _ => "1",
    };
}
