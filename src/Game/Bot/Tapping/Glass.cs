namespace Trovano;

/// <summary>The screen as a finger feels it. At each point only the topmost thing can be touched.</summary>
sealed class Glass
{
    const int Columns = 14, Rows = 28;

    readonly List<GameObject> under = [];

    /// <summary>Everything that can be pressed: a point on it, and how many points were found on it.</summary>
    public Dictionary<GameObject, (Vector2 At, int Points)> Controls { get; } = [];

    public void Feel(Dice dice)
    {
        Controls.Clear();
        for (int row = 0; row < Rows; row++)
            for (int column = 0; column < Columns; column++)
            {
                var point = new Vector2((column + 0.5f) / Columns * Screen.Width, (row + 0.5f) / Rows * Screen.Height);
                if (TopAt(point)?.GetInParents<Selectable>() is not { Usable: true } control) continue;
                // Chooses a random point of each control, so that a slider is not always set at its end. For the question about the age it takes the
                // last point, because children are sent away.
                var (known, points) = Controls.GetValueOrDefault(control.Object);
                bool isBetter = dice.Range(0, points + 1) == 0 || control.Object.Name == AgeCheckScreen.Years;
                Controls[control.Object] = (isBetter ? point : known, points + 1);
            }
    }

    /// <summary>True if the ship stands still and no pen is selected. While visitors are on board pens do not react.</summary>
    public bool MayTouchTheDeck =>
        ZooAirshipManager.Existing?.GetAirship() is { currentState: ZooAirshipState.INTERACTABLE } ship && !ship.selectedEnclosure.Alive
        && TopAt(new(Screen.Width / 2, Screen.Height / 2))?.Get<ZooTouchArea>() is not null;

    /// <summary>Where to tap a pen: the wanted one if it is in view, else any other, from which the arrows lead on.</summary>
    public Vector2? FindPen(AnimalMeta? wanted)
    {
        if (ZooAirshipManager.Existing?.GetAirship() is not { currentState: ZooAirshipState.INTERACTABLE } airship || airship.selectedEnclosure.Alive)
            return null;
        Vector2? found = null;
        foreach (var pen in airship.PenChain)
        {
            // Pens of guests react only if somebody lives there, and nothing can be built in them, so they are used only when they are wanted. From a
            // park the arrows lead only to other parks.
            if (pen.genus.IsGroup && pen.animalMeta != wanted || pen.IsPark()) continue;
            if ((found is null || pen.animalMeta == wanted) && PlaceOf(pen) is { } place) found = place;
        }
        return found;
    }

    /// <summary>Null if the pen is out of view or covered by something.</summary>
    public Vector2? PlaceOf(ZooEnclosureSection pen)
    {
        if (Camera.Main?.ToScreen(pen.centerPosition).AsVector2() is not { } at) return null;
        bool inSight = at.X > 0 && at.X < Screen.Width && at.Y > 0 && at.Y < Screen.Height;
        return inSight && TopAt(at)?.Get<ZooTouchArea>() is not null ? at : null;
    }

    /// <summary>True if this screen is in the middle and no window covers it.</summary>
    public bool HasInTheMiddle<T>(T screen) where T : Component => TopAt(new(Screen.Width / 2, Screen.Height / 2))?.GetInParents<T>() == screen;

    GameObject? TopAt(Vector2 point)
    {
        under.Clear();
        UIEvents.Under(point, under);
        return under.FirstOrDefault();
    }
}
