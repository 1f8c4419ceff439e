namespace Trovano;

/// <summary>One nest of the breeding pen. A film brings its baby nearer, coins bring it now.</summary>
public sealed class InfoViewBreedingEnclosureUI : Component
{
    public int breedingIndex;
    public NestView nest = null!;

    /// <summary>Below the nest, while it is the only one.</summary>
    public GameObject? adOptionObj;

    public void Show(int pairs)
    {
        bool isBusy = BreedingManager.Instance.IsBreedingActive(breedingIndex);
        Object.On = isBusy;
        adOptionObj?.On = isBusy && pairs == 1 && BreedingFilm.IsOffered;
        if (isBusy) nest.Show(breedingIndex);
    }

    public void UIResponse_SkipBreeding() => BreedingManager.Instance.FastForwardBreeding(breedingIndex, isPostShop: false, isIgnoreCost: false);
    public void UIResponse_AdReduceBreedingTime() => BreedingFilm.Watch(breedingIndex, finishes: false);
}
