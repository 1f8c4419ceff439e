namespace Trovano;

// Species that run faster and faster in their anger instead of bucking.
public partial class Animal
{
    /// <summary>How many times faster than a calm one it runs.</summary>
    public float currentZoom;

    /// <param name="pays">Whether it drops coins as long as the rider stays on.</param>
    /// <param name="pose">How much of the angry pose is shown. It depends on the speed, from 0 at the first to 1 at the highest.</param>
    protected Steps GetEverFaster(float from, float perSecond, float most, bool pays, Func<float, float> pose)
    {
        const float betweenCoins = 2;
        float coins = LearnedByVip(UpgradeKeys.specialCoins), gain = LearnedByVip(UpgradeKeys.zoomSpeedMultiplier, 1);
        float calm = runSpeedModifier, coinsIn = betweenCoins;
        currentZoom = from;
        try
        {
            for (; state == AnimalState.ridden; coinsIn -= Time.Step)
            {
                currentZoom = MathF.Min(currentZoom + perSecond * Time.Step, most);
                if (pays && coins > 0 && coinsIn < 0)
                {
                    coinsIn = betweenCoins;
                    DropCoins(coins, Position + new Vector3(0, 3, 3));
                }
                TakeStance(Math.Clamp(pose((currentZoom - from) / (most - from)), 0, 1));
                runSpeedModifier = calm + gain * calm * (currentZoom - 1);
                yield return NextFrame;
            }
        }
        finally
        {
            // Also when the animal is eaten at full speed. Otherwise it would begin its next run that fast.
            TakeStance(0);
            runSpeedModifier = calm;
        }
    }

    /// <summary>Brings the animal into its angry pose step by step. For species that run like that in the herd.</summary>
    protected Steps BuildUpToRun()
    {
        const int steps = 3;
        const float fullest = 0.8f;
        for (int i = 1; i <= steps; i++)
        {
            yield return Seconds(0.5f);
            TakeStance(fullest * i / steps);
        }
    }
}
