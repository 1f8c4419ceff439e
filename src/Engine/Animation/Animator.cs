using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Plays the states of a controller. Names it does not know do nothing.</summary>
public sealed partial class Animator : Component
{
    const float On = 0.5f;

    AnimatorController? controller;

    /// <summary>Of the controller's parameters, in their order. A rider changes his controller at every landing, so the room stays.</summary>
    float[] values = [];
    int valueCount;

    readonly List<AnimatorPlayer> layers = [];
    readonly List<string> used = [];

    /// <summary>Something was switched on before this frame, or during it.</summary>
    bool before = true, now;

    /// <summary>Nearly always nothing was switched on that could be a trigger, and then none has to be looked up.</summary>
    internal bool MayBeTriggered => before || now;

    public float Speed = 1;

    /// <summary>Goes on while game time stands still.</summary>
    public bool RealTime;

    /// <summary>Saves the work while no camera sees it; its events still come.</summary>
    public bool OnlyWhenSeen;

    /// <summary>Told by whoever draws.</summary>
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

    /// <summary>The rig that its clips pose: on its own object or below it.</summary>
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

    /// <summary>All of them are again what they were at first.</summary>
    public void ResetParameters()
    {
        if (controller is null) return;
        for (int i = 0; i < valueCount; i++) values[i] = controller.Parameters.GetAt(i).Value;
        now = true;
    }

    /// <summary>Stays set until a state uses it or it is reset.</summary>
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

    /// <summary>Every layer may follow a trigger before it is gone.</summary>
    internal bool Use(string trigger)
    {
        if (GetFloat(trigger) <= On) return false;
        if (!used.Contains(trigger)) used.Add(trigger);
        return true;
    }

    /// <summary>Layer -1 means the first one that has the state. The time runs from 0 to 1 over the clip.</summary>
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
        // Clips add to the pose, each by its share.
        if (pose) Rig?.Rest();
        (before, now) = (now, false);
        for (int i = 0; i < layers.Count; i++) Layer(i).Advance(seconds, pose);
        // Of several only the first was followed; the others wait for the next frame.
        now |= used.Count > 0;
        for (int i = 0; i < used.Count; i++) Set(used[i], 0);
        used.Clear();
    }
}

/// <summary>What a layer is playing: its state, how far (1 at the end, more when it loops), and the clip.</summary>
public readonly record struct AnimatorMoment(string? Name, float NormalizedTime, float Length, string? Clip)
{
    public bool Is(string name) => Name == name;
}
