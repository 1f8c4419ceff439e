namespace Trovano;

/// <summary>What a lasso's skill changes: the numbers of every species, or those of the whole game.</summary>
public enum SkillType { None, Upgrade, Global }
