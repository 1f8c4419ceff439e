namespace Trovano;

// The door to the other ships on the zoo's screen.
public sealed partial class ZooAirshipManager
{
    static readonly ZooAirshipType[] farther = [ZooAirshipType.OCEAN, ZooAirshipType.SPACE];

    public override void OnCreate() => HomeButtons.Add(new("Ships", HomePlace.Own, 3, "airship")
    {
        Shown = static () => Array.Exists(farther, static ship => Instance.IsAirshipUnlocked(ship)),
        // Each new ship is something to look at.
        Version = static () => (Instance.IsAirshipUnlocked(ZooAirshipType.OCEAN), Instance.IsAirshipUnlocked(ZooAirshipType.SPACE)) switch
        {
            (true, true) => "OCEAN SPACE",
            (true, false) => "OCEAN",
            (false, true) => "SPACE",
            _ => "",
        },
        Click = static () => UIController.Instance.UIResponse_SwapZoo(),
    });
}
