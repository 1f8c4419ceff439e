namespace Trovano;

/// <summary>The bot builds parks once the ship is complete, and raises them, each as soon as it can pay for it.</summary>
sealed class GrowAPark : Errand
{
    const float NextPart = 0.3f;

    static ParkManager Parks => ParkManager.Instance;
    static ZooAirshipBase? Ship => ZooAirshipManager.Instance.GetAirship();

    [Reported] static int ParkLevels => ParkManager.Existing is { } parks ? Enum.GetValues<Area>().Sum(area => parks.GetParkLevel(area) + 1) : 0;

    static Area? Cheapest => ZooAirshipManager.Instance.lastAirshipLoaded == ZooAirshipType.REGULAR && Parks.AreParksUnlocked()
        ? OnTheMap.Levels!.areaUnlockOrder.Where(static area => area != Area.Tutorial && Parks.CanUpgradePark(area))
            .Cast<Area?>().MinBy(static area => Parks.GetUpgradeParkCost(area!.Value)) : null;

    public override int Urgency => 41;

    public override bool IsDue => !Keeper.SavesForAPen && Cheapest is { } land && Keeper.CanPay(Parks.GetUpgradeParkCost(land), share: 1)
        && (GM.Instance.gameState != GameState.Zoo || ZooAirshipManager.Instance.IsAtRest);

    public override Wish[] Way => IsOpen ? [new("BuildPark", 90), new("UpgradePark", 90)]
        : Ship is { selectedEnclosure: { Alive: true } pen } ? [pen.IsPark() ? new("Zoo/Right", 80) : new("info/Panel/Close", 80)]
        : [new("Button_Zoo", 30)];

    /// <summary>
    /// The arrows lead from one park to the next, but not from a pen to a park. So the bot drags the deck along until the park is in sight.
    /// </summary>
    public override Vector2 Drag(Glass glass) =>
        Goal is { } park && glass.MayTouchTheDeck && glass.PlaceOf(park) is null
            ? new(0, NextPart * MathF.Sign(CameraTargetZoo.Instance.Position.Z - park.centerPosition.Z)) : default;

    public override Vector2? Touch(Glass glass) => Goal is { } park && glass.MayTouchTheDeck ? glass.PlaceOf(park) : null;

    static bool IsOpen => Ship?.selectedEnclosure.Live is ZooWorldEnclosure park && park.areaNameEnum == Cheapest;

    static ZooEnclosureSection? Goal
    {
        get
        {
            if (GM.Instance.gameState != GameState.Zoo || Ship is not { } ship) return null;
            foreach (var pen in ship.PenChain)
                if (pen is ZooWorldEnclosure park && park.areaNameEnum == Cheapest) return park;
            return null;
        }
    }
}
