namespace Trovano;

/// <summary>A prize of the wheel, as a row of the table. The boosts before a ride use the same format.</summary>
sealed record LuckyDrawRow(
    [Filled] string BuffId, string OpenType = "", string OpenLevel = "", LuckyDrawBuffType BuffType = LuckyDrawBuffType.None, bool BuffSwitch = true,
    [Between(0, 1000)] int Chance = 0, string Effects = "", string Minutes = "",
    BuffShowType ShownAs = BuffShowType.Gain, string EffectText = "", string DurationText = "", string Icon = "",
    int Line = 0, string InfoText = "")
{
    public const string Table = "Ostrix/Config/LuckyDrawData";

    const int Fields = 6, FieldsOfTheLuckyEvent = 2;

    public bool OnlyInTheLuckyEvent => OpenTypeUtils.Parse(OpenType) == Trovano.OpenType.luckyEvent;

    /// <summary>Checks that there are as many rows as the wheel has places. A prize without a place could be drawn but not shown.</summary>
    [ContentCheck(Table + ".csv")]
    static void Check(string path)
    {
        var rows = Content.Lines<LuckyDrawRow>(path);
        Content.RequireOnce(rows, static row => row.BuffId);
        Content.RequireOnce(rows, static row => $"{row.Line}");
        if (Array.Find(rows, static row => row.Chance == 0) is { } never)
            throw Content.Wrong(never, "chance", "a field of the wheel that is never drawn promises what it does not keep");
        int lucky = rows.Count(static row => row.OnlyInTheLuckyEvent);
        if ((rows.Length - lucky, lucky) != (Fields, FieldsOfTheLuckyEvent))
            throw Content.Wrong(rows[^1], "openType",
                $"the wheel has {Fields} fields and {FieldsOfTheLuckyEvent} more in the lucky event, not {rows.Length - lucky} and {lucky}");
    }
}
