namespace Trovano;

/// <summary>While a round of the tournament runs that counts in one land only, the bot looks for that land on the map and rides there.</summary>
sealed class RideInTheRound : ClanErrand
{
    const float ToTheNext = 0.4f;

    static Area Land => ClansDay.Round is { } round && ClansDay.LeadsElsewhere(round.modeEnmu, round.scene) ? round.scene : Area.None;

    public override int Urgency => 32;
    protected override bool IsWanted => Land != Area.None && npsManager.Existing is not { IsActive: true };
    protected override Wish[] There => [new($"levelSelect/Play{Land}", 90), new("bar_bot/Map", 50)];

    /// <summary>The map opens at the newest land.</summary>
    public override Vector2 Drag(Glass glass)
    {
        if (ZooAirshipUpgradeManager.Instance.ActiveUpgradeMap is not ZooAirshipUpgradeMapRegular map || !glass.HasInTheMiddle(map)) return default;
        return new(0, ToTheNext * Math.Sign(map.currentNearest - Array.FindIndex(map.islands, static island => island.area == Land)));
    }
}
