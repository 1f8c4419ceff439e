namespace Trovano;

/// <summary>
/// Festivals, offers and weekly events are read once, when the game comes up. Who plays past midnight would miss them, so the first
/// way home on a new day leads over the loading bar, where everything is read anew.
/// </summary>
static class NewDay
{
    sealed class Days
    {
        public int Read;
        public bool IsOnTheWay;
    }

    static readonly PerGame<Days> days = new(static () => new());

    /// <summary>Not before the player has seen the animals and babies that he comes home with: only this visit shows them.</summary>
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

    /// <summary>Who was on the way home has touched enough buttons: the zoo opens by itself, once.</summary>
    public static bool OpensByItself()
    {
        bool opens = days.Value.IsOnTheWay;
        days.Value.IsOnTheWay = false;
        return opens;
    }
}
