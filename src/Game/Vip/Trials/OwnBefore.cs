namespace Trovano;

/// <summary>
/// Remembers what of his own the player has given up for something that is only lent to him: a steed, a hat, a lasso or a world. He gets it
/// back when that is over.
/// </summary>
/// <param name="choice">The name of the saved value that holds his present choice.</param>
public sealed class OwnBefore(string choice, string first = "")
{
    readonly CloudString own = new(choice + "_own", first, PersistenceType.Latest);

    public string Value => own.Value;

    /// <summary>Called before the player's choice changes.</summary>
    public void Keep(string present, bool isHis)
    {
        if (isHis) own.Value = present;
    }
}
