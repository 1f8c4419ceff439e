namespace Trovano;

/// <summary>
/// Festivals, offers and weekly events are read once, when the game starts. A player who plays past midnight would miss the new ones. So
/// the first time he comes home on a new day, the game's scene is loaded again.
/// </summary>
static class NewDay
{
    sealed class Days
    {
        public int Read;
        public bool IsOnTheWay;
    }

    static readonly PerGame<Days> days = new(static () => new());

    /// <summary>False until the player has seen the animals and babies that he comes home with, because only this visit shows them.</summary>
    public static bool HasBegun =>
        days.Value.Read != EventTimer.Instance.GetCurrentLocalDays()
        && !AnimalCaptureController.Instance.HasRecentlyCapturedAnimals()
        && !BreedingManager.Instance.HasBabyToShow;

    public static void IsRead() => days.Value.Read = EventTimer.Instance.GetCurrentLocalDays();

    public static void Begin()
    {
        days.Value.IsOnTheWay = true;
        TimeManager.Instance.ResetScales();
        Scene.Load("GameScene");
    }

    /// <summary>True once after the scene was loaded for a new day: the zoo then opens without the touch that usually starts the game.</summary>
    public static bool OpensByItself()
    {
        bool opens = days.Value.IsOnTheWay;
        days.Value.IsOnTheWay = false;
        return opens;
    }
}
