namespace Trovano;

/// <summary>What the bot has in mind while it is not in the saddle.</summary>
enum Errand
{
    Ride,
    OpenTheZoo,
    GrowTheShip,

    /// <summary>There is a pen to spend coins on, but the inspector is closed or shows another.</summary>
    FindPen,

    PayForPen,
}
