namespace Trovano;

/// <summary>A film that the player watches brings a baby nearer.</summary>
static class BreedingFilm
{
    const string Placement = "hatch";

    public static bool IsOffered => OnlineParameter.IsVideoEnabled() && AdManager.Instance.IsVideoAdReady() && AdManager.Instance.IsVideoFunctionEnable(AdvertLogicType.breeding);

    public static int SecondsSaved => AdManager.Instance.GetReduceBreedingTime();

    /// <param name="finishes">Where it saves all that is left, the baby is there at once.</param>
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

    /// <summary>The button tells how much time it saves, in words where there is room for them.</summary>
    public static GameObject Button(bool isWide = false) =>
        FilmButton.Build("Film", style: Theme.Label.At(28)).And<SecondsOnTheButton>(b => b.Term = isWide ? "breedTimeSooner" : "breedTime");

    sealed class SecondsOnTheButton : Component
    {
        public string Term = "";

        public override void OnEnable() => Object.Label.Value = Texts.Format(Term, OstrixGameUtils.GetDHM(SecondsSaved, 1));
    }
}
