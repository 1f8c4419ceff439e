namespace Trovano;

/// <summary>Poses a rig for one move. Everything is multiplied by the move's share, so that two moves can blend.</summary>
readonly struct Pose(Rig rig, Vector3 middle, float share)
{
    /// <summary>The same pose with less weight.</summary>
    public Pose By(float part) => new(rig, middle, share * part);

    /// <summary>In radians: pitch lowers the nose, swings a leg back and lifts a tail; yaw turns right; roll lifts the right side.</summary>
    public void Turn(Joint joint, float pitch, float yaw = 0, float roll = 0) => rig.Turn(joint, pitch * share, yaw * share, roll * share);

    /// <summary>Turns both joints of a pair, mirrored. The pair is named by its left joint.</summary>
    public void TurnPair(Joint left, float pitch, float yaw = 0, float roll = 0)
    {
        Turn(left, pitch, -yaw, -roll);
        Turn(JointTree.Mirrored(left), pitch, yaw, roll);
    }

    public void Lift(float height) => Shift(new(0, height, 0));

    public void Shift(Vector3 by) => rig.Move(Joint.Root, by * share);

    public void Shift(Joint joint, Vector3 by) => rig.Move(joint, by * share);

    /// <summary>Lets a joint fly in an arc to where another one is now. The way is from 0 to 1.</summary>
    public void Toss(Joint joint, Joint into, float way)
    {
        const float high = 1.2f;
        if (way <= 0) return;
        var pivots = rig.Skeleton.Pivots;
        var joints = rig.Joints;
        Matrix4x4.Invert(joints[(int)rig.Skeleton.Parents[(int)joint]], out var home);
        var there = Vector3.Transform(Vector3.Transform(pivots[(int)into], joints[(int)into]), home);
        Shift(joint, (there - pivots[(int)joint]) * way + new Vector3(0, high * Wave.Hill(way), 0));
    }

    /// <summary>Turns the whole animal about its middle.</summary>
    public void Tilt(float pitch, float yaw = 0, float roll = 0)
    {
        Turn(Joint.Root, pitch, yaw, roll);
        var turned = Vector3.Transform(middle, Quaternion.CreateFromYawPitchRoll(yaw, pitch, roll));
        Shift(middle - turned);
    }

    /// <summary>Turns an animal that has made itself smaller about its middle, so that it rolls on the spot like a ball.</summary>
    public void Tumble(float pitch, Vector3 size)
    {
        Scale(Joint.Root, size);
        Turn(Joint.Root, pitch);
        Shift(middle - Vector3.Transform(middle * size, Quaternion.CreateFromYawPitchRoll(0, pitch, 0)));
    }

    /// <summary>Above 0 it flattens the animal onto its feet, below 0 it stretches it.</summary>
    public void Squash(float amount) => Scale(Joint.Root, new(1 + amount / 2, 1 - amount, 1 + amount / 2));

    public void Scale(Joint joint, Vector3 by) => rig.Scale(joint, Vector3.Lerp(Vector3.One, by, share));
}
