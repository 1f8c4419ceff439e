namespace Trovano;

/// <summary>Applies the skills of the rider's lasso, as upgrades of all species or of the whole game.</summary>
public sealed class LassoskillsController
{
    /// <summary>What was applied, so that exactly the same is taken back.</summary>
    readonly List<(UpgradeContainer To, UpgradeValueModifier Modifier)> applied = [];

    public void UpdateSkillsEffect(LassoData lasso)
    {
        foreach (var skill in lasso.lassoSkillDatas)
        {
            var modifier = new UpgradeValueModifier { key = skill.propertyType, value = skill.value };
            foreach (var container in Targets(skill.skillType))
            {
                container.ApplyModifier(modifier);
                applied.Add((container, modifier));
            }
        }
    }

    public void RemoveSkillsEffect()
    {
        foreach (var (container, modifier) in applied) container.RemoveModifier(modifier);
        applied.Clear();
    }

    static IEnumerable<UpgradeContainer> Targets(SkillType type) => type == SkillType.Global
        ? [UpgradeManager.Instance.globalUpgrades]
        : AnimalManager.Instance.GetAnimalsMeta()
            .SelectMany(static species => species.animalVariantsMeta.Select(static skin => skin.animalUpgrades).Append(species.animalUpgrades))
            .OfType<UpgradeContainer>().Distinct();
}
