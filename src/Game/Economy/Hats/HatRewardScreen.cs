namespace Trovano;

/// <summary>Presents hats that were won.</summary>
public sealed partial class HatRewardScreen : Component
{
    public Steps HandleMultipleRankups(List<AnimalMeta> species) { yield break; }
    public Steps Present(List<int> won) { yield break; }
}
