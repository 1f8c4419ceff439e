namespace Trovano;

/// <summary>What parks cost and earn, from content/Zoo/Parks.json.</summary>
sealed record ParkPlan([Filled] ParkLevel[] Levels)
{
    const string Path = "Zoo/Parks";

    public static ParkPlan Read() => Content.Read<ParkPlan>(Path);

    [ContentCheck(Path + ".json")]
    static void Check(string path) => Content.Read<ParkPlan>(path);
}

/// <param name="Ticket">Coins that each visitor pays more.</param>
sealed record ParkLevel([Large] int Cost, [Large] int Ticket);
