namespace Trovano;

/// <summary>What a face does.</summary>
static class Expression
{
    const float BlinksEvery = 2.5f, BlinkAfter = 2.3f, BlinkSeconds = 0.18f;

    public static void Blink(in Pose pose, float seconds) => ShutEyes(pose, Wave.Hill((seconds % BlinksEvery - BlinkAfter) / BlinkSeconds));

    public static void ShutEyes(in Pose pose, float share)
    {
        pose.Scale(PersonJoint.Eyes, new(1, 1 - 0.86f * share, 1));
        pose.Scale(PersonJoint.EyeWhites, new(1, 1 - 0.99f * share, 1));
    }

    public static void Laugh(in Pose pose, float share) => pose.Scale(PersonJoint.Mouth, new(1 + 0.15f * share, 1 + 0.3f * share, 1));
}
