namespace Trovano;

/// <summary>
/// Taps the button that is best for the current errand. It likes a button less after each tap, so that it also finds its way out of unknown screens.
/// </summary>
sealed class TappingFinger
{
    const float SecondsBetween = 0.6f, Held = 0.08f, HeldOnTheWorld = 1, Dragged = 0.25f, Boredom = 0.75f, Forgetting = 0.03f;

    /// <summary>If the best button is liked less than this, the bot touches a pen instead.</summary>
    const float Dull = 0.5f;

    /// <summary>After this many taps without success the bot gives the errand up for a while.</summary>
    const int Patience = 100;
    const float SecondsUntilItTriesAgain = 300;

    readonly Dictionary<string, float> appetite = [];
    readonly Dictionary<Errand, double> givenUp = [];
    (Errand? Errand, int Coins, int Rides, int Taps) efforts;
    readonly Glass glass = new();
    readonly Wishes wishes = Content.Read<Wishes>("Bot/wishes");
    readonly Errand[] errands = Errand.All();
    double nextAt, letGoAt;
    Vector2 at, speed;
    string? screen;
    TextField? writtenInto;
    bool down;

    public Dice Dice = new(1);

    /// <summary>False until the bot has ridden once. A ride comes before everything else until then, so that even a short report has one.</summary>
    public bool HasRidden;

    public void Move()
    {
        if (!down) LookFirst();
        Write();
        if (down) at += speed * Time.RealStep;
        if (down && Time.Real >= letGoAt) (down, nextAt) = (false, Time.Real + SecondsBetween);
        else if (!down && Time.Real >= nextAt) Press();
        Input.Feed(0, at, down);
    }

    /// <summary>Writes a name into an empty text field that was touched.</summary>
    void Write()
    {
        var field = UIEvents.Selected?.Get<TextField>();
        if (field == writtenInto) return;
        writtenInto = field;
        if (field is not { Value: "" }) return;
        foreach (char letter in "Tin Riders") Input.Feed(letter);
    }

    void LookFirst()
    {
        var hud = UIController.Existing;
        // The price for riding on comes up over the ride, whose state stays.
        string? now = hud?.paidRevive is { Object.Shown: true } ? nameof(hud.paidRevive) : hud?.uiAnim?.State().Name;
        if (now is not null && now != screen) (screen, nextAt) = (now, Time.Real + wishes.Looks.GetValueOrDefault(now, wishes.Glance));
    }

    void Press()
    {
        var errand = errands.First(errand => errand is Ride
            || Keeper.IsOnDuty && (HasRidden || errand.IsLed) && givenUp.GetValueOrDefault(errand) <= Time.Real && errand.IsDue);
        CountEfforts(errand);
        Vector2 screen = new(Screen.Width, Screen.Height), way = errand.Drag(glass) * screen;
        if (way != default) Hold((screen - way) / 2, Dragged, way);
        else if (Choose(errand) is { } chosen) Hold(chosen, Held);
        // If there is nothing to press, the game may be waiting for a touch anywhere.
        else Hold(new(Dice.Range(0.15f, 0.85f) * screen.X, Dice.Range(0.3f, 0.75f) * screen.Y), HeldOnTheWorld);
    }

    /// <summary>Counts the taps since the errand last made progress, which means that coins were spent or a ride began.</summary>
    void CountEfforts(Errand errand)
    {
        int coins = EconomyManager.Existing?.CurrentMoney ?? 0, rides = GM.Existing?.TotalGameCount ?? 0;
        efforts = (errand, coins, rides, (errand, coins, rides) == (efforts.Errand, efforts.Coins, efforts.Rides) ? efforts.Taps + 1 : 0);
        if (efforts.Taps > Patience && !errand.IsLed) givenUp[errand] = Time.Real + SecondsUntilItTriesAgain;
    }

    void Hold(Vector2 from, float seconds, Vector2 way = default)
    {
        (at, speed) = (from, way / seconds);
        (down, letGoAt) = (true, Time.Real + seconds);
    }

    Vector2? Choose(Errand errand)
    {
        if (errand.Touch(glass) is { } place) return place;
        glass.Feel(Dice);
        var (best, liking) = glass.Controls.Keys
            .Select(control => (Control: control, Liking: wishes.For(control, errand) * appetite.GetValueOrDefault(control.Name, 1) * Dice.Range(0.85f, 1.15f)))
            .DefaultIfEmpty().MaxBy(static choice => choice.Liking);
        foreach (string name in appetite.Keys.ToArray()) appetite[name] = MathF.Min(1, appetite[name] + Forgetting);
        if (liking < Dull && glass.FindPen(wanted: null) is { } any) return any;
        if (liking <= 0) return null;
        appetite[best.Name] = appetite.GetValueOrDefault(best.Name, 1) * Boredom;
        return glass.Controls[best].At;
    }
}
