namespace Trovano;

/// <summary>Goes by itself after a while. Shown again before that, it has its whole time.</summary>
public sealed class DelayDestory : Component
{
    public float delayTime = 2;

    Routine? going;

    public override void OnEnable()
    {
        going?.Stop();
        going = Run(Go());
    }

    Steps Go()
    {
        yield return Seconds(delayTime);
        if (Object.On) Object.Destroy();
    }
}
