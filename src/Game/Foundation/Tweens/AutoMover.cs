namespace Trovano;

/// <summary>Swings or cycles between two settings as long as it is enabled: a fin that beats, a propeller that turns, a balloon that bobs.</summary>
public class AutoMover : Component
{
    public enum MoveType { Loop, Wave }

    const float LeastDifference = 1e-5f;

    public MoveType moveType;

    /// <summary>Seconds of one period, and the part of a period by which this one is ahead.</summary>
    public float duration = 1, offset;

    /// <summary>Added to the place and to the angles that it has.</summary>
    public Vector3 fromPosition, toPosition, fromRotation, toRotation;

    public Vector3 fromScale = Vector3.One, toScale = Vector3.One;

    /// <summary>Goes on while the game rests.</summary>
    public bool unscaled;

    Vector3 place, angles;

    /// <summary>To and fro about its place.</summary>
    public void Drift(Vector3 reach, float roundSeconds, float ahead = 0) =>
        (moveType, duration, offset, fromPosition, toPosition) = (MoveType.Wave, roundSeconds, ahead, -reach, reach);

    /// <summary>To either side, so many degrees.</summary>
    public void Swing(Vector3 reach, float roundSeconds, float ahead = 0) =>
        (moveType, duration, offset, fromRotation, toRotation) = (MoveType.Wave, roundSeconds, ahead, -reach, reach);

    /// <summary>Round and round an axis of length one; the other way if it is negative.</summary>
    public void Spin(Vector3 axis, float roundSeconds) => (moveType, duration, toRotation) = (MoveType.Loop, roundSeconds, axis * 360);

    public override void OnEnable() => (place, angles) = (Object.LocalPosition, Object.LocalEuler);

    public override void OnUpdate()
    {
        if (Moves) Object.LocalPosition = place + Now(fromPosition, toPosition);
        if (Turns) Object.LocalEuler = angles + Now(fromRotation, toRotation);
        if (Differ(fromScale, toScale)) Object.LocalScale = Now(fromScale, toScale);
    }

    /// <summary>Back to where it began, or it would be farther off each time that it is hidden and shown.</summary>
    public override void OnDisable()
    {
        if (Moves) Object.LocalPosition = place;
        if (Turns) Object.LocalEuler = angles;
    }

    bool Moves => Differ(fromPosition, toPosition);
    bool Turns => Differ(fromRotation, toRotation);

    static bool Differ(Vector3 from, Vector3 to) => Vector3.Distance(from, to) >= LeastDifference;

    Vector3 Now(Vector3 from, Vector3 to) =>
        moveType == MoveType.Loop ? Auto.Loop(duration, from, to, offset, unscaled) : Auto.Wave(duration, from, to, offset, unscaled);
}
