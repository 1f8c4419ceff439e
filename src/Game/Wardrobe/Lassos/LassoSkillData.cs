namespace Trovano;

/// <summary>A skill of one lasso, with its strength.</summary>
public sealed class LassoSkillData
{
    internal LassoSkillData(LassoSkillRow kind, LassoSkill skill) =>
        (skillType, propertyType, propertyDescribeKey, rarity, color, value, area) =
        (kind.SkillType, kind.PropertyType, kind.PropertyDescribeKey, kind.Rarity, kind.Color, skill.Value, skill.Area);

    public readonly SkillType skillType;
    public readonly UpgradeKeys propertyType;
    public readonly string propertyDescribeKey, color;
    public readonly int rarity;
    public readonly float value;

    /// <summary>None for a skill that works everywhere.</summary>
    public readonly Area area;

    /// <summary>Puts the rarest skills first.</summary>
    public int CompareTo(LassoSkillData other) => other.rarity.CompareTo(rarity);

    public string Text
    {
        get
        {
            float told = propertyType switch
            {
                // In seconds. Everything else is told in percent.
                UpgradeKeys.rideLength => value,
                // Coins count twice without any lasso, so this is only half as much of what they bring.
                UpgradeKeys.lassoCoinMultiplier => MathF.Round(value / 2 * 100),
                _ => MathF.Round(value * 100),
            };
            return $"<color={color}>{Texts.Format(propertyDescribeKey, told, area == Area.None ? "" : Texts.Get("area" + area))}</color>";
        }
    }
}
