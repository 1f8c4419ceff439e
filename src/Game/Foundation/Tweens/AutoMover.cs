namespace Trovano;

/// <summary>Swings or cycles between two settings as long as it is enabled: a lamp that rocks, a wheel that turns, a buoy that bobs.</summary>
public sealed class AutoMover : Component
{
    public enum MoveType { Loop, Wave }

    const float LeastDifference = 1e-5f;

    public MoveType moveType;

    /// <summary>Seconds of one period, and the part of a period by which this one is ahead.</summary>
    public float duration = 1, offset;

    /// <summary>Added to the place and to the angles that it has.</summary>
    public Vector3 fromPosition, toPosition, fromRotation, toRotation;

    public Vector3 fromScale = Vector3.One, toScale = Vector3.One;

    public override void OnEnable()
    {
        if (Differ(fromPosition, toPosition)) Run(Move(Object.LocalPosition));
        if (Differ(fromRotation, toRotation)) Run(Turn(Object.LocalEuler));
        if (Differ(fromScale, toScale)) Run(Scale());
    }

    static bool Differ(Vector3 from, Vector3 to) => Vector3.Distance(from, to) >= LeastDifference;

    Steps Move(Vector3 home)
    {
        for (; ; )
        {
            Object.LocalPosition = Now(home + fromPosition, home + toPosition);
            yield return NextFrame;
        }
    }

    Steps Turn(Vector3 home)
    {
        for (; ; )
        {
            Object.LocalEuler = Now(home + fromRotation, home + toRotation);
            yield return NextFrame;
        }
    }

    Steps Scale()
    {
        for (; ; )
        {
            Object.LocalScale = Now(fromScale, toScale);
            yield return NextFrame;
        }
    }

    Vector3 Now(Vector3 from, Vector3 to) =>
        moveType == MoveType.Loop ? Auto.Loop(duration, from, to, offset) : Auto.Wave(duration, from, to, offset);
}
