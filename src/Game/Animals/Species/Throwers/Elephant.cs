namespace Trovano;

/// <summary>Smashes weaker animals, and a wall doesn't end its ride.</summary>
public class Elephant : AnimalThrower
{
    const string RiddenBefore = "TheElephantFirstRide";

    /// <summary>How many things it has smashed during this ride.</summary>
    public int thingsSmashed;

    public override void Ride(bool startingAnimal)
    {
        base.Ride(startingAnimal);
        thingsSmashed = 0;
        // Only for the elephant itself: other species use this class too. Who has one in his zoo has learned it on another device.
        if (Genus != GenusName.elephant || Preferences.Has(RiddenBefore) || ZooManager.Instance.Tamed(GenusName.elephant) > 0) return;
        Preferences.SetInt(RiddenBefore, 1);
        UIController.Instance.missionGame.Live?.ShowNowTryTo("elephant", "nowTryElephant");
    }

    public override void LeaveAnimal(bool crashed, bool playCrashAnim)
    {
        base.LeaveAnimal(crashed, playCrashAnim);
        UIController.Instance.missionGame.Live?.HideNowTryTo();
    }

    public override void ObstacleCrash(Obstacle obstacle, bool immuneToWalls) => base.ObstacleCrash(obstacle, immuneToWalls: true);

    public override void SmashObstacle(Obstacle obstacle)
    {
        base.SmashObstacle(obstacle);
        DropCoinsAbove(obstacle, LearnedByVip(UpgradeKeys.specialCoins));
        thingsSmashed++;
    }

    public override bool RunsOver(Animal other) => other.smashStrength < smashStrength || LearnedByVip(UpgradeKeys.special) > 0;

    protected override void AnimalCrash(Animal otherAnimal)
    {
        if (RunsOver(otherAnimal))
        {
            SmashAnimal(otherAnimal, wasSmashedByPlayer: true);
            thingsSmashed++;
        }
        else base.AnimalCrash(otherAnimal);
    }
}
