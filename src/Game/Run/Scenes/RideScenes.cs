namespace Trovano;

/// <summary>Scenes that show a ride with its screens. A finger stays on the screen, and nothing can end the ride unless the scene wants it.</summary>
abstract class RideScenes : GameScenes
{
    /// <param name="begun">Called once, as soon as the rider rides.</param>
    protected void Ride(float seconds, Action begun, bool safe = true, Area area = Area.Savannah)
    {
        OpenGame();
        CheatOptions.Current.IsInvincible = safe;
        Show(new GameObject("run").And<QuickRun>(run => run.area = area));
        Show(new GameObject("finger").And<PlayingFinger>(static f => f.staysOn = true));
        Show(new GameObject("begun").And<WhenRiding>(w => w.Begun = begun));
        Seconds = seconds;
    }

    sealed class WhenRiding : Component
    {
        public Action? Begun;

        public override void OnUpdate()
        {
            if (Player.Existing is not { state: PlayerState.riding }) return;
            UIController.Instance.InvokeAnimation(UIController.animTriggerGameStart);
            UIController.Instance.uiAnim?.Object.Find("Start")?.On = false;
            Begun?.Invoke();
            Enabled = false;
        }
    }

    /// <summary>
    /// Removes the herd and the bot's finger, so that the rider goes straight on. The bot would steer round what the scene wants to show,
    /// and the herd would hide it.
    /// </summary>
    protected static void RideIntoIt()
    {
        Scene.First<PlayingFinger>()!.Enabled = AnimalSpawner.Instance.Enabled = false;
        var herd = new List<Animal>();
        Scene.GetAll(herd);
        foreach (var animal in herd)
            if (animal != Player.Instance.steed) animal.RecycleAnimal();
    }

    /// <summary>Pauses the game at a certain moment, so that there is time to look at it.</summary>
    protected static void FreezeWhen(Func<bool> moment) => Player.Instance.Run(Freeze(moment));

    static Steps Freeze(Func<bool> moment)
    {
        yield return Waits.Until(moment);
        TimeManager.Instance.Pause();
    }

    /// <summary>Changes to another animal in full gallop.</summary>
    protected static void SitOn(string skin) => SitOn(AnimalManager.Instance.GetAnimalVariant(skin)!);

    protected static void SitOn(AnimalVariantMetaBase skin)
    {
        var rider = Player.Instance;
        var before = rider.steed!;
        var place = before.Position;
        before.LeaveAnimal(crashed: false, playCrashAnim: false);
        before.RecycleAnimal();
        var steed = AnimalSpawner.Instance.SpawnAnimal(skin, place, 0, true)!;
        // A bird would begin far behind.
        steed.Position = place;
        rider.Ride(steed, startingAnimal: false);
    }
}
