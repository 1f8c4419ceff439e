namespace Trovano;

// Some get faster and faster in their anger instead of bucking.
public partial class Animal
{
    /// <summary>How many times as fast as when it was calm.</summary>
    public float currentZoom;

    /// <param name="pays">Coins fall for as long as the rider can hold it.</param>
    /// <param name="pose">The weight of its angry pose, by the share of its highest speed.</param>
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
            // Also when it is eaten in full flight: it would begin its next run at this speed.
            TakeStance(0);
            runSpeedModifier = calm;
        }
    }

    /// <summary>Works itself up to its angry pose, for those who run like that in the herd.</summary>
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
