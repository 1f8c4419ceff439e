namespace Trovano;

public sealed partial class UIController
{
    /// <summary>The cost is rounded down to a step that depends on its size.</summary>
    static readonly (int Below, int Step)[] reviveSteps = [(100, 10), (500, 50), (1000, 100), (5000, 500), (10_000, 1000), (int.MaxValue, 5000)];

    /// <summary>What it costs to ride on. It grows with the value of missions, and once the arctic is open also with the zoo's income.</summary>
    public int GetReviveCost()
    {
        if (ZooAirshipUpgradeManager.Instance.GetUpgradeController(ZooAirshipType.REGULAR) is not { } ship
            || MissionManager.Instance.GetMissionController(ZooAirshipType.REGULAR) is not { } missions) return 0;
        int level = ship.GetAirshipUpgradeLevel();
        int cost = ZooManager.Instance.GetNiceRoundedNumber((int)(0.5f * MissionManager.Instance.GetRawMissionValue(missions.difficultyMax)));
        if (ship.IsAreaUnlocked(Area.arctic))
        {
            float share = level < ship.GetAirshipMaxUpgradeLevel() - 1 ? 0.25f : 0.375f;
            cost = Math.Max(cost, (int)MathF.Floor(share * ZooManager.Instance.GetAverageTourValueForIAP()));
        }
        return ReviveCost(cost, level);
    }

    internal static int ReviveCost(int value, int level)
    {
        int step = Array.Find(reviveSteps, s => value < s.Below || s.Below == int.MaxValue).Step;
        return Math.Max(value / step * step, 25 * level + 25);
    }
}
