namespace Trovano;

/// <summary>What was earned on a ride is spent in the zoo, so the bot does not ride again first.</summary>
sealed class BringItHome : Errand
{
    public override int Urgency => 90;

    public override bool IsDue => GM.Instance.gameState != GameState.Zoo
        && ZooAirshipUpgradeManager.Instance.GetActiveUpgradeController() is ZooAirshipUpgradeControllerMission { CanImprove: true };

    public override Wish[] Way => [new("Button_Zoo", 40)];
}
