namespace RandomHand;

/// <summary>Presses things at random for a while. Then an ordinary player has to get to a ride, once by touches alone and once by keys alone.</summary>
static class Trial
{
    const double Minute = 60;

    /// <summary>Lessons cannot be skipped.</summary>
    const double WithLessons = 5 * Minute;

    /// <param name="Trouble">None when all is well.</param>
    /// <param name="HasLeft">The game sent a child home, or the player refused the terms, so nothing more could be tried.</param>
    public sealed record Outcome(string? Trouble, double ByTouch = 0, double ByKeys = 0, bool HasLeft = false)
    {
        public override string ToString() =>
            Trouble ?? (HasLeft ? "well, and the game was closed" : $"well, {ByTouch:0} s by touches, {ByKeys:0} s by keys");
    }

    /// <param name="tell">Called for each deed, and whenever the screen changes.</param>
    public static Outcome Play(int seed, double seconds, out Story story, Action<string>? tell = null)
    {
        var kept = story = new(Beginning.Of(seed), []);
        return Play(kept.Beginning, Deeds, tell);

        IEnumerable<Deed> Deeds(Hand hand)
        {
            var whims = new Whims(seed, hand);
            // A deed can let hours pass within one frame. They do not count towards the playing time.
            for (double end = Time.Real + seconds; Time.Real < end;)
            {
                var deed = whims.Next();
                kept.Deeds.Add(deed);
                end += deed.Seconds;
                yield return deed;
            }
        }
    }

    public static Outcome Play(Story story, Action<string>? tell = null) => Play(story.Beginning, _ => story.Deeds, tell);

    static Outcome Play(Beginning beginning, Func<Hand, IEnumerable<Deed>> deeds, Action<string>? tell)
    {
        try
        {
            beginning.Open();
            var hand = new Hand(beginning.FramesPerSecond);
            string last = "";
            if (tell is not null) hand.Seen = () =>
            {
                if (Here() is var here && here != last) tell($"    {Time.Real:0.00} {last = here}");
            };
            foreach (var deed in deeds(hand))
            {
                tell?.Invoke($"{Time.Real:0.00} {deed}");
                hand.Do(deed);
                if (Loop.HasQuit) return new(null, HasLeft: true);
            }
            hand.LetGoOfAll();
            beginning.ServeWhoWantsToRide();
            return Ask(hand, keysFirst: beginning.Seed % 2 == 0, tell);
        }
        catch (Exception error) { return new($"The game broke off: {error}"); }
    }

    static Outcome Ask(Hand hand, bool keysFirst, Action<string>? tell)
    {
        double[] took = [0, 0];
        foreach (bool byKeys in (bool[])[keysFirst, !keysFirst])
        {
            string before = Here();
            tell?.Invoke($"{Time.Real:0.00} An ordinary player wants to ride by {(byKeys ? "keys" : "touches")}");
            var player = new OrdinaryPlayer(hand, byKeys);
            double patience = TutorialController.Existing is { IsComplete: true } && ZooManager.Existing?.cruiseCount.Value > 0 ? Minute : WithLessons;
            if (player.Ride(patience) is not { } seconds)
                return IsSentHome(player) ? new(null, HasLeft: true) : new($"Stuck by {(byKeys ? "keys" : "touches")}, before: {before}, after: {Here()}, buttons: {string.Join(' ', Hand.Look().Keys.Take(10).Select(Hand.NameOf))}, did: {player.LastDid}");
            took[byKeys ? 1 : 0] = seconds;
        }
        return new(Log.Errors == 0 ? null : $"Errors in the log: {Log.FirstErrors[0]}", took[0], took[1]);
    }

    /// <summary>All services work again at this point. In the edition for China, whoever is still turned away is a child outside its hour.</summary>
    static bool IsSentHome(OrdinaryPlayer player) =>
        AntiAddictionManager.Instance is { IsIndentifyUserFinish: false } register
        && register.IsChineseMainland() && player.LastDid.Contains("Alert/", StringComparison.Ordinal);

    /// <summary>The state of the game, for whoever reads the story of a failure.</summary>
    public static string Here() => string.Join(' ', ((string?[])
    [
        Scene.Active, $"{GM.Existing?.gameState}", UIController.Existing?.uiAnim?.State().Name, $"{Player.Existing?.state}",
        $"{ZooAirshipManager.Existing?.GetAirship()?.currentState}",
        Scene.First<WindowScreen>()?.GetType().Name, PublisherLink.Publisher.Windows.Top?.GetType().Name,
        UIEvents.On ? "" : "deaf", UIEvents.Urgent ? "asked" : "",
        GM.Existing is { IsBetweenPlaces: true } ? "travelling" : "", Time.Scale == 1 ? "" : $"x{Time.Scale}",
        TutorialController.Existing is { IsComplete: false } lesson ? $"{lesson.activeState}/{lesson.TutorialStage}" : "",
    ]).Where(static word => word is { Length: > 0 }));
}
