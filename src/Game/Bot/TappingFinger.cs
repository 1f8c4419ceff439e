namespace Trovano;

/// <summary>Taps what it likes best on the screen, and tires of what it has just tapped.</summary>
sealed class TappingFinger
{
    const int Columns = 14, Rows = 28;
    const float SecondsBetween = 0.6f, Held = 0.08f, HeldOnTheWorld = 1, WorldTap = 0.25f, Boredom = 0.5f;

    readonly Dictionary<string, float> bored = [];
    readonly Dictionary<GameObject, (Vector2 At, int Points)> buttons = [];
    readonly List<GameObject> under = [];
    readonly Wishes wishes = Content.Read<Wishes>("Bot/wishes");
    double nextAt, letGoAt;
    Vector2 at;
    bool down, isOnButton;

    public Dice Dice = new(1);

    public void Move()
    {
        if (down)
        {
            if (Time.Real < letGoAt) return;
            down = false;
            Input.Feed(0, at, false);
            nextAt = Time.Real + SecondsBetween;
            return;
        }
        if (Time.Real < nextAt) return;
        at = Choose();
        down = true;
        letGoAt = Time.Real + (isOnButton ? Held : HeldOnTheWorld);
        Input.Feed(0, at, true);
    }

    Vector2 Choose()
    {
        Look();
        GameObject? best = null;
        float most = 0;
        foreach (var (button, _) in buttons)
        {
            float liking = wishes.For(button) * bored.GetValueOrDefault(button.Name, 1) * Dice.Range(0.7f, 1.3f);
            if (liking > most) (best, most) = (button, liking);
        }
        foreach (var name in bored.Keys.ToArray()) bored[name] = MathF.Min(1, bored[name] + 0.04f);
        isOnButton = best is not null && !Dice.Chance(WorldTap);
        if (!isOnButton) return new(Dice.Range(0.15f, 0.85f) * Screen.Width, Dice.Range(0.3f, 0.75f) * Screen.Height);
        bored[best!.Name] = bored.GetValueOrDefault(best.Name, 1) * Boredom;
        return buttons[best].At;
    }

    /// <summary>Feels its way over the glass: what lies on top at a point is what a tap there would meet.</summary>
    void Look()
    {
        buttons.Clear();
        for (int row = 0; row < Rows; row++)
            for (int column = 0; column < Columns; column++)
            {
                var point = new Vector2((column + 0.5f) / Columns * Screen.Width, (row + 0.5f) / Rows * Screen.Height);
                under.Clear();
                UIEvents.Under(point, under);
                if (under.Count == 0 || under[0].GetInParents<Selectable>() is not { Usable: true } control) continue;
                // Any of its points is as good as another: a slider is to be set somewhere, not always at its end.
                var (known, points) = buttons.GetValueOrDefault(control.Object);
                buttons[control.Object] = (Dice.Range(0, points + 1) == 0 ? point : known, points + 1);
            }
    }
}
