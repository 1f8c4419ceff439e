namespace Trovano;

/// <summary>The screen as a finger finds it: what lies on top at a point is what a tap there would meet.</summary>
sealed class Glass
{
    const int Columns = 14, Rows = 28;

    readonly List<GameObject> under = [];

    /// <summary>Everything that can be pressed, with one of its points and how many it has.</summary>
    public Dictionary<GameObject, (Vector2 At, int Points)> Controls { get; } = [];

    public void Feel(Dice dice)
    {
        Controls.Clear();
        for (int row = 0; row < Rows; row++)
            for (int column = 0; column < Columns; column++)
            {
                var point = new Vector2((column + 0.5f) / Columns * Screen.Width, (row + 0.5f) / Rows * Screen.Height);
                if (TopAt(point)?.GetInParents<Selectable>() is not { Usable: true } control) continue;
                // Any of its points is as good as another: a slider is to be set somewhere, not always at its end. But who says that he is a child is sent home.
                var (known, points) = Controls.GetValueOrDefault(control.Object);
                bool isBetter = dice.Range(0, points + 1) == 0 || control.Object.Name == AgeCheckScreen.Years;
                Controls[control.Object] = (isBetter ? point : known, points + 1);
            }
    }

    /// <summary>The ship stands still, and nothing on it is chosen. While visitors are on board no pen answers.</summary>
    public bool MayTouchTheDeck => ZooAirshipManager.Existing?.GetAirship() is { currentState: ZooAirshipState.INTERACTABLE } ship && !ship.selectedEnclosure.Alive
        && TopAt(new(Screen.Width / 2, Screen.Height / 2))?.Get<ZooTouchArea>() is not null;

    /// <summary>Where a pen can be tapped: the wanted one if it is in sight, else any from which to page on.</summary>
    public Vector2? FindPen(AnimalMeta? wanted)
    {
        if (ZooAirshipManager.Existing?.GetAirship() is not { currentState: ZooAirshipState.INTERACTABLE } airship || airship.selectedEnclosure.Alive) return null;
        Vector2? found = null;
        foreach (var pen in airship.PenChain)
        {
            // Those of guests answer only when somebody lives there, and nothing is built in them: one goes there for the guests. From a park the arrows lead only to parks.
            if (pen.genus.IsGroup && pen.animalMeta != wanted || pen.IsPark()) continue;
            if ((found is null || pen.animalMeta == wanted) && PlaceOf(pen) is { } place) found = place;
        }
        return found;
    }

    /// <summary>None while it is out of sight, or something lies over it.</summary>
    public Vector2? PlaceOf(ZooEnclosureSection pen)
    {
        if (Camera.Main?.ToScreen(pen.centerPosition).AsVector2() is not { } at) return null;
        bool inSight = at.X > 0 && at.X < Screen.Width && at.Y > 0 && at.Y < Screen.Height;
        return inSight && TopAt(at)?.Get<ZooTouchArea>() is not null ? at : null;
    }

    /// <summary>No window lies over it.</summary>
    public bool HasInTheMiddle<T>(T screen) where T : Component => TopAt(new(Screen.Width / 2, Screen.Height / 2))?.GetInParents<T>() == screen;

    GameObject? TopAt(Vector2 point)
    {
        under.Clear();
        UIEvents.Under(point, under);
        return under.FirstOrDefault();
    }
}
