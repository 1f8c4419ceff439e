namespace Trovano;

/// <summary>
/// Something that the bot does when it is not riding. Every subclass is used without being registered. Each stands in the folder of the feature that
/// it plays.
/// </summary>
abstract class Errand
{
    /// <summary>The bot chooses the most urgent of all errands that are due. A ride has 0, sending the ship off 80, and building a pen 100.</summary>
    public abstract int Urgency { get; }

    /// <summary>True if the errand makes sense now, judged by what a player can see and pay. Only asked when the zoo can be used.</summary>
    public abstract bool IsDue { get; }

    /// <summary>True if the game lets the player do nothing else at the moment. Then not even a first ride comes before the errand.</summary>
    public virtual bool IsLed => false;

    /// <summary>
    /// The buttons to press. The button that does the errand comes before the one that opens its window. A liking above 12 wins over all buttons that
    /// have nothing to do with the errand.
    /// </summary>
    public virtual Wish[] Way => [];

    /// <summary>Where to touch the world itself. This comes before any button.</summary>
    public virtual Vector2? Touch(Glass glass) => null;

    /// <summary>How far to drag the screen while the wanted place is out of view, as a part of its size. This comes before any button.</summary>
    public virtual Vector2 Drag(Glass glass) => default;

    /// <summary>One object of each errand, the most urgent first.</summary>
    public static Errand[] All() =>
    [
        .. Subclasses.Of<Errand>()
            .Select(static type => (Errand)Activator.CreateInstance(type)!)
            .OrderByDescending(static errand => errand.Urgency).ThenBy(static errand => errand.GetType().Name, StringComparer.Ordinal),
    ];
}
