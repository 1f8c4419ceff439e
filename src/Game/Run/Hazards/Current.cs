namespace Trovano;

/// <summary>Water or wind that pushes animals aside: to the right as its piece of track is drawn.</summary>
public sealed class Current : EffectObstacleBase
{
    /// <summary>Metres a second: slower than a steed can steer, but enough to be felt.</summary>
    const float Push = 5;

    public override void HandleEvent(Animal? animal, EVENT_TYPE eventType, bool changeYPos)
    {
        if (animal is not null && eventType == EVENT_TYPE.STAY) animal.Position += new Vector3(MathF.Sign(Object.LossyScale.X) * Push * Time.Step, 0, 0);
    }
}
