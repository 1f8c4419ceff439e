namespace Trovano;

/// <summary>Leads the visitors round the zoo.</summary>
public sealed class VisitorPathManager : Singleton<VisitorPathManager>
{
    public List<Punter> punterList { get; } = [];

    /// <summary>Those among them who can be heard.</summary>
    public List<Punter> loudPunters { get; } = [];

    public void PackupPunters(bool fadeOut) { }
}
