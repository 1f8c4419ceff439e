namespace Trovano;

// The door to the other ships on the zoo's screen.
public sealed partial class ZooAirshipManager
{
    static readonly ZooAirshipType[] farther = [ZooAirshipType.OCEAN, ZooAirshipType.SPACE];

    public override void OnCreate() => HomeButtons.Add(new("Ships", HomePlace.Own, 3, "airship")
    {
        Shown = () => Array.Exists(farther, IsAirshipUnlocked),
        // Each new ship is something to look at.
        Version = () => string.Join(' ', farther.Where(IsAirshipUnlocked)),
        Click = static () => UIController.Instance.UIResponse_SwapZoo(),
    });
}
