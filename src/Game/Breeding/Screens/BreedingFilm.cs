namespace Trovano;

/// <summary>A film that shortens the time until a baby is born.</summary>
static class BreedingFilm
{
    const string Placement = "hatch";

    public static bool IsOffered =>
        OnlineParameter.IsVideoEnabled() && AdManager.Instance.IsVideoAdReady() && AdManager.Instance.IsVideoFunctionEnable(AdvertLogicType.breeding);

    public static int SecondsSaved => AdManager.Instance.GetReduceBreedingTime();

    /// <param name="finishes">If true and the film saves all of the time that is left, the baby is born at once.</param>
    public static void Watch(int breedingIndex, bool finishes) => AdManager.Instance.GiveForVideo(Placement, () =>
    {
        if (BreedingManager.Instance.breedingData.GetBreedingItem(breedingIndex) is not { activeBreedVariant: not null } nest) return;
        if (finishes && SecondsSaved >= nest.GetBreedingTimeRemaining())
        {
            BreedingManager.Instance.FastForwardBreeding(breedingIndex, isPostShop: false, isIgnoreCost: true);
            AudioGlobal.StartBreeding();
        }
        else nest.ReduceTime(nest.GetBreedingPassTime() + SecondsSaved);
    });

    /// <summary>A button with the time that the film saves. A wide one says it in words.</summary>
    public static GameObject Button(bool isWide = false) =>
        FilmButton.Build("Film", style: Theme.Label.At(28)).And<SecondsOnTheButton>(b => b.Term = isWide ? "breedTimeSooner" : "breedTime");

    sealed class SecondsOnTheButton : Component
    {
        public string Term = "";

        public override void OnEnable() => Object.Label.Value = Texts.Format(Term, OstrixGameUtils.GetDHM(SecondsSaved, 1));
    }
}
