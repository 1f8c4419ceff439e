using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Plays the states of an AnimatorController. State and parameter names that the controller does not have are ignored.</summary>
public sealed partial class Animator : Component
{
    const float On = 0.5f;

    AnimatorController? controller;

    /// <summary>The current values of the controller's parameters, in its order. The array is kept when a rider gets another controller at a landing.</summary>
    float[] values = [];
    int valueCount;

    readonly List<AnimatorPlayer> layers = [];
    readonly List<string> used = [];

    /// <summary>Whether a parameter was switched on in the frame before, and whether one was in this frame.</summary>
    bool before = true, now;

    /// <summary>False while no parameter was switched on lately. Then no trigger can be set, and the layers need not look for one.</summary>
    internal bool MayBeTriggered => before || now;

    public float Speed = 1;

    /// <summary>Runs on real time, so it goes on while game time stands still.</summary>
    public bool RealTime;

    /// <summary>Sets no pose while no camera sees the object, which saves the work. The events of its clips are still called.</summary>
    public bool OnlyWhenSeen;

    /// <summary>Set by the renderer in every frame: whether a camera saw the rig.</summary>
    public bool Seen = true;

    public AnimatorController? Controller
    {
        get => controller;
        set
        {
            if (controller == value && layers.Count > 0) return;
            controller = value;
            valueCount = 0;
            Begin();
        }
    }

    /// <summary>The rig that the clips pose: on the animator's own object or below it.</summary>
    public Rig? Rig { get; private set; }

    public override void OnCreate()
    {
        Rig = Object.GetInChildren<Rig>(hidden: true);
        used.EnsureCapacity(8);
        Begin();
    }

    void Begin()
    {
        layers.Clear();
        now = true;
        if (controller is null) return;
        var parameters = controller.Parameters;
        if (values.Length < parameters.Count) Array.Resize(ref values, parameters.Count);
        for (; valueCount < parameters.Count; valueCount++) values[valueCount] = parameters.GetAt(valueCount).Value;
        if (layers.Capacity < controller.Layers.Count) layers.Capacity = controller.Layers.Count;
        foreach (var layer in controller.Layers)
            if (layer.States.Count > 0) layers.Add(new(this, layer));
    }

    ref AnimatorPlayer Layer(int index) => ref CollectionsMarshal.AsSpan(layers)[index];

    /// <summary>Gives every parameter its first value again.</summary>
    public void ResetParameters()
    {
        if (controller is null) return;
        for (int i = 0; i < valueCount; i++) values[i] = controller.Parameters.GetAt(i).Value;
        now = true;
    }

    /// <summary>A trigger stays set until a state uses it or it is reset.</summary>
    public void SetTrigger(string name) => Set(name, 1);
    public void ResetTrigger(string name) => Set(name, 0);
    public void SetBool(string name, bool value) => Set(name, value ? 1 : 0);
    public void SetFloat(string name, float value) => Set(name, value);
    public bool GetBool(string name) => GetFloat(name) > On;
    public float GetFloat(string name) => PlaceOf(name) is >= 0 and var place ? values[place] : 0;

    void Set(string name, float value)
    {
        if (PlaceOf(name) is not (>= 0 and var place)) return;
        now |= value > On && values[place] <= On;
        values[place] = value;
    }

    int PlaceOf(string name) => controller?.Parameters.IndexOf(name) is { } place && place < valueCount ? place : -1;

    /// <summary>Whether the trigger is set. It is reset only at the end of the frame, so that every layer can follow it.</summary>
    internal bool Use(string trigger)
    {
        if (GetFloat(trigger) <= On) return false;
        if (!used.Contains(trigger)) used.Add(trigger);
        return true;
    }

    /// <summary>Goes to a state at once. Layer -1 means the first one that has the state; the time runs from 0 to 1 over the clip.</summary>
    public void Play(string state, int layer = -1, float time = 0)
    {
        for (int i = 0; i < layers.Count; i++)
            if ((layer == i || layer < 0) && Layer(i).Play(state, time)) return;
    }

    public AnimatorMoment State(int layer = 0) => layer < layers.Count ? layers[layer].Moment : default;

    internal override void OnAnimate()
    {
        float seconds = (RealTime ? Time.RealStep : Time.Step) * Speed;
        bool pose = Seen || !OnlyWhenSeen;
        // Clips add their share to the pose, so it begins from the resting one.
        if (pose) Rig?.Rest();
        (before, now) = (now, false);
        for (int i = 0; i < layers.Count; i++) Layer(i).Advance(seconds, pose);
        // When several triggers were set, only the first was followed; the others wait for the next frame.
        now |= used.Count > 0;
        for (int i = 0; i < used.Count; i++) Set(used[i], 0);
        used.Clear();
    }
}

/// <summary>What a layer is playing: the state, how much of its clip has passed (1 is the end, more when it loops), and the clip.</summary>
public readonly record struct AnimatorMoment(string? Name, float NormalizedTime, float Length, string? Clip)
{
    public bool Is(string name) => Name == name;
}
