namespace Engine;

/// <summary>
/// Presses that follow each other so quickly that the player cannot have read what came up in between. A button that costs something, or from
/// which no way leads back, hears such a press only if it was there before the first of them.
/// </summary>
public sealed class PressRow
{
    /// <summary>How long it takes to see what has come up. Whoever waits so long begins a new row.</summary>
    const double ReadSeconds = 0.5;

    /// <summary>What a press closes takes so long to disappear. Only then the player sees what lies below it.</summary>
    const double LeaveSeconds = 0.25;

    /// <summary>How far apart two presses may be to count as presses at the same place, in canvas units.</summary>
    internal const float SamePlace = 48;

    double began, last = double.MinValue;
    Vector2 place;
    Selectable? first, latest;

    /// <summary>Whether a control has heard the last press. While none does, the row goes on wherever the player presses.</summary>
    bool isHeard;

    /// <summary>Whether the first control has heard a press of this row. Then the player wants it, even if it was away in the meantime.</summary>
    bool isWanted;

    /// <summary>Every press counts, also those that the ride gets and those that nothing hears.</summary>
    /// <param name="meets">The control at this place, or null.</param>
    internal void Add(Vector2 at, GameObject? meets)
    {
        var control = meets?.Get<Selectable>()?.LooksLike;
        bool isHere = Vector2.Distance(place, at) < SamePlace * CanvasLayout.Window.Y / 1280, uncovers = isHere && isHeard && control != first;
        bool isQuick = Time.Real - last < ReadSeconds + (uncovers ? LeaveSeconds : 0);
        isHere &= isQuick;
        if (!isHere) (first, isWanted) = (control, false);
        if (!isHere && (!isQuick || isHeard)) began = Time.Real;
        (last, place, latest, isHeard) = (Time.Real, at, control, false);
    }

    /// <summary>A control has heard the last press.</summary>
    internal void Hear()
    {
        isHeard = true;
        isWanted |= latest == first;
    }

    /// <summary>The player has chosen something else on purpose, for instance by an arrow key.</summary>
    internal void End() => last = double.MinValue;

    /// <summary>Adds a press of a key that has no place on the screen.</summary>
    public void Add() => Add(default, null);

    /// <summary>Whether the player has had time to see what came up at this moment.</summary>
    public bool HasRead(double shownAt) => shownAt <= began && shownAt + ReadSeconds <= Time.Real;

    /// <summary>Whether the last press is meant for this control.</summary>
    internal bool IsMeantFor(GameObject control) =>
        control.Get<Button>() is not { NeedsReading: true } button || first == button.LooksLike && (isWanted || HasRead(button.SeenSince));
}
