namespace Trovano;

/// <summary>A skin that only a boss has. A player who catches it gets another animal for the zoo.</summary>
public sealed class BossAnimalVariantMeta : AnimalVariantMetaBase
{
    public string captureReplacementId = "";

    /// <summary>True for the special boss that visits for a few days, false for the bosses of boss missions.</summary>
    public bool specialBoss;

    /// <summary>The special boss has the id of the animal that the player gets for it, but a larger body, and so a path of its own.</summary>
    public override string bundleAnimalPrefabPath => specialBoss ? base.bundleAnimalPrefabPath + BossBook.Ending : base.bundleAnimalPrefabPath;

    public bool IsUsingCaptureReplacement() => captureReplacementId != "";

    public AnimalVariantMeta? GetCapturedReplacementMeta()
    {
        if (!IsUsingCaptureReplacement()) return null;
        var replacement = AnimalManager.Instance.GetAnimalVariant(captureReplacementId);
        if (replacement is null) Log.Error($"Cannot find variant of {captureReplacementId}");
        return replacement;
    }

    /// <summary>A boss has no upgrades. Those of its species would make its tricks useless.</summary>
    public override UpgradeContainer? animalUpgrades { get; } = new();

    public override bool IsCantBeBreed() => true;
}
