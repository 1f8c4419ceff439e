/*
 * Sets up the regular airship in chosen situations. A scene method calls Zoo with the level, the
 * skins, the pens and a plan of timed steps. Zoo opens the zoo, hands the steps to OnBoard and
 * sets Seconds. Steps reach the ship through the managers, as the game's own buttons do, and later
 * steps often need what earlier ones did.
 */
namespace Trovano;

/// <summary>The regular airship as players see it, from the first pen to the full length.</summary>
sealed class AirshipScenes : GameScenes
{
    static readonly GenusName[] firstCatch = [GenusName.buffalo, GenusName.zebra];

    /// <summary>
    /// Read inside the steps, when the ship has been loaded. Before that, or during a run, it would
    /// be null.
    /// </summary>
    static ZooAirshipBase Ship => ZooAirshipManager.Instance.GetAirship()!;

    [Scene] void FirstDay() => Zoo(level: 0, skins: 1, pens: -1, only: firstCatch);
    [Scene] void FirstPens() => Zoo(level: 0, skins: 1, pens: 0, only: firstCatch);

    /// <summary>Seen from further away than a player can, with visitors on board and without the HUD.</summary>
    [Scene] void Whole() => Zoo(level: 0, skins: 2, pens: 2, seconds: 45.65f, plan:
    [
        (3, static () => VisitorPathManager.Instance.SetupPunters(24)),
        (1, static () =>
        {
            UIController.Instance.Object.Find("CANVAS")!.On = false;
            // Otherwise the camera would glide back.
            CameraTargetZoo.Instance.Enabled = false;
            CameraTargetZoo.Instance.focus!.LocalPosition = ZooView.Nearer(192) + new Vector3(1.5f, 20, 0);
        }),
    ]);

    [Scene] void Savannah() => Zoo(level: 4);
    [Scene] void AllWorlds() => Zoo(level: 24);
    [Scene] void WornJungle() => Wear(Area.jungle);
    [Scene] void WornArctic() => Wear(Area.arctic);

    /// <summary>
    /// The override is set first, so that the refresh already finds the new theme.
    /// </summary>
    void Wear(Area theme) => Zoo(level: 24, plan: (1, () =>
    {
        ParkManager.Instance.SetAirshipThemeOverride(ZooAirshipType.REGULAR, theme);
        Ship.RefreshShipAnimations();
    }));

    /// <summary>
    /// Takes the second pen, so the level must be high enough for the ship to have two.
    /// </summary>
    [Scene] void Pen() => Zoo(level: 4, plan: (4, static () => Ship.SelectEnclosure(Ship.FirstEnclosure!.Next)));
    [Scene] void PenToBuild() => Zoo(level: 0, skins: 1, pens: -1, plan: (4, static () => Ship.SelectEnclosure(Ship.FirstEnclosure)));

    /// <summary>
    /// The second step reads the pen that the first has selected. So the 2 is a wait after the step
    /// with the 8, not a time from the start.
    /// </summary>
    [Scene] void Animal() => Zoo(level: 4, plan:
    [
        (8, static () => Ship.SelectEnclosure(Ship.FirstEnclosure!.Next)),
        (2, static () => Ship.SelectAdultAnimal(Ship.selectedEnclosure!.animalList[0].zooAnimal)),
    ]);

    [Scene] void Hats() => Zoo(level: 4, plan:
    [
        (4, static () => Ship.SelectEnclosure(Ship.FirstEnclosure!.Next)),
        (1, static () => UIController.Instance.zooAnimalInfoPanel!.OnTabPressed_Hats()),
    ]);

    /// <summary>
    /// Raises Savannah to level 1 directly, without the map or a payment, and then plays the
    /// upgrade sequence for that same level.
    /// </summary>
    [Scene] void NewPen() => Zoo(level: 0, skins: 1, seconds: 17f, plan: (6, static () =>
    {
        var levels = ZooAirshipUpgradeManager.Instance.GetActiveUpgradeController()!;
        levels.UpdateAreaLevel(levels.ConvertAreaToIndex(Area.Savannah), 1);
        Ship.Run(Ship.AirshipUpgradeSequence(1));
    }));

    /// <summary>Buys the twelfth level on the map, which adds a pen at the end of the ship.</summary>
    [Scene] void Growing() => Zoo(level: 11, seconds: 10.8f, plan:
    [
        (3, static () =>
        {
            // The money comes first to pay for the upgrade, and the map must be opened before
            // ActiveUpgradeMap can be used.
            EconomyManager.Instance.EarnMoney(100_000, "practice", "");
            UIController.Instance.ShowLevelSelect();
            ZooAirshipUpgradeManager.Instance.ActiveUpgradeMap!.UIResponse_UpgradeAirship();
        }),
    ]);

    [Scene] void UpgradedPen() => Zoo(level: 4, seconds: 12.2f, plan: (6, static () =>
    {
        Ship.SelectEnclosure(Ship.FirstEnclosure!.Next);
        // Passed as prepaid, so this scene hands out no money first, unlike Growing.
        Ship.UpgradeEnclosure(prepaidUpgrade: true);
    }));

    /// <summary>
    /// Shares its plan with Gates; the two differ in their seconds, 14 against 17.
    /// </summary>
    [Scene] void Tickets() => Zoo(level: 4, seconds: 14, plan: (3, static () => ZooManager.Instance.StartCruise(true)));
    [Scene] void Gates() => Zoo(level: 4, seconds: 17, plan: (3, static () => ZooManager.Instance.StartCruise(true)));

    /// <summary>The film brings three times the visitors, because the player has declined some.</summary>
    [Scene]
    void GatesWithABetterFilm() => Zoo(level: 4, seconds: 17, plan: (3, static () =>
    {
        // Recorded before the cruise starts, so that the refusals already count when the gates are
        // offered.
        for (int film = 0; film < 3; film++) AdManager.Instance.AddNoPlayTime(AdvertLogicType.open_business);
        ZooManager.Instance.StartCruise(true);
    }));

    [Scene] void Boarding() => Zoo(level: 4, seconds: 18.4f, plan: visit);
    [Scene] void Payday() => Zoo(level: 4, seconds: 21, plan: visit);
    [Scene] void Visitors() => Zoo(level: 4, seconds: 36, plan: visit);

    /// <summary>
    /// The waits add up to 3 + 12 = 15 seconds. A scene with this plan needs more than that to
    /// include the end of the cruise, as 18.4, 21 and 36 do.
    /// </summary>
    static readonly (float, Action)[] visit =
    [
        (3, static () => ZooManager.Instance.StartCruise(true)),
        (12, static () => ZooAirshipManager.Instance.UIResponse_FinishCruiseSequence()),
    ];

    /// <summary>
    /// A single step, which the params parameter of Zoo wraps into a plan of one.
    /// </summary>
    static readonly (float, Action) play = (3, static () => UIController.Instance.zoo!.StartGame());

    [Scene] void Launch() => Zoo(level: 4, seconds: 6.4f, plan: play);
    [Scene] void ThroughTheClouds() => Zoo(level: 4, seconds: 7.2f, plan: play);

    /// <summary>
    /// A number for pens becomes a function that gives the same answer for any pen, so 2 yields 2
    /// throughout. Null is passed on as null and leaves the choice to OpenZoo.
    /// </summary>
    void Zoo(int level, int skins = 3, int? pens = null, float seconds = 24, GenusName[]? only = null, params ReadOnlySpan<(float, Action)> plan)
    {
        OpenZoo(level, skins, pens is { } same ? _ => same : null, only);
        // Copied into an array, because a span cannot be kept after the call while the steps run
        // later.
        OnBoard(plan.ToArray());
        Seconds = seconds;
    }
}
