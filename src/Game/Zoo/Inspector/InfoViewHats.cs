namespace Trovano;

/// <summary>Riding a species earns ranks with it, and each rank a hat.</summary>
public sealed class InfoViewHats : InfoViewBase
{
    static readonly Colour unearned = new(0.1f, 0.1f, 0.1f, 1);

    public Text? hatRankText, hatLevelXpText;
    public Bar? hatLevelUpBar;
    public Image[] hatsIcons = [];

    public override void OnTabPressed()
    {
        Airship?.DeselectAnimals();
        AudioGlobal.SwitchEnclosure();
        Report.Event("Hat_zoo_check");
    }

    public override void UpdateView()
    {
        if (Pen is not { animalMeta: { } species } pen) return;
        cycleButtons?.On = Airship!.TotalEnclosureCount > 1;
        OfferRide(pen);
        title?.Value = HabitatOf(species);
        ShowFace(species.animalVariantsMeta.FirstOrDefault());
        var hats = HatManager.Instance;
        int rank = hats.GetExperienceLevel(species);
        hatRankText?.Value = hats.GetHatRankString(species);
        hatLevelXpText?.Value = hats.IsMaxLevel(species)
            ? Texts.Get("MaxLevel")
            : $"{hats.GetExperienceInCurrentLevel(species)}/{hats.GetExperienceRequiredForCurrentLevel(species)}xp";
        hatLevelUpBar?.Part = hats.CurrentLevelPercentageComplete(species);
        for (int i = 0; i < hatsIcons.Length; i++) hatsIcons[i].Colour = i < rank ? Colour.White : unearned;
    }
}
