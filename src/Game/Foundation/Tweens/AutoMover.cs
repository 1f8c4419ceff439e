namespace Trovano;

/// <summary>Moves its object to and fro or round and round for as long as it is enabled: a beating fin, a turning propeller, a floating balloon.</summary>
public class AutoMover : Component
{
    public enum MoveType { Loop, Wave }

    const float LeastDifference = 1e-5f;

    public MoveType moveType;

    /// <summary>The seconds of one period, and by which part of a period this one is ahead.</summary>
    public float duration = 1, offset;

    /// <summary>Added to the object's own position and angles.</summary>
    public Vector3 fromPosition, toPosition, fromRotation, toRotation;

    public Vector3 fromScale = Vector3.One, toScale = Vector3.One;

    /// <summary>If true, the movement goes on while the game is paused.</summary>
    public bool unscaled;

    Vector3 place, angles;

    /// <summary>Moves to and fro around the object's place.</summary>
    public void Drift(Vector3 reach, float roundSeconds, float ahead = 0) =>
        (moveType, duration, offset, fromPosition, toPosition) = (MoveType.Wave, roundSeconds, ahead, -reach, reach);

    /// <summary>Turns to either side by this many degrees.</summary>
    public void Swing(Vector3 reach, float roundSeconds, float ahead = 0) =>
        (moveType, duration, offset, fromRotation, toRotation) = (MoveType.Wave, roundSeconds, ahead, -reach, reach);

    /// <summary>Turns round an axis of length one. A negative axis turns the other way.</summary>
    public void Spin(Vector3 axis, float roundSeconds) => (moveType, duration, toRotation) = (MoveType.Loop, roundSeconds, axis * 360);

    public override void OnEnable() => (place, angles) = (Object.LocalPosition, Object.LocalEuler);

    public override void OnUpdate()
    {
        if (Moves) Object.LocalPosition = place + Now(fromPosition, toPosition);
        if (Turns) Object.LocalEuler = angles + Now(fromRotation, toRotation);
        if (Differ(fromScale, toScale)) Object.LocalScale = Now(fromScale, toScale);
    }

    /// <summary>Returns the object to where it began. Otherwise it would end up farther away each time it is hidden and shown.</summary>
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
