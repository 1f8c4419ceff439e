namespace Trovano;

/// <summary>The expressions of a person's face.</summary>
static class Expression
{
    const float BlinksEvery = 2.5f, BlinkAfter = 2.3f, BlinkSeconds = 0.18f;

    /// <summary>
    /// Parts of a face are painted on a round head. When one moves it must come forward by this much, or it would sink into the head.
    /// </summary>
    const float OffTheSkin = 0.014f;

    public static void Blink(in Pose pose, float seconds) => ShutEyes(pose, Wave.Hill((seconds % BlinksEvery - BlinkAfter) / BlinkSeconds));

    public static void Laugh(in Pose pose)
    {
        pose.Scale(PersonJoint.Mouth, new(1.4f, 1.45f, 1.3f));
        Brows(pose, raised: 0.025f, knitted: -0.1f);
    }

    /// <summary>Laughs so hard that the eyes close.</summary>
    public static void Beam(in Pose pose)
    {
        Laugh(pose);
        ShutEyes(pose, 1);
    }

    /// <summary>Looks determined.</summary>
    public static void Dare(in Pose pose)
    {
        pose.Scale(PersonJoint.Mouth, new(1.25f, 0.9f, 0.9f));
        pose.Turn(PersonJoint.Mouth, 0, 0, 0.16f);
        pose.Shift(PersonJoint.Mouth, new(0, 0, OffTheSkin));
        Brows(pose, raised: -0.025f, knitted: 0.55f);
    }

    public static void Gasp(in Pose pose)
    {
        TurnMouthDown(pose, wide: 0.7f, open: 1.25f);
        Brows(pose, raised: 0.03f, knitted: -0.35f);
    }

    public static void Wince(in Pose pose)
    {
        TurnMouthDown(pose, wide: 1.1f, open: 0.7f);
        Brows(pose, raised: -0.04f, knitted: -0.45f);
        ShutEyes(pose, 1);
    }

    static void ShutEyes(in Pose pose, float share)
    {
        pose.Scale(PersonJoint.Eyes, new(1, 1 - 0.86f * share, 1));
        pose.Scale(PersonJoint.EyeWhites, new(1, 1 - 0.99f * share, 1));
    }

    static void TurnMouthDown(in Pose pose, float wide, float open)
    {
        pose.Scale(PersonJoint.Mouth, new(wide, open, 0.7f));
        pose.Turn(PersonJoint.Mouth, 0.8f, 0, MathF.PI);
        pose.Shift(PersonJoint.Mouth, new(0, -0.07f * open, -0.02f * open));
    }

    static void Brows(in Pose pose, float raised, float knitted)
    {
        pose.TurnPair(PersonJoint.LeftBrow, 0, 0, knitted);
        pose.Shift(PersonJoint.LeftBrow, new(0, raised, OffTheSkin));
        pose.Shift(PersonJoint.RightBrow, new(0, raised, OffTheSkin));
    }
}
