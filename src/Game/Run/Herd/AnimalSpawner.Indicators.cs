/*
 * Goes over the marks now in use from the pool of newAnimalPrefab and shows, hides or resets them.
 * ShowNewIndicators decides by the animal that each mark points at, and raises hasNewAnimalSpawner
 * once it shows one. The flag stays up until CreateStartingPool or PackUpWorld clears it.
 */
namespace Trovano;

// The marks above animals that the zoo does not have yet.
public sealed partial class AnimalSpawner
{
    readonly List<GameObject> indicators = [];

    public bool hasNewAnimalSpawner;

    List<GameObject> Indicators
    {
        get
        {
            // One list is refilled at each call, so a caller must be done with it before the
            // getter runs again.
            indicators.Clear();
            if (newAnimalPrefab is { } template) Pools.InUse(template, indicators);
            return indicators;
        }
    }

    public void ShowNewIndicators()
    {
        if (PVPManager.IsRacing) return;
        foreach (var shown in Indicators)
        {
            var mark = shown.Get<NewAnimalIndicator>()!;
            var variant = mark.targetAnimal.Live?.animalVariantMeta;
            if (ZooManager.Instance.HasAnimal(variant) || SpecialEventManager.Instance.IsAnimalSpecial(variant)) mark.Reset();
            else
            {
                mark.Show();
                hasNewAnimalSpawner = true;
            }
        }
    }

    public void HideNewIndicators()
    {
        foreach (var mark in Indicators) mark.Get<NewAnimalIndicator>()!.Hide();
    }

    public void ResetNewIndicators()
    {
        foreach (var mark in Indicators) mark.Get<NewAnimalIndicator>()!.Reset();
    }
}
