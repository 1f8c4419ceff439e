namespace Trovano;

/// <summary>Whose numbers a lasso's skill changes: those of every species, or those of the whole game.</summary>
public enum SkillType { None, Upgrade, Global }
