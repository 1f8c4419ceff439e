namespace Trovano;

/// <summary>A field of the wheel, as the table has it. The boosts before a ride are written in the same way.</summary>
sealed record LuckyDrawRow(
    [Filled] string BuffId, string OpenType = "", string OpenLevel = "", LuckyDrawBuffType BuffType = LuckyDrawBuffType.None, bool BuffSwitch = true,
    [Between(0, 1000)] int Chance = 0, string Effects = "", string Minutes = "", BuffShowType ShownAs = BuffShowType.Gain, string EffectText = "", string DurationText = "", string Icon = "",
    int Line = 0, string InfoText = "")
{
    public const string Table = "Ostrix/Config/LuckyDrawData";

    const int Fields = 6, FieldsOfTheLuckyEvent = 2;

    public bool OnlyInTheLuckyEvent => OpenTypeUtils.Parse(OpenType) == Trovano.OpenType.luckyEvent;

    /// <summary>The wheel has a place for so many. A row too many could be drawn and not be shown.</summary>
    [ContentCheck(Table + ".csv")]
    static void Check(string path)
    {
        var rows = Content.Lines<LuckyDrawRow>(path);
        Content.RequireOnce(rows, static row => row.BuffId);
        Content.RequireOnce(rows, static row => $"{row.Line}");
        if (Array.Find(rows, static row => row.Chance == 0) is { } never) throw Content.Wrong(never, "chance", "a field of the wheel that is never drawn promises what it does not keep");
        int lucky = rows.Count(static row => row.OnlyInTheLuckyEvent);
        if ((rows.Length - lucky, lucky) != (Fields, FieldsOfTheLuckyEvent))
            throw Content.Wrong(rows[^1], "openType", $"the wheel has {Fields} fields and {FieldsOfTheLuckyEvent} more in the lucky event, not {rows.Length - lucky} and {lucky}");
    }
}
