namespace Trovano;

/// <summary>An errand of the test bot: goes to the zoo when an earned upgrade can be used there, instead of riding again.</summary>
sealed class BringItHome : Errand
{
    public override int Urgency => 90;

    public override bool IsDue => GM.Instance.gameState != GameState.Zoo
        && ZooAirshipUpgradeManager.Instance.GetActiveUpgradeController() is ZooAirshipUpgradeControllerMission { CanImprove: true };

    public override Wish[] Way => [new("Button_Zoo", 40)];
}
