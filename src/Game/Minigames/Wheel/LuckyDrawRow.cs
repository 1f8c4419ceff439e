namespace Trovano;

/// <summary>A field of the wheel, as the table has it.</summary>
sealed record LuckyDrawRow(
    [Filled] string BuffId, [Filled] string OpenType, string OpenLevel = "", LuckyDrawBuffType BuffType = LuckyDrawBuffType.None, bool BuffSwitch = true,
    [Between(1, 1000)] int Chance = 1, string Effects = "", string Minutes = "", string ShownAs = "", string EffectText = "", string DurationText = "", string Icon = "",
    int Line = 0, string InfoText = "")
{
    public const string Table = "Ostrix/Config/LuckyDrawData";

    const int Fields = 6, FieldsOfTheLuckyEvent = 2;

    public bool OnlyInTheLuckyEvent => OpenType == "luckyEvent";

    /// <summary>The wheel has a place for so many. A row too many could be drawn and not be shown.</summary>
    [ContentCheck(Table + ".csv")]
    static void Check(string path)
    {
        var rows = Content.Lines<LuckyDrawRow>(path);
        Content.RequireOnce(rows, static row => row.BuffId);
        int lucky = rows.Count(static row => row.OnlyInTheLuckyEvent);
        if ((rows.Length - lucky, lucky) != (Fields, FieldsOfTheLuckyEvent))
            throw Content.Wrong(rows[^1], "openType", $"the wheel has {Fields} fields and {FieldsOfTheLuckyEvent} more in the lucky event, not {rows.Length - lucky} and {lucky}");
    }
}
