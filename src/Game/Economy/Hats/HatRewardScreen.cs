namespace Trovano;

/// <summary>Presents hats that were won.</summary>
public sealed class HatRewardScreen : Component
{
    public Steps HandleMultipleRankups(List<AnimalMeta> species) { yield break; }
}
