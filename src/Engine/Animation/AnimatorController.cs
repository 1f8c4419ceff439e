namespace Engine;

/// <summary>A state machine: the states that an animator can be in, layer by layer, and the transitions between them.</summary>
public sealed class AnimatorController : IShared
{
    public List<AnimatorLayer> Layers { get; } = [];

    /// <summary>The parameters with their first values; a trigger begins unset.</summary>
    public OrderedDictionary<string, float> Parameters { get; } = [];

    /// <param name="weight">The parameter that says how strongly the layer shows, from 0 to 1. It begins at 0. Without one the layer always shows.</param>
    public AnimatorLayer Layer(string name = "Base", string? weight = null)
    {
        if (weight is not null) Parameters.TryAdd(weight, 0);
        var layer = new AnimatorLayer(this, name, weight);
        Layers.Add(layer);
        return layer;
    }
}

public sealed class AnimatorLayer(AnimatorController controller, string name, string? weight) : IShared
{
    public string Name => name;
    public string? WeightParameter => weight;
    public List<AnimatorState> States { get; } = [];
    public List<AnimatorWay> FromAnywhere { get; } = [];

    /// <summary>Adds a state. The layer begins in the first one added.</summary>
    public AnimatorState State(string stateName, Clip clip, float speed = 1)
    {
        var state = new AnimatorState(stateName, clip, speed);
        States.Add(state);
        return state;
    }

    /// <summary>Multiplies the speed of a state by this parameter, which begins at 1.</summary>
    public AnimatorLayer Speed(string of, string parameter)
    {
        controller.Parameters.TryAdd(parameter, 1);
        Of(of).SpeedParameter = parameter;
        return this;
    }

    /// <summary>Adds a way to a state from every other one, taken when the trigger is set.</summary>
    public AnimatorLayer On(string trigger, string to, float blend = 0.12f)
    {
        controller.Parameters.TryAdd(trigger, 0);
        FromAnywhere.Add(new(to, trigger, WayKind.Trigger, blend));
        return this;
    }

    /// <summary>Adds a way from one state to another, taken when the trigger is set.</summary>
    public AnimatorLayer Then(string from, string trigger, string to, float blend = 0.12f)
    {
        controller.Parameters.TryAdd(trigger, 0);
        Of(from).Ways.Add(new(to, trigger, WayKind.Trigger, blend));
        return this;
    }

    /// <summary>Adds a way from one state to another, taken when the first one's clip has ended.</summary>
    public AnimatorLayer After(string from, string to, float blend = 0.12f)
    {
        Of(from).Ways.Add(new(to, "", WayKind.ClipEnd, blend));
        return this;
    }

    public AnimatorLayer When(string from, string to, string parameter, bool value, float blend = 0.12f)
    {
        controller.Parameters.TryAdd(parameter, 0);
        Of(from).Ways.Add(new(to, parameter, value ? WayKind.Set : WayKind.Unset, blend));
        return this;
    }

    internal int IndexOf(string state)
    {
        int index = States.Count - 1;
        while (index >= 0 && States[index].Name != state) index--;
        return index;
    }

    AnimatorState Of(string state) =>
        States.Find(s => s.Name == state) ?? throw new ArgumentException($"layer {name} has no state \"{state}\"");
}

public sealed class AnimatorState(string name, Clip clip, float speed) : IShared
{
    public string Name => name;
    public Clip Clip => clip;
    public float Speed => speed;
    public List<AnimatorWay> Ways { get; } = [];

    /// <summary>A parameter that multiplies the speed, so that an animal's steps keep up with the ground.</summary>
    public string? SpeedParameter { get; internal set; }
}

public enum WayKind : byte { Trigger, ClipEnd, Set, Unset }

public readonly record struct AnimatorWay(string To, string Parameter, WayKind Kind, float Blend);
