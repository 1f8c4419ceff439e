namespace Trovano;

/// <summary>
/// One thing that the bot goes about while it is not in the saddle. Every class of this kind takes part by itself; it stands in
/// the folder of the feature that it plays.
/// </summary>
abstract class Errand
{
    /// <summary>Of all that are due, the bot goes about the most urgent: a ride is 0, a ship to send off 80, a pen to build 100.</summary>
    public abstract int Urgency { get; }

    /// <summary>As a player would tell it from what he can see and pay. Asked only when the zoo is open to him.</summary>
    public abstract bool IsDue { get; }

    /// <summary>The game leads the player by the hand and lets him do nothing else, so not even a ride comes first.</summary>
    public virtual bool IsLed => false;

    /// <summary>
    /// The buttons that lead there, the one that does it before the one that opens its window. More than 12 wins over all that has
    /// nothing to do with the errand.
    /// </summary>
    public virtual Wish[] Way => [];

    /// <summary>Where to touch the world itself, before any button.</summary>
    public virtual Vector2? Touch(Glass glass) => null;

    /// <summary>How far to drag what is shown, in parts of the screen, while the wanted place lies beyond the edge. It comes before any button.</summary>
    public virtual Vector2 Drag(Glass glass) => default;

    /// <summary>One of each.</summary>
    public static Errand[] All() =>
    [
        .. Subclasses.Of<Errand>()
            .Select(static type => (Errand)Activator.CreateInstance(type)!)
            .OrderByDescending(static errand => errand.Urgency).ThenBy(static errand => errand.GetType().Name, StringComparer.Ordinal),
    ];
}
