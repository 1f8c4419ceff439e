namespace Trovano;

public sealed class AdToIAP_Ticket
{
    /// <summary>The families that board; 0 would let the cruise sail empty.</summary>
    public static int ChectIsDoubleTicket(int family) => family;

    public static void PickUpPassengers() { }
    public static void useDoubleChance() { }
}
