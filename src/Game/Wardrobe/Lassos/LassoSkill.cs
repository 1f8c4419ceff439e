namespace Trovano;

/// <summary>How strong a skill of a lasso is, and in which world it works; None for all.</summary>
sealed record LassoSkill(string SkillID, float Value, Area Area = Area.None)
{
    /// <summary>Reads a text like "reach_0.1" or "coins_0.25_jungle".</summary>
    [Example("reach_0.1")]
    public static LassoSkill Parse(string text)
    {
        if (text.Split('_') is not [var id, var value, .. var where] || where.Length > 1)
            throw new FormatException($"\"{text}\" is no skill; write one like \"reach_0.1\" or \"coins_0.25_jungle\"");
        return new(id, Written.Number(value), where is [var area] ? Written.Choice<Area>("area", area) : Area.None);
    }
}
