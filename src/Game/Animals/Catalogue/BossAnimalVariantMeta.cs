namespace Trovano;

/// <summary>A skin that only a boss wears. Who catches it gets another one for the zoo.</summary>
public sealed class BossAnimalVariantMeta : AnimalVariantMetaBase
{
    public string captureReplacementId = "";

    /// <summary>Belongs to the boss that visits for a few days, and not to the boss missions.</summary>
    public bool specialBoss;

    public bool IsUsingCaptureReplacement() => captureReplacementId != "";

    public AnimalVariantMeta? GetCapturedReplacementMeta()
    {
        if (!IsUsingCaptureReplacement()) return null;
        var replacement = AnimalManager.Instance.GetAnimalVariant(captureReplacementId);
        if (replacement is null) Log.Error($"Cannot find variant of {captureReplacementId}");
        return replacement;
    }

    public override bool IsCantBeBreed() => true;
}
