namespace Trovano;

/// <summary>A skin that only a boss wears. Who catches it gets another one for the zoo.</summary>
public sealed class BossAnimalVariantMeta : AnimalVariantMetaBase
{
    public string captureReplacementId = "";

    /// <summary>Belongs to the boss that visits for a few days, and not to the boss missions.</summary>
    public bool specialBoss;

    /// <summary>The visitor has the name of the animal that it leaves to the zoo, but not its size.</summary>
    public override string bundleAnimalPrefabPath => specialBoss ? base.bundleAnimalPrefabPath + BossBook.Ending : base.bundleAnimalPrefabPath;

    public bool IsUsingCaptureReplacement() => captureReplacementId != "";

    public AnimalVariantMeta? GetCapturedReplacementMeta()
    {
        if (!IsUsingCaptureReplacement()) return null;
        var replacement = AnimalManager.Instance.GetAnimalVariant(captureReplacementId);
        if (replacement is null) Log.Error($"Cannot find variant of {captureReplacementId}");
        return replacement;
    }

    /// <summary>It is wild. What its species has learned in the pen would make its trick needless.</summary>
    public override UpgradeContainer? animalUpgrades { get; } = new();

    public override bool IsCantBeBreed() => true;
}
