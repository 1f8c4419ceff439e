namespace Trovano;

// The button for the other airships on the zoo's screen.
public sealed partial class ZooAirshipManager
{
    static readonly ZooAirshipType[] farther = [ZooAirshipType.OCEAN, ZooAirshipType.SPACE];

    public override void OnCreate() => HomeButtons.Add(new("Ships", HomePlace.Own, 3, "airship")
    {
        Shown = static () => Array.Exists(farther, static ship => Instance.IsAirshipUnlocked(ship)),
        // Each newly unlocked airship marks the button as new.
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
