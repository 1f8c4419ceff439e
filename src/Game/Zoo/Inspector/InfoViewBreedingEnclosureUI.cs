namespace Trovano;

/// <summary>One nest of the breeding pen. A film shortens the wait for its baby, and coins end it.</summary>
public sealed class InfoViewBreedingEnclosureUI : Component
{
    public int breedingIndex;
    public NestView nest = null!;

    /// <summary>The offer of a film below the nest, shown while there is only one nest.</summary>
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
