namespace Trovano;

/// <summary>Shows a new baby: it pops up, hops round once, looks at the player, and begins again.</summary>
sealed class HopsForJoy : Component
{
    /// <summary>The baby is smaller than the picture, to leave room for its big head and its hops.</summary>
    const float Size = 0.66f;

    const float BirthSeconds = 0.55f, BirthHeight = 0.24f, HopHeight = 0.13f, HopSeconds = 0.42f, RestSeconds = 2.6f;
    const int Hops = 6;

    Vector3 place, size;
    float yaw, seconds;
    bool isPlaced;

    public override void OnUpdate()
    {
        if (!isPlaced) (isPlaced, place, size, yaw) = (true, LocalPosition * Size, Object.LocalScale * Size, Object.LocalEuler.Y);
        seconds += Time.RealStep;
        if (seconds < BirthSeconds)
        {
            float part = seconds / BirthSeconds;
            Pose(BirthHeight * MathF.Sin(part * MathF.PI), 1, yaw, Ease.BackOut(part));
            return;
        }
        float round = Hops * HopSeconds, time = (seconds - BirthSeconds) % (RestSeconds + round) - RestSeconds;
        if (time <= 0)
        {
            Pose(0, 1, yaw);
            return;
        }
        var hop = HopManager.Existing?.hop[(int)HopType.ZooDefault];
        float phase = time / HopSeconds % 1;
        Pose(HopHeight * 4 * phase * (1 - phase), hop?.squish.At(phase) ?? 1, yaw + 360 * time / round);
    }

    void Pose(float height, float squish, float turned, float grown = 1)
    {
        (LocalPosition, Object.LocalEuler) = (place + new Vector3(0, height, 0), new(0, turned, 0));
        Object.LocalScale = size * BabyAnimal.Squashed(squish) * grown;
    }
}
