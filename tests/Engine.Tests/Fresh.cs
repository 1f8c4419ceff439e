namespace Engine.Tests;

/// <summary>Every test begins with an empty scene and a clock at zero.</summary>
public abstract class Fresh
{
    protected Fresh()
    {
        Log.On = false;
        Loop.Reset(new DateTime(2026, 1, 1, 12, 0, 0, DateTimeKind.Utc));
    }

    protected static void Frames(int count)
    {
        for (int i = 0; i < count; i++) Loop.Frame();
    }
}
