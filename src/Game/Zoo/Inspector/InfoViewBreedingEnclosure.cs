namespace Trovano;

/// <summary>The breeding pen: who has a nest in it, and how long it takes.</summary>
public sealed class InfoViewBreedingEnclosure : InfoViewBase
{
    public GameObject? breedingRoot, breedingInactiveRoot;
    public InfoViewBreedingEnclosureUI[] rows = [];

    static BreedingManager Breeding => BreedingManager.Instance;

    public override void UpdateCruiseValue() => ShowHead("nest", Texts.Get("noticeBreedingTitle"),
        Texts.Format("breedingCollectionCount", Breeding.GetBabyCollectionCount(), Breeding.GetTotalPossibleBabyCount()));

    public override void UpdateView()
    {
        Viewer?.SwitchActionButton(ActionButtonType.Play);
        cycleButtons?.On = Airship?.TotalEnclosureCount > 1;
        ShowNests();
    }

    public override void OnUpdate() => ShowNests();

    void ShowNests()
    {
        bool any = Breeding.HasBreedingActive();
        breedingRoot?.On = any;
        breedingInactiveRoot?.On = !any;
        if (!any) return;
        int pairs = Breeding.breedingData.activeBreedList.Count(static nest => nest.activeBreedVariant is not null);
        foreach (var row in rows) row.Show(pairs);
    }
}
