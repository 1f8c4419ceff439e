namespace Engine;

/// <summary>The joints that move a corner: mainly the first one, and the second one by its share.</summary>
public readonly record struct JointShare(Joint First, Joint Second, float SecondShare)
{
    public static implicit operator JointShare(Joint joint) => new(joint, joint, 0);

    /// <summary>For plants and flags, which have no joints: how far the wind moves this corner.</summary>
    public static JointShare Sway(float reach) => new(Joint.Root, Joint.Root, reach);

    /// <summary>For water: how high its waves are. They only change the light on its facets, so things can lie on it.</summary>
    public static JointShare Waves(float height) => new(Joint.Root, Joint.Root, -height);

    /// <summary>Changes from the first joint to the second while the value goes from one limit to the other.</summary>
    public static JointShare Between(Joint first, Joint second, float from, float to, float value)
    {
        float t = Math.Clamp((value - from) / (to - from), 0, 1);
        return new(first, second, t * t * (3 - 2 * t));
    }
}

/// <summary>Says for each place of a body which joints move it.</summary>
public delegate JointShare Binding(Vector3 place);
